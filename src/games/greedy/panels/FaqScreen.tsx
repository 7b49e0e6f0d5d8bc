/*
 * Lays a dimmed cover over the game with a card of instruction slides, a way to the store and a
 * link to the terms. The texts and slides come from the game's document, and without them nothing
 * is drawn. The close icon and the button on the last slide both call the caller's close, whereas
 * the terms sheet opens over the card and closes on its own through local state.
 */
import { useState } from 'react';
import { ScrollView, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { RoutesList } from '../../../app/router/paths';
import { addReferrer } from '../../../app/router/referrer';
import { useOpenScreen } from '../../../app/router/useOpenScreen';
import { translate } from '../../../app/texts';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { LinearGradientBg } from '../../../ui/LinearGradientBg';
import { tw } from '../../../ui/tw';
import { Carousel } from '../../../wallet/banners/Carousel';
import { useGreedyDocument } from '../document';
import { useIsGameFullScreen } from '../fullScreen';
import { TermsSheet } from './TermsSheet';

/**
 * Space on each side of the card. It is also used to work out the slide width, so the two stay in
 * step.
 */
const MARGIN = 28;
/**
 * The widest a slide gets. In a window 320 wide the slide takes 320 - 2 * 28 = 264, and from 356
 * upwards it keeps its 300. Without that limit a slide would be wider than the card on a narrow
 * phone.
 */
const SLIDE_WIDTH = 300;

/** How to play. */
export function FaqScreen({ close }: { close: () => void }) {
  const { faqMetaData } = useGreedyDocument().document;
  const isFullScreen = useIsGameFullScreen();
  const openScreen = useOpenScreen();
  const { width } = useWindowDimensions();
  // Lives here and not in the store, so the terms are closed again whenever the FAQ is opened
  // anew.
  const [areTermsShown, setAreTermsShown] = useState(false);
  // Must stay below the hooks: React needs the same hooks in every render, and the document may
  // have these texts in one render and not in another.
  if (!faqMetaData) return null;

  const { faqHeading, carouselData, tncHeading, tnc } = faqMetaData;
  return (
    <View style={tw.style('absolute inset-0 justify-center bg-[#0008]')}>
      <LinearGradientBg
        gradientBgColor={COLOURS}
        style={tw.style('shrink h-[402px] rounded-2xl overflow-hidden', { margin: MARGIN })}
      >
        <View style={tw.style('flex-row items-center gap-3 px-4 py-3')}>
          <Icon
            iconUrl={ImageUrls.CLOSE}
            accessibilityLabel={translate('close')}
            hitSlop={12}
            onPress={close}
          />
          <Text numberOfLines={2} style={tw.style('body1 text-white flex-1')}>
            {faqHeading || 'How to Play?'}
          </Text>
          <Icon
            iconUrl={ImageUrls.STORE_ENTRY_POINT}
            tintColor="white"
            accessibilityLabel="Store"
            hitSlop={{ top: 12, bottom: 12, left: 8, right: 4 }}
            onPress={() =>
              openScreen(RoutesList.ZUBI_STORE + addReferrer('Dazadi Vudo'), { isFullScreen })
            }
          />
          <TouchableOpacity
            accessibilityRole="button"
            hitSlop={{ top: 12, bottom: 12, left: 4, right: 12 }}
            onPress={() => setAreTermsShown(true)}
          >
            <Text style={tw.style('subHeadBold text-white underline')}>T&C</Text>
          </TouchableOpacity>
        </View>
        <ScrollView contentContainerStyle={tw.style('grow justify-center pb-4')}>
          <Carousel
            data={{ images: carouselData }}
            infiniteLoop={false}
            width={Math.min(SLIDE_WIDTH, width - 2 * MARGIN)}
            imageStyle="h-[180px] rounded-lg"
            nonLastButtonText={translate('continue')}
            lastSlideButtonText="Start Game"
            buttonLastSlideAction={close}
            buttonProps={{
              textColor: 'white',
              containerStyle: 'self-center w-[258px] max-w-full h-8',
              bgImageProps: {
                url: ImageUrls.GREEDY_FAQ_BUTTON,
                resizeMode: 'contain',
                style: 'absolute inset-0',
              },
            }}
          />
        </ScrollView>
      </LinearGradientBg>
      {areTermsShown && (
        <TermsSheet heading={tncHeading} terms={tnc} close={() => setAreTermsShown(false)} />
      )}
    </View>
  );
}

/**
 * Stands below the component that uses it, which works because it is read when the component
 * renders, after the module has been evaluated.
 */
const COLOURS = ['#2A027B', '#170133'];
