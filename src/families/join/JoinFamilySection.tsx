/*
 * Lays a darkening cover over the lower part of the family page for visitors, with a way to other
 * families and a button to join. The join state comes from one hook: the button starts the check,
 * and the dialogs beside the cover send or dismiss. The same state, together with the family's
 * record, decides whether the button waits, is disabled or can be pressed.
 */
import { useState } from 'react';
import { ActivityIndicator, Text, View } from 'react-native';
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { CAROUSEL } from '../carousel';
import { DESCRIPTION_HEIGHT, FamilyUserRole, JoinRequestStatus } from '../constants';
import { useFamily } from '../useFamily';
import { useOpenFamilyLeaderboard } from '../useFamilyEvents';
import { JoinDialogs } from './JoinDialogs';
import { isWaiting } from './joinFlow';
import { useJoinFamily } from './useJoinFamily';

/** A small phone has none for the lock above the text. */
const LEAST_ROOM = 110;

/** Covers what only members see, and lets visitors ask to join. */
export function JoinFamilySection() {
  // While the page data is not there the role is undefined, so nothing is covered yet.
  const isVisitor = useFamily().familyPageData?.userRole === FamilyUserRole.NON_MEMBER;
  // The join hook lives in the inner component, so its state begins when the cover appears and
  // goes when the role changes.
  return isVisitor ? <ClosedDoor /> : null;
}

function ClosedDoor() {
  const { familyPageData } = useFamily();
  const openFamilyLeaderboard = useOpenFamilyLeaderboard();
  const { state, checkStatus, send, dismiss } = useJoinFamily();
  // True while checking and while sending. It disables both buttons and puts a spinner in place of
  // the join label, whose accessibility label stays.
  const isLoading = isWaiting(state);
  // Either source is enough: the own step counts as soon as the request is through, even if the
  // page data is older, and the record covers requests from an earlier visit.
  const isInReview =
    state.step === 'sent' ||
    familyPageData?.joinRequestMeta?.status === JoinRequestStatus.IN_REVIEW;
  // Zero until the first layout, so the lock is missing at first. It needs more than 110: a
  // measured 110 leaves it out, 111 shows it.
  const [room, setRoom] = useState(0);
  // An empty or missing list of banners adds nothing. On a screen 426 wide the banners are 410 *
  // 10 / 41 = 100 high, so the cover starts at 263 + 100 = 363 instead of 263, unless the spacer
  // has to shrink.
  const bannerHeight = familyPageData?.carouselMeta?.length ? CAROUSEL.height : 0;

  return (
    <>
      <View
        pointerEvents="box-none"
        // To the edge exactly, and a line of what it covers would shine through there.
        style={tw.style('absolute inset-x-0 top-0', { bottom: -1 })}
      >
        {/* Gives way where there would be no room for the buttons. */}
        <View
          pointerEvents="none"
          style={tw.style('shrink', { height: DESCRIPTION_HEIGHT + bannerHeight })}
        />
        <LinearGradientBg
          testID="closed-door"
          // Or Android lets taps through to what lies below.
          collapsable={false}
          gradientBgColor={['black', 'black', 'black', 'black']}
          gradientOpacity={[0.5, 0.9, 0.95, 1]}
          style={tw.style('grow min-h-36 p-4')}
        >
          <View
            style={tw.style('flex-1 center-v pb-3')}
            onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
          >
            {room > LEAST_ROOM && (
              <StyledImage
                url={ImageUrls.LOCK_SCREEN}
                resizeMode="contain"
                style="w-[118px] h-[118px] mb-2 shrink"
              />
            )}
            <Text style={tw.style('body2Bold text-white text-center')}>
              {'Discover more as a Member,\nand send a Join Request!'}
            </Text>
          </View>
          <View style={tw.style('flex-row gap-3')}>
            <Button
              text="More Families"
              textColor="primary"
              disabledTextColour="fadeBlack"
              bgColour="transparent"
              disabledBgColour="transparent"
              disabled={isLoading}
              onClick={openFamilyLeaderboard}
              containerStyle="h-12 px-3 rounded-xl border border-fadeBlack"
              suffixIconProps={{
                iconUrl: ImageUrls.VG_PAYMENT_CHEVRON,
                iconSize: '3.5',
                leftMargin: '1',
                tintColor: tw.color('fadeBlack'),
              }}
            />
            <Button
              text={isLoading ? '' : isInReview ? 'In Review' : 'Request to join'}
              accessibilityLabel={isInReview ? 'In Review' : 'Request to join'}
              textColor="black"
              disabledTextColour="black"
              bgColour="yellow"
              disabledBgColour={isInReview ? 'fadeBlack' : 'yellow'}
              disabled={isLoading || isInReview}
              onClick={checkStatus}
              containerStyle="h-12 flex-1 rounded-xl"
            >
              {isLoading && <ActivityIndicator color="black" />}
            </Button>
          </View>
        </LinearGradientBg>
      </View>
      <JoinDialogs state={state} send={send} dismiss={dismiss} />
    </>
  );
}
