import { ActivityIndicator, Text, TouchableOpacity, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { translate } from '../../app/texts';
import { ImageUrls } from '../../ui/ImageUrls';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { inColor, useSpinWheelDocument } from './document';
import { SocialProof } from './SocialProof';

interface GenericSpinBtnProps {
  btnLabel?: string;
  /** What the price in the label was before. */
  lineThroughLabel?: string;
  onPress: () => unknown;
  disabled?: boolean;
  isBusy?: boolean;
  /** It stands exactly where the button below it does. */
  isOverOther?: boolean;
}

/** The button at the bottom of each of the wheel's views, with what there is to tell under it. */
export function GenericSpinBtn({
  btnLabel = translate('close'),
  lineThroughLabel,
  onPress,
  disabled = false,
  isBusy = false,
  isOverOther = false,
}: GenericSpinBtnProps) {
  const { labelColor, background } = useSpinWheelDocument().look.btmButtonConfig ?? {};
  const press = useOneAtATime(onPress);
  // The server's news can give it another meaning under the thumb.
  useTapShield(btnLabel);
  const color = inColor(labelColor);

  return (
    <View style={tw.style('items-center gap-2 pb-2')}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={btnLabel}
        accessibilityState={{ disabled, busy: isBusy }}
        activeOpacity={0.7}
        disabled={disabled || isBusy}
        onPress={() => press()}
        style={tw.style('w-[296px] h-[50px]', disabled && 'opacity-50')}
      >
        <StyledImage
          url={background || ImageUrls.SPIN_BOTTOM_BUTTON_BACKGROUND}
          resizeMode="stretch"
          style="w-full h-full center-h"
        >
          {isBusy ? (
            <ActivityIndicator color={labelColor || 'white'} />
          ) : (
            <Text numberOfLines={1} style={tw.style('body1 text-white', color)}>
              {btnLabel}
              {!!lineThroughLabel && (
                <>
                  {' '}
                  <Text style={tw.style('body2 text-white line-through', color)}>
                    {lineThroughLabel}
                  </Text>
                </>
              )}
            </Text>
          )}
        </StyledImage>
      </TouchableOpacity>
      <View style={tw.style(isOverOther && 'opacity-0')}>
        <SocialProof />
      </View>
    </View>
  );
}
