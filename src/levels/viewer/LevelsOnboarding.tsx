/*
 * Shows the user's progress, a strip of cards that takes turns, and a footer with the ways onward.
 * The strip reports the centred card through onCentre, and the footer uses that index to decide
 * whether a next button is still needed. In the other direction, the next button moves the strip
 * through its ref. Leaving is up to the parent, which passes closeOnboardingPage.
 */
import { useRef, useState } from 'react';
import { Text, View } from 'react-native';
import { useReferrer } from '../../app/router/referrer';
import { useBackHandler } from '../../app/router/useBackHandler';
import { Button } from '../../ui/Button';
import { isReferrerProfileOptions } from '../../ui/hooks/isReferrerProfileOptions';
import { ImageUrls } from '../../ui/ImageUrls';
import { CentredStrip, type CentredStripHandle } from '../../ui/lists/CentredStrip';
import { StyledImage } from '../../ui/StyledImage';
import { BlackPage } from '../../ui/shells/BlackPage';
import { tw } from '../../ui/tw';
import { UserLevelProgress } from '../progress/UserLevelProgress';
import type { LevelsLandingData, OnboardingCard } from '../types';

interface LevelsOnboardingProps {
  landing: LevelsLandingData;
  /**
   * Called by the main button alone; coming to the last card doesn't close the page.
   */
  closeOnboardingPage: () => void;
}

/**
 * The stay of a card that brings no scrollTime of its own.
 */
const STAY = 7000;

/** Tells a newcomer what levels are for, card by card. */
export function LevelsOnboarding({ landing, closeOnboardingPage }: LevelsOnboardingProps) {
  const { profile, landingPageConfigs, levelsAndBadgesOnboarding } = landing;
  // The defaults let the page stand without any onboarding data: no cards, an empty footer, and
  // the button texts written below.
  const { carousel: cards = [], footer = {} } = levelsAndBadgesOnboarding ?? {};
  const { heading, description, levelButton, nextButton } = footer;
  // Only the image of the background is passed on further down, not the whole theme.
  const { background, progressColor } = landingPageConfigs?.theme?.progressBar ?? {};

  const { referrer } = useReferrer();
  // Cards are 280 wide for the referrers that the check accepts, and 240 for the others.
  const cardWidth = isReferrerProfileOptions(referrer) ? 280 : 240;
  // Null until the strip is mounted, hence the optional call in the next button.
  const strip = useRef<CentredStripHandle>(null);
  // Index of the centred card, counted from 0. With three cards the next button goes away at index
  // 2, and a single card never has one.
  const [shown, setShown] = useState(0);
  // There is no header that would look after the button.
  useBackHandler();

  return (
    <BlackPage style="pt-4 pb-4">
      {profile && (
        <UserLevelProgress
          profile={profile}
          // The taller frame with its caption is for the page that follows.
          theme={{ background: { imageUrl: background?.imageUrl }, progressColor }}
        />
      )}
      {cards.length > 0 ? (
        <CentredStrip
          ref={strip}
          data={cards}
          keyExtractor={(_, index) => String(index)}
          itemWidth={cardWidth}
          gap={16}
          stayOf={stayOf}
          onCentre={setShown}
          renderItem={renderCard}
          style="flex-1 my-4"
        />
      ) : (
        <View style={tw.style('flex-1')} />
      )}
      <View style={tw.style('px-4')}>
        <Text style={tw.style('title text-white text-center self-center max-w-[300px]')}>
          {heading}
        </Text>
        <Text style={tw.style('body2 text-white text-center mt-1')}>{description}</Text>
        <View style={tw.style('flex-row mt-4 gap-3')}>
          <Button
            text={levelButton?.text || 'Level Up Now'}
            textColor="black"
            textStyle={levelButton?.color && { color: levelButton.color }}
            textSize="body1"
            bgColour="yellow"
            containerStyle="flex-1 h-12 rounded-full"
            onClick={closeOnboardingPage}
            testId="onboarding-footer-cta"
          />
          {shown !== cards.length - 1 && (
            <Button
              text={nextButton?.text || 'Next'}
              textColor="white"
              textStyle={nextButton?.color && { color: nextButton.color }}
              textSize="body1"
              bgColour="black"
              containerStyle="h-12 px-6 rounded-full border border-white"
              suffixIconProps={{ iconUrl: ImageUrls.CHEVRON_RIGHT, tintColor: 'white' }}
              onClick={() => strip.current?.showNext()}
            />
          )}
        </View>
      </View>
    </BlackPage>
  );
}

/**
 * A scrollTime of 0 also falls back to STAY, because || passes over every falsy value. Like
 * renderCard, it stands outside the component and so remains the same function on each render.
 */
const stayOf = ({ scrollTime }: OnboardingCard) => scrollTime || STAY;

/**
 * The loading picture lies beneath, and the card's own is stretched over the same area, so it
 * covers the placeholder once it is drawn. No loading state is needed for that.
 */
const renderCard = ({ itemUrl }: OnboardingCard) => (
  <View style={tw.style('flex-1 center-v rounded-2xl overflow-hidden')}>
    <StyledImage url={ImageUrls.LOADING} style="w-20 h-20" />
    <StyledImage url={itemUrl} resizeMode="contain" style="absolute inset-0 w-full h-full" />
  </View>
);
