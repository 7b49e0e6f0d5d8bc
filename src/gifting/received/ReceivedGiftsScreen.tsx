/*
 * Shows a bottom sheet with the total earned, a row of tab titles and a pager with a page for each
 * tab. The extra data of the received gifts drives it: the tabs are worked out from it, and the
 * total, the clock and the display flag are read from it. Titles and pages share one pager, so
 * pressing a title scrolls to its page. A list store must be provided above the screen.
 */
import { Text, View } from 'react-native';
import { useLivestreamData } from '../../app/hooks/useLivestreamData';
import { useOrientation } from '../../app/hooks/useOrientation';
import { useReferrer } from '../../app/router/referrer';
import { translate } from '../../app/texts';
import { BottomSheet } from '../../ui/BottomSheet';
import { Coin, CoinType } from '../../ui/Coin';
import { useStore } from '../../ui/lists/Provider';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { StyledImage } from '../../ui/StyledImage';
import { GenericTabsHeader } from '../../ui/tabs/GenericTabsHeader';
import { Pager } from '../../ui/tabs/Pager';
import { usePager } from '../../ui/tabs/usePager';
import { tw } from '../../ui/tw';
import { FlashSaleGiftsTab } from './FlashSaleGiftsTab';
import { ReceivedGiftsList } from './ReceivedGiftsList';
import { type ReceivedTab, receivedTabs } from './receivedTabs';
import { useReceivedGiftsEvent } from './useReceivedGiftsEvent';
import type { ReceivedGifts } from './useReceivedGiftsService';

/**
 * Share of the height that the sheet takes: 472 of 800.
 */
const HEIGHT = 0.59;

/** What the streamer was given in this live stream, and what viewers can get for less. */
export function ReceivedGiftsScreen() {
  const { height } = useOrientation();
  const { livestreamId } = useLivestreamData();
  const { referrer } = useReferrer();
  // Stays undefined until the gifts have been fetched, so the tabs must be computable without it.
  const extra = useStore((gifts: ReceivedGifts) => gifts.extraData);
  // Worked out on each render, and passed to both the titles and the pager so that an index means
  // the same tab in both.
  const tabs = receivedTabs(extra);
  const pager = usePager();
  // Reports the route's referrer, where the tab in the tray reports a fixed name.
  useReceivedGiftsEvent(referrer);

  // A total of 0 is shown, while a missing one hides the coin. A tab that carries giftsOnSale gets
  // the sale grid; one without gets the received gifts.
  return (
    <BottomSheet style={{ height: height * HEIGHT }}>
      <SafeAreaViewWrapper underHomeBar>
        <View style={tw.style('px-4 pt-4')}>
          <View style={tw.style('between-h')}>
            <Text style={tw.style('title')}>Gifts</Text>
            {extra?.outFlowCurrency != null && (
              <Coin amount={extra.outFlowCurrency} type={CoinType.OUTFLOW} textSize="body2Bold" />
            )}
          </View>
          <Text style={tw.style('subHead text-disabled')}>{translate('onCurrentStreamOnly')}</Text>
        </View>
        <GenericTabsHeader
          data={tabs}
          renderHeader={renderTitle}
          styles={pager.titleStyle}
          setCurrentTabAtom={() => {}}
          scrollToPanel={(index) => pager.scrollToIndex({ index })}
        />
        <Pager
          pager={pager}
          data={tabs}
          keyExtractor={({ key }) => key}
          renderPage={({ item: { giftsOnSale } }) =>
            giftsOnSale ? (
              <FlashSaleGiftsTab flashSaleGiftsList={giftsOnSale} />
            ) : (
              <ReceivedGiftsList
                liveStreamId={livestreamId}
                epochTimestamp={extra?.epochTimestamp}
                received_gifts_denominations={extra?.received_gifts_denominations}
              />
            )
          }
        />
      </SafeAreaViewWrapper>
    </BottomSheet>
  );
}

/**
 * The double negation turns an empty tag into false, since React Native fails on a bare string
 * outside a Text.
 */
const renderTitle = ({ item: { title, tag } }: { item: ReceivedTab }) => (
  <View style={tw.style('flex-row items-center gap-1')}>
    <Text style={tw.style('subHeadBold')}>{title}</Text>
    {!!tag && <StyledImage url={tag} resizeMode="contain" style="h-3 w-6.5" />}
  </View>
);
