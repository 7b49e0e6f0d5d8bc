import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { numberWithCommas } from '../app/format/numbers';
import { Icon } from './Icon';
import { ImageUrls } from './ImageUrls';
import { SocialProofChip } from './SocialProofChip';
import type { Color } from './theme';
import { type StyleInput, tw } from './tw';

/** Viewers buy and spend the inflow currency; creators earn the outflow currency. */
export enum CoinType {
  INFLOW,
  INFLOW_3D,
  INFLOW_STACK,
  INFLOW_FLIP,
  OUTFLOW,
  OUTFLOW_3D,
  OUTFLOW_STACK,
}

const COIN_IMAGES: Record<CoinType, string> = {
  [CoinType.INFLOW]: ImageUrls.CHEERS_LG,
  [CoinType.INFLOW_3D]: ImageUrls.CHEERS_ISO,
  [CoinType.INFLOW_STACK]: ImageUrls.CHEERS_STACK_LG,
  [CoinType.INFLOW_FLIP]: ImageUrls.CHEERS_FLIP,
  [CoinType.OUTFLOW]: ImageUrls.ZODA_LG,
  [CoinType.OUTFLOW_3D]: ImageUrls.ZODA_ISO,
  [CoinType.OUTFLOW_STACK]: ImageUrls.ZODA_STACK_LG,
};

export enum CoinTextType {
  /** Whole coins only: 1234567.8 reads 12,34,567. */
  COMMA_SEPARATED,
  /** 1234567.8 */
  NORMAL,
  /** 12,34,567.8 */
  COMMA_SEPARATED_WITH_DECIMAL,
}

export interface CoinProps {
  amount?: number | string | null;
  type?: CoinType;
  textType?: CoinTextType;
  /** Both are steps of the style function: "5" is 20 points. */
  iconSize?: string;
  spacing?: string;
  /** The text class of the amount. */
  textSize?: string;
  textColor?: Color;
  textStyle?: StyleInput;
  viewStyle?: StyleInput;
  /** A short line under the amount, such as how many others chose it. */
  socialProof?: string;
  /** Of the amount. */
  balanceTestId?: string;
  /** Stands right after the amount. */
  children?: ReactNode;
}

/** An amount of one of the two currencies. */
export function Coin({
  amount,
  type = CoinType.INFLOW,
  textType = CoinTextType.COMMA_SEPARATED,
  iconSize = '5',
  spacing = '0.5',
  textSize = 'subHeadBold',
  textColor = 'primary',
  textStyle,
  viewStyle,
  socialProof,
  balanceTestId,
  children,
}: CoinProps) {
  return (
    <View style={tw.style('flex-row items-center', viewStyle)}>
      <Icon iconUrl={COIN_IMAGES[type]} iconSize={iconSize} rightMargin={spacing} />
      <View>
        <View style={tw.style('flex-row items-center')}>
          <Text testID={balanceTestId} style={tw.style(textSize, `text-${textColor}`, textStyle)}>
            {writeAmount(amount || 0, textType)}
          </Text>
          {children}
        </View>
        {socialProof ? <SocialProofChip text={socialProof} style="self-start" /> : null}
      </View>
    </View>
  );
}

function writeAmount(amount: number | string, textType: CoinTextType): string {
  switch (textType) {
    case CoinTextType.NORMAL:
      return String(amount);
    case CoinTextType.COMMA_SEPARATED_WITH_DECIMAL:
      return numberWithCommas(Number(amount));
    default:
      return numberWithCommas(Number.parseInt(String(amount), 10));
  }
}
