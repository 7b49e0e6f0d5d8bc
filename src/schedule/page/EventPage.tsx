/*
 * Lays out the page of one loaded schedule: teaser, countdown, texts and creator in a scrolling
 * part, the bottom bar below it, and a header that floats on top. Whether the user is the host is
 * worked out once here and handed to the children, which choose their content by it. Sharing also
 * lives here, because the header and the bottom bar both start it and one share dialog serves
 * them.
 */
import { useAtomValue } from 'jotai';
import { ScrollView, Text, View } from 'react-native';
import { usePress } from '../../app/hooks/usePress';
import { useReferrer } from '../../app/router/referrer';
import { baseComponentDataAtom } from '../../app/screenValues';
import { useUserStore } from '../../app/user/userStore';
import { belowStatusBar } from '../../ui/belowStatusBar';
import { Description } from '../../ui/Description';
import { Header } from '../../ui/Header';
import { useEventOnMount } from '../../ui/hooks/useEventOnMount';
import { ShareViewModal } from '../../ui/hostViews/ShareViewModal';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { tw } from '../../ui/tw';
import { isLive } from '../details';
import { useShare } from '../shared/useShare';
import { ScheduleLiveStreamTracking } from '../tracking';
import type { ScheduleDetails } from '../types';
import { BottomBar } from './BottomBar';
import { CheckoutLivestream } from './CheckoutLivestream';
import { CreatorRow } from './CreatorRow';
import { DeleteMenu } from './DeleteMenu';
import { TeaserArea } from './teaser/TeaserArea';
import { TimedComponent } from './time/TimedComponent';
import { useInSight } from './useInSight';

/** Where the server doesn't say, in milliseconds. */
const TIME_BEFORE_GO_LIVE = 180_000;
/**
 * Stands in for a refreshTimer of 0 as well, because it is applied with ||. A timeBeforeGoLive of
 * 0 is kept, because its default is applied with ??.
 */
const REFRESH_TIMER = 60_000;

/** A schedule that has loaded, as its creator or a viewer sees it. */
export function EventPage({ schedule }: { schedule: ScheduleDetails }) {
  // The time left is scheduleTs minus serverTs, so a wrong clock on the phone doesn't shift the
  // start. A scheduleTs that lies 600_000 above serverTs gives 600_000, and one that has passed
  // gives a negative number.
  const { data, hostMeta, configs, serverTs } = schedule;
  const { scheduleId, hostId, livestreamInfo } = data;
  const { title, description, livestreamId = null } = livestreamInfo ?? {};
  // While there is no user data, the user counts as a viewer and gets the share icon in place of
  // the delete menu.
  const isCreator = useUserStore((state) => state.userData?.userId === hostId);
  const { referrer } = useReferrer();
  const scheduleData = useAtomValue(baseComponentDataAtom)?.scheduleData;
  // The opening event and the share hook get the same ids and screen name from here. An empty
  // currentScreen falls back to 'schedule_event_page' too.
  const tracked = {
    scheduleId,
    livestreamId,
    hostId,
    currentScreen: scheduleData?.currentScreen || 'schedule_event_page',
  };

  useEventOnMount(() =>
    ScheduleLiveStreamTracking.scheduledLivePageOpened({
      ...tracked,
      action: 'NO_CHANGE',
      referrerComponent: referrer,
      reffererComponentID: scheduleData?.reffererComponentID ?? null,
    }),
  );
  // shareLoading is taken out because it also disables the share buttons. The rest drives the
  // share dialog at the end of the page.
  const { shareLoading, ...share } = useShare({ ...tracked, isNativeShareView: true });
  // The same press serves the sharing and the delete menu.
  const press = usePress();
  const openShare = () => press(share.openShare);
  // Its two halves belong together: page goes on the scroll view and part on the go-live area
  // inside it. Both must come from this one call.
  const goLive = useInSight();

  // The gradient comes after the scroll view, so it lies over the teaser. With box-none it takes
  // no touches itself: its buttons work, and elsewhere a finger reaches the content below.
  return (
    <View style={tw.style('flex-1')}>
      <ScrollView {...goLive.page}>
        <TeaserArea schedule={data} isCreator={isCreator} />
        <View style={tw.style('gap-4 px-4 pt-6 pb-4')}>
          <TimedComponent
            isHost={isCreator}
            isLive={isLive(data)}
            scheduleStatus={data.scheduleStatus}
            timeLeft={data.scheduleTs - serverTs}
            thresholdTimeToGoLiveForHost={configs?.timeBeforeGoLive ?? TIME_BEFORE_GO_LIVE}
            refreshTimer={configs?.refreshTimer || REFRESH_TIMER}
            goLiveArea={goLive.part}
          />
          <Text style={tw.style('title')}>{title}</Text>
          {!!description && <Description text={description} />}
          <CreatorRow hostId={hostId} hostMeta={hostMeta} isCreator={isCreator} />
          <CheckoutLivestream referrer={referrer} />
        </View>
      </ScrollView>
      <BottomBar {...{ schedule, isCreator, openShare, shareLoading }} />
      <LinearGradientBg
        pointerEvents="box-none"
        gradientBgColor={['black', 'black']}
        gradientOpacity={[0.8, 0]}
        style={tw.style('absolute inset-x-0 top-0 h-[193px]')}
      >
        <Header headerStyle={belowStatusBar}>
          {isCreator ? (
            <DeleteMenu schedule={data} press={press} />
          ) : (
            <Icon
              iconUrl={ImageUrls.SHARE}
              accessibilityLabel="Share"
              hitSlop={12}
              disabled={shareLoading}
              onPress={openShare}
            />
          )}
        </Header>
      </LinearGradientBg>
      <ShareViewModal
        visible={share.showNativeShare}
        loading={shareLoading}
        message={share.message}
        closeModal={() => share.setShowNativeShare(false)}
        onDismiss={share.onShareDismissed}
        onMessageShared={share.onMessageShared}
      />
    </View>
  );
}
