/*
 * Builds one target from the host's component data and the live stream's id, and hands it to the
 * fetch, to the follow and invite state, and to the panel. While the fetch runs a loading screen
 * stands in the sheet. After it, a record gives the panel, under a banner that closes the sheet
 * when pressed if the theme has one. No record gives an error screen whose refresh runs the fetch
 * again.
 */
import { useAtomValue } from 'jotai';
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { useFetchData } from '../../app/hooks/useFetchData';
import { LivestreamService } from '../../app/LivestreamService';
import { useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { translate } from '../../app/texts';
import { BottomSheet } from '../../ui/BottomSheet';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { MemberPanel } from './MemberPanel';
import type { MiniProfileRecord, MiniProfileTarget } from './types';
import { useDealings } from './useDealings';
import { useMiniProfileData } from './useMiniProfileData';

/** Shows a member of the live stream, over the stream. */
export function MiniProfile() {
  const target = useTarget();
  // Held here and not in the panel, so that follows and invites outlast the panel, which is
  // unmounted whenever the loading screen takes its place.
  const dealings = useDealings(target);
  const { closeAction } = useBackHandler({ registerBackHandler: false });
  const { loading, data, reload } = useFetchData(
    LivestreamService.miniProfileData<MiniProfileRecord>,
    { fetchParams: target, isPersonal: true },
  );
  const { topBannerUrl } = data?.gamification?.items?.miniProfileTheme ?? {};

  return (
    <BottomSheet customHeight={38} style="bg-transparent max-h-[85%]">
      {loading ? (
        <LoadingScreen />
      ) : data ? (
        <ScrollView
          alwaysBounceVertical={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={tw.style('grow')}
        >
          {topBannerUrl && (
            <StyledImage
              url={topBannerUrl}
              accessibilityLabel={translate('close')}
              onPress={closeAction}
              style="z-10 w-full h-44 -mb-6"
            />
          )}
          <MemberPanel profileResponse={data} target={target} dealings={dealings} />
        </ScrollView>
      ) : (
        <View style={tw.style('grow h-72')}>
          <ErrorScreen onRefresh={reload} />
        </View>
      )}
    </BottomSheet>
  );
}

/**
 * Missing ids become empty strings, so the fields are always strings. The memo keeps the same
 * object until one of the four values changes, so a mere render doesn't hand the fetch new
 * parameters.
 */
function useTarget(): MiniProfileTarget {
  const { memberId = '', commentId = '', source = '' } = useMiniProfileData();
  const livestreamId = useAtomValue(baseComponentDataAtom)?.liveStreamData?.liveStreamId ?? '';
  return useMemo(
    () => ({ memberId, livestreamId, commentId, source }),
    [memberId, livestreamId, commentId, source],
  );
}
