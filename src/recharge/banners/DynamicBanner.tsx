/*
 * Lays out a banner from its record: label, title and then either progress or offer on the left,
 * rewards on the right. The record is spread into those parts, so they read their own fields from
 * it.
 */
import { View } from 'react-native';
import { tw } from '../../ui/tw';
import { BannerFace, type BannerProps } from './BannerFace';
import { BannerLabel } from './BannerLabel';
import { BannerLine } from './BannerLine';
import { BannerOffer } from './BannerOffer';
import { BannerProgress, progressBarWidth } from './BannerProgress';
import { RewardTile } from './RewardTile';

/** A picture with words on it, and with what there is to win. */
export function DynamicBanner(props: BannerProps) {
  const { banner } = props;
  const { ui = {}, labelText, title, showProgressBar, rewards, rewardCount } = banner;
  // With showProgressBar set, the subtitle and expiry give way to the bar. The text column is as
  // wide as that bar: 228 on a screen of 360, but 210 on one of 320.
  return (
    <BannerFace {...props} accessibilityLabel="recharge-dynamic-banner">
      <View style={tw.style('shrink ml-3 gap-1', { width: progressBarWidth })}>
        {labelText ? <BannerLabel text={labelText} look={ui.label} /> : null}
        <BannerLine
          text={title}
          textStyle="subHeadBold"
          color={ui.titleColor}
          icon={{ iconUrl: ui.titleCdnUrl, width: '7', height: '3.5' }}
        />
        {showProgressBar ? <BannerProgress {...banner} /> : <BannerOffer {...banner} />}
      </View>
      {rewards?.length ? <RewardTile rewards={rewards} rewardCount={rewardCount} /> : null}
    </BannerFace>
  );
}
