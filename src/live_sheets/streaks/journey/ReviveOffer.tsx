/*
 * Draws the offer in one of two forms, chosen by `offer.show`: a title over a picture, or a button
 * with a badge, the title and a label beside a coin icon. It does not pay by itself; a press only
 * calls `onRevive`. While a purchase runs, the button is dimmed, disabled and announced as busy.
 */
import { Text, TouchableOpacity, View } from 'react-native';
import { useIsBuying } from '../../../items/purchase';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { StyledImage } from '../../../ui/StyledImage';
import { tw } from '../../../ui/tw';
import type { ReviveOption } from '../types';

interface ReviveOfferProps {
  /**
   * `backgroundUrl` is used only by the plain form, while `badgeIconUrl`, `backgroundColor` and
   * `button` are used only by the one that can be pressed.
   */
  offer: ReviveOption;
  onRevive: () => void;
}

/** Sells a broken streak back. Without anything to revive it only says how things stand. */
export function ReviveOffer({ offer, onRevive }: ReviveOfferProps) {
  // Stands above the early return because hooks have to run in the same order at each draw, also
  // when `show` changes.
  const isBuying = useIsBuying();
  const { show, title, badgeIconUrl, backgroundColor, backgroundUrl, button } = offer;

  // A missing `show` counts as nothing to revive, too.
  if (!show) {
    return (
      <View style={tw.style('h-14 center-v')}>
        <StyledImage
          url={backgroundUrl}
          accessible={false}
          style="absolute w-[280px] h-[30px] max-w-full"
        />
        <Text style={tw.style('subHeadSemiBold text-white text-center')}>{title}</Text>
      </View>
    );
  }
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="streak-revive-button"
      accessibilityState={{ busy: isBuying }}
      activeOpacity={0.8}
      disabled={isBuying}
      onPress={onRevive}
      style={tw.style(
        'flex-row items-center mx-4 px-3 py-2 rounded-2xl',
        isBuying && 'opacity-50',
        { backgroundColor },
      )}
    >
      <Icon iconUrl={badgeIconUrl} iconSize="8" accessible={false} />
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        style={tw.style('flex-1 mx-3 body2Bold text-white')}
      >
        {title}
      </Text>
      <View style={tw.style('center-h rounded-full bg-white px-3 py-1')}>
        <Icon iconUrl={ImageUrls.CHEERS_LG} iconSize="4" rightMargin="1" accessible={false} />
        <Text style={tw.style('subHeadBold text-black')}>{button?.title}</Text>
      </View>
    </TouchableOpacity>
  );
}
