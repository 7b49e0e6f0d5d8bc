/*
 * Asks whether one item should be bought, with its name, picture and price above the two answers.
 * It keeps no state: `BuyStoreItemModal` runs the sale and passes in the callbacks and the busy
 * flag.
 */
import { ScrollView, Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { Coin } from '../../ui/Coin';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { CoinButton } from './CoinButton';
import type { StoreGift } from './types';

interface PurchaseQuestionProps {
  item: StoreGift;
  /**
   * Can be true for a sale of another item whose answer is still awaited. It swaps the text of
   * "Yes" for a coin but disables neither button here, so "Cancel" works during a sale.
   */
  isBuying: boolean;
  cancel: () => void;
  buy: () => void;
}

export const PurchaseQuestion = ({ item, isBuying, cancel, buy }: PurchaseQuestionProps) => (
  <ScrollView
    alwaysBounceVertical={false}
    contentContainerStyle={tw.style('items-center gap-3 p-4')}
  >
    <Text style={tw.style('title text-white text-center')}>{`Purchase ${item.giftName}?`}</Text>
    <StyledImage url={item.thumb} accessible={false} resizeMode="contain" style="w-32 h-32" />
    <Coin amount={item.inFlowCurrency} iconSize="6" textSize="title" textColor="white" />
    <View style={tw.style('w-full flex-row gap-3 mt-1')}>
      <Button
        text={translate('cancel')}
        onClick={cancel}
        bgColour="white/10"
        textColor="white"
        textSize="body2Bold"
        containerStyle="flex-1 h-11 rounded-lg"
      />
      <CoinButton
        text="Yes"
        isBusy={isBuying}
        onClick={buy}
        textSize="body2Bold"
        containerStyle="flex-1 h-11 rounded-lg"
      />
    </View>
  </ScrollView>
);
