import { memo } from 'react';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { useTray } from '../useTray';
import { GiftGrid, type GiftGridProps } from './GiftGrid';
import { useFreeCheersSelection } from './useFreeCheersSelection';

interface TabsProps extends Omit<GiftGridProps, 'tray'> {
  /** The page is in view, or next to it. */
  shouldRender: boolean;
  storeFunnelId?: string;
}

/** The page of one category. */
export const Tabs = memo(function Tabs({ shouldRender, storeFunnelId, ...page }: TabsProps) {
  const tray = useTray(storeFunnelId);
  useFreeCheersSelection(page.item, page.index, tray);

  return shouldRender ? <GiftGrid {...page} tray={tray} /> : <LoadingScreen />;
});
