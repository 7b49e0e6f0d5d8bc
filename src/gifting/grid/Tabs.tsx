import { memo } from 'react';
import { View } from 'react-native';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import { useTray } from '../tile/useTray';
import { FlashSaleStrip } from './FlashSaleStrip';
import { GiftGrid, type GiftGridProps } from './GiftGrid';
import { useFreeCheersSelection } from './useFreeCheersSelection';

interface TabsProps extends Omit<GiftGridProps, 'tray'> {
  /** The page is in view, or next to it. */
  shouldRender: boolean;
}

/** The page of one category. */
export const Tabs = memo(function Tabs({ shouldRender, ...page }: TabsProps) {
  const tray = useTray(page.storeFunnelId);
  useFreeCheersSelection(page.item, page.index, tray);

  if (!shouldRender) return <LoadingScreen />;
  return (
    <View style={tw.style('flex-1 px-1')}>
      {tray.vgData.isFeedVg && <FlashSaleStrip />}
      <GiftGrid {...page} tray={tray} />
    </View>
  );
});
