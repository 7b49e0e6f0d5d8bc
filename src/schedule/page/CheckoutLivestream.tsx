/*
 * Offers a button that opens the host's live feed, but only when the host is new enough and the
 * user came from one of the listed places. Android launches the feed by a link, the other platform
 * by a launch type of its own, and closes this screen on the way.
 */
import settings from '../../../settings.json';
import { isAndroid } from '../../app/constants';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Launcher, LaunchType } from '../../app/host/Launcher';
import { versionNumber } from '../../app/hostVersion';
import { useBackHandler } from '../../app/router/useBackHandler';
import { useUserStore } from '../../app/user/userStore';
import { Button } from '../../ui/Button';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';

/**
 * Compared exactly, with case and separators: 'profile_page' and 'profile-section' are two
 * entries, and 'Profile_page' would show no button.
 */
const REFERRERS = new Set([
  'deeplink',
  'profile_page',
  'profile-section',
  'schedule_listing',
  'Event Details',
  'Live Explore Schedule Card',
  'Live Explore Banner Card',
]);

/** Leads to the host's live feed. */
export function CheckoutLivestream({ referrer }: { referrer: string }) {
  const appVersion = useUserStore((state) => state.userData?.appVersion);
  const { closeAndLaunch } = useBackHandler({ registerBackHandler: false });

  const launchLiveStreamFeed = useOneAtATime(() => {
    const feed = { action: 'open_activity', referrer: 'Schedule landing page' } as const;
    if (isAndroid) {
      // The path is simply appended, so websiteUrl has to end with a slash.
      const liveStreamLink = `${settings.websiteUrl}live`;
      Launcher.launch({ ...feed, type: LaunchType.liveStream, liveStreamLink });
    } else {
      closeAndLaunch({ ...feed, type: LaunchType.watchLivestream });
    }
  });

  // Older hosts can't open it from here.
  const hasFeed = versionNumber(appVersion) >= (isAndroid ? 454 : 30_040_000);
  // The platforms count versions on different scales, hence two limits. Both are inclusive: on
  // Android 454 has the button and 453 has not.
  if (!hasFeed || !REFERRERS.has(referrer)) return null;
  return (
    <Button
      text="Check out other livestream"
      textSize="body2Bold"
      bgColour="surface"
      textColor="disabled"
      containerStyle="rounded-lg px-4 py-3"
      textStyle="flex-1 text-left"
      iconProps={{ iconUrl: ImageUrls.LIVE, rightMargin: '2' }}
      suffixIconProps={{ iconUrl: ImageUrls.CHEVRON_RIGHT, tintColor: tw.color('disabled') }}
      onClick={launchLiveStreamFeed}
    />
  );
}
