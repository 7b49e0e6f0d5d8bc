/*
 * Draws a bar with one button, which passes the ids of the given videos to the host's coupon
 * screen.
 */
import { View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Button } from '../../ui/Button';
import { tw } from '../../ui/tw';
import { openCouponSelection } from '../hostScreens';
import type { SpotVideo } from '../types';
import { postIdsOf } from './postIds';

interface BuyAgainBarProps {
  ctaText: string;
  videos?: SpotVideo[];
}

/** Leads to another spot for the same videos. */
export function BuyAgainBar({ ctaText, videos }: BuyAgainBarProps) {
  // The ids are worked out when the callback runs, not at each draw, and go to the host as one
  // text joined by commas.
  const buyAgain = useOneAtATime(() => openCouponSelection(postIdsOf(videos)));
  return (
    <View style={tw.style('px-4 py-3 border-t border-surface')}>
      <Button
        text={ctaText}
        textSize="titleBold"
        textColor="black"
        bgColour="yellow"
        containerStyle="py-3 rounded-lg"
        onClick={buyAgain}
      />
    </View>
  );
}
