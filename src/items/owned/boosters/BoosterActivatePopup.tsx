/*
 * Draws the question as a layer over the screen and sends the request that starts the booster. The
 * atom holds the booster in question, and setting it to null is what closes the layer. The press
 * hands an order to `start`, which lives outside the component, so the request runs on after the
 * question is gone; its answer then works on the atom and the booster, not on state of the
 * component.
 */
import { useAtomValue, useSetAtom } from 'jotai';
import { Pressable, Text, View } from 'react-native';
import { LivestreamService } from '../../../app/LivestreamService';
import { useBackCloses } from '../../../app/router/useBackCloses';
import { baseComponentDataAtom } from '../../../app/screenValues';
import { translate } from '../../../app/texts';
import { Button } from '../../../ui/Button';
import { ThemedStyledImage } from '../../../ui/themed/ThemedStyledImage';
import { tw } from '../../../ui/tw';
import { onlyOne } from '../../onlyOne';
import { sendItemRequest } from '../../useItemRequest';
import { type Booster, boosterActivatePopupAtom } from '../../values';
import { isSameItem } from '../tab/itemsInUse';
import { popupLines } from './boosterFacts';
import { GlowingBox } from './GlowingBox';
import { TimeLeft } from './TimeLeft';

/** A start goes on when its question is closed. Until it is answered no other begins. */
const [start, useIsStarting] = onlyOne(sendItemRequest);

/** Asks before a booster starts: it can't be stopped. */
export function BoosterActivatePopup({ booster }: { booster: Booster }) {
  const setBooster = useSetAtom(boosterActivatePopupAtom);
  // Decides only which page name goes along with the request; without base data or a tracking id
  // it is `activeItemsPage`.
  const isLiveSpot = Boolean(useAtomValue(baseComponentDataAtom)?.liveSpotTrackingId);
  // Shared by all questions: if A is still starting when the user is asked about B, B's start
  // button is disabled until A's request has settled.
  const isStarting = useIsStarting();
  // Takes away the question only. A request that is already under way is not called back.
  const close = () => setBooster(null);
  useBackCloses(true, close);

  const { title, points, validUntil, duration, subTitle } = popupLines(booster);
  const { widgetConfig, ...colors } = booster.storeItem?.itemMeta?.extraMeta ?? {};

  // The press itself closes nothing: the question stays, with its button disabled, until the
  // answer comes or the user closes it.
  function activateItem() {
    // Both outcomes end here, so the summary and the list are asked for again rather than changed
    // by what the request was meant to do. The atom is set through a function because that sees
    // its present value: if A was started and B is in question when A's answer arrives, B stays;
    // if A is still there, it becomes null; if nothing is, null stays null.
    const showHowThingsStand = () => {
      booster.refreshSummary();
      // By now the question may be about another booster.
      setBooster((asked) => (asked && isSameItem(asked, booster) ? null : asked));
      booster.reload();
    };
    start({
      send: () =>
        LivestreamService.toggleItemActiveState(
          booster.storeItem?.trackingId ?? '',
          true,
          isLiveSpot ? 'liveSpotPage' : 'activeItemsPage',
        ),
      onDone: showHowThingsStand,
      onLost: showHowThingsStand,
      report: 'Failed to activate/inactivate active Item',
    });
  }

  return (
    <View accessibilityViewIsModal style={tw.style('absolute inset-0 center-v px-6')}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('close')}
        onPress={close}
        style={tw.style('absolute inset-0 bg-disabled/30')}
      />
      <View style={tw.style('w-full max-w-[340px] items-center gap-4 p-5 rounded-2xl bg-black')}>
        {!!title && (
          <Text
            style={tw.style('title text-white text-center', { color: colors.expandedTitleColor })}
          >
            {title}
          </Text>
        )}
        {!!points && (
          <GlowingBox horizontal color={colors.shadowColor}>
            <View style={tw.style('center-h px-4 py-2')}>
              <ThemedStyledImage url={widgetConfig?.xpIconUrl} style="w-6 h-6 mr-2" />
              <Text style={tw.style('subHeadBold text-white shrink')}>{points}</Text>
            </View>
          </GlowingBox>
        )}
        {(validUntil || duration) && (
          <View style={tw.style('w-full flex-row gap-3')}>
            <TimeLeft title="Validity" expiresAt={validUntil} />
            <TimeLeft title="Duration" text={duration} />
          </View>
        )}
        {!!subTitle && (
          <Text
            style={tw.style('subHeadBold text-yellow text-center', {
              color: colors.expandedSubTitleColor,
            })}
          >
            {subTitle}
          </Text>
        )}
        <View style={tw.style('w-full gap-1')}>
          <Button
            text="Start Now "
            bgColour="white"
            textColor="black"
            disabled={isStarting}
            containerStyle="h-11 rounded-full"
            onClick={activateItem}
          />
          <Button text="Cancel" bgColour="transparent" textColor="primary" onClick={close} />
        </View>
      </View>
    </View>
  );
}
