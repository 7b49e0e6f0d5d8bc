/*
 * Gives gallery pages for things that float over a screen or need the host or storage: hints,
 * coach marks, videos, the share sheet, vector drawings and stored documents. Each page holds the
 * state that its parts are controlled by and passes down callbacks that write it back. The hint
 * page also reaches into AsyncStorage, where it deletes keys before it mounts the hints anew.
 * Video and sharing check first whether the host offers the view, and do without it otherwise.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { useRef, useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { Button } from '../../src/ui/Button';
import { JSON_STORE_KEYS } from '../../src/ui/documents/documentKeys';
import { useJsonStore } from '../../src/ui/documents/useJsonStore';
import { isShareViewAvailable } from '../../src/ui/hostViews/ShareView';
import { ShareViewModal } from '../../src/ui/hostViews/ShareViewModal';
import {
  isVideoPlayerAvailable,
  VideoPlayer,
  VideoStateProps,
} from '../../src/ui/hostViews/VideoPlayer';
import { Icon } from '../../src/ui/Icon';
import { ImageUrls } from '../../src/ui/ImageUrls';
import { CachedSvgUri } from '../../src/ui/svg/CachedSvgUri';
import { ToolTip } from '../../src/ui/tooltips/ToolTip';
import { ToolTipV2 } from '../../src/ui/tooltips/ToolTipV2';
import { tw } from '../../src/ui/tw';

/**
 * Long enough to wrap over several lines, so that bubbles can be checked with more than a short
 * label.
 */
const LONG_TEXT =
  'Send a gift and support your favourite creator. Gifts that you send in the first minutes of a live stream count twice on the leaderboard.';

/**
 * Resolves only after the keys are gone, so a caller can wait for it before showing hints again.
 */
async function forgetHints() {
  const keys = await AsyncStorage.getAllKeys();
  // Filters by prefix, because the same storage holds other data that must survive. If nothing
  // matches, the list is empty.
  await AsyncStorage.removeMany(keys.filter((key) => key.startsWith('toolTipKey')));
}

/** Each hint beside the box that it explains. */
function Bubbles() {
  // Used as the key of the scroll view: raising it makes React unmount everything inside and mount
  // it afresh, as if the viewer had returned. "Come back later" leaves the storage alone, whereas
  // "Forget hints" clears it first and raises the number only afterwards, so the new hints don't
  // start while old keys are still there.
  const [round, setRound] = useState(0);
  // The common part of the four boxes; each adds its own alignment and margin. The margins leave
  // room for the bubble, and the z-10 on the lower two lifts bubbles that hang down over what
  // follows.
  const box = 'h-10 w-24 rounded-lg bg-darkTertiaryBackground';
  return (
    <ScrollView
      key={round}
      style={tw.style('flex-1 bg-background')}
      contentContainerStyle={tw.style('p-4')}
    >
      <View style={tw.style('flex-row gap-2 mb-16')}>
        <Button text="Come back later" onClick={() => setRound(round + 1)} />
        <Button text="Forget hints" onClick={() => forgetHints().then(() => setRound(round + 1))} />
      </View>
      <View style={tw.style(box, 'self-end mb-32')}>
        <ToolTip
          id="support-gift"
          text="Shows for eight seconds"
          arrowBias={94}
          containerStyle="bottom-14 right-0 w-60"
        />
      </View>
      <View style={tw.style(box, 'mb-4')}>
        <ToolTip
          id="themed-gift-onboarding"
          text={LONG_TEXT}
          arrowBias={10}
          timeOut={-1}
          backgroundColor="white"
          textStyle="subHead"
          containerStyle="bottom-14 left-0 w-72"
        />
      </View>
      <View style={tw.style(box, 'self-end mb-36 z-10')}>
        <ToolTip
          id="non-redeemable"
          text={LONG_TEXT}
          timeOut={-1}
          arrowDirection="top"
          textStyle="subHead"
          containerStyle="top-14 right-0 w-72"
        />
      </View>
      <View style={tw.style(box, 'self-end z-10')}>
        <ToolTip
          id="manage-payments"
          count={2}
          timeOut={-1}
          arrowDirection="top"
          arrowRightPosition={10}
          containerStyle="top-14 right-0 w-72"
        >
          {(dismiss) => (
            <View style={tw.style('flex-row rounded-lg bg-primary p-3')}>
              <Text style={tw.style('subHead text-black flex-1')}>
                Comes twice, unless it is dismissed. Then never again.
              </Text>
              <Icon iconUrl={ImageUrls.CLOSE_DARK} iconSize="5" onPress={dismiss} />
            </View>
          )}
        </ToolTip>
      </View>
    </ScrollView>
  );
}

/**
 * The order is the order of the tour. Position names the side of the icon where the bubble goes,
 * so it points inwards: marks at the top use "bottom", the one at the left uses "right". Only the
 * corners need xCorrection, 65 at the left and -65 at the right, to push the bubble away from the
 * edge. The const assertion keeps the positions as literals instead of plain strings.
 */
const marks = [
  { name: 'Top left', position: 'bottom', xCorrection: 65, place: 'top-4 left-4' },
  { name: 'Top', position: 'bottom', place: 'top-4 self-center' },
  { name: 'Top right', position: 'bottom', xCorrection: -65, place: 'top-4 right-4' },
  { name: 'Left', position: 'right', place: 'top-1/2 left-4' },
  { name: 'Right', position: 'left', place: 'top-1/2 right-4' },
  { name: 'Bottom left', position: 'top', xCorrection: 65, place: 'bottom-4 left-4' },
  { name: 'Bottom', position: 'top', place: 'bottom-4 self-center' },
  { name: 'Bottom right', position: 'top', xCorrection: -65, place: 'bottom-4 right-4' },
] as const;

/** Press an icon to have it explained, then its bubble for the next one. */
function CoachMarks() {
  // Index into marks, or null when no bubble is open. A single index means that two bubbles can't
  // be visible together, and 0 opens the first one straight away.
  const [shown, setShown] = useState<number | null>(0);
  const [isLong, setIsLong] = useState(false);
  // Name and place are taken out for use here, and the rest, position and xCorrection, goes on to
  // the tooltip. Pressing a bubble moves on with a remainder: of the 8 marks, index 7 leads to (7
  // + 1) % 8 = 0, so the tour starts over.
  return (
    <View style={tw.style('flex-1 bg-background center-v')}>
      <Button text={isLong ? 'Long texts' : 'Short texts'} onClick={() => setIsLong(!isLong)} />
      {marks.map(({ name, place, ...mark }, index) => (
        <View key={name} style={tw.style('absolute', place)}>
          <ToolTipV2
            {...mark}
            text={isLong ? LONG_TEXT : name}
            isVisible={shown === index}
            onClose={() => setShown(null)}
            onPress={() => setShown((index + 1) % marks.length)}
            extraChildren={
              <Text style={tw.style('absolute bottom-1/3 self-center caption')}>Above it all</Text>
            }
          >
            <Pressable accessibilityLabel={name} onPress={() => setShown(index)}>
              <Icon iconUrl={ImageUrls.TROPHY} iconSize="10" />
            </Pressable>
          </ToolTipV2>
        </View>
      ))}
    </View>
  );
}

function Videos() {
  const player = useRef<React.ComponentRef<typeof VideoPlayer>>(null);
  // Stays undefined until the player first reports a state. The text below compares with undefined
  // and not for truthiness, since a state of 0 would count as missing.
  const [state, setState] = useState<VideoStateProps>();
  // Comes after the hooks, which must run in the same order on every render.
  if (!isVideoPlayerAvailable) {
    return <Text style={tw.style('body2 p-8')}>This host can't play videos</Text>;
  }
  // Only the upper player is tied to the ref and the state text. The lower one loops without
  // controls from here, so the buttons leave it alone.
  return (
    <View style={tw.style('flex-1 bg-background p-4 gap-4')}>
      <View style={tw.style('h-1/2 rounded-lg overflow-hidden')}>
        <VideoPlayer ref={player} url="film.mp4" videoStateChange={setState} />
      </View>
      <View style={tw.style('between-h')}>
        <Text style={tw.style('body2')}>{state === undefined ? '…' : VideoStateProps[state]}</Text>
        <Button text="Pause" onClick={() => player.current?.pause()} />
        <Button text="Play" onClick={() => player.current?.play()} />
      </View>
      <View style={tw.style('flex-1')}>
        <VideoPlayer url="loop.mp4" repeatVideo disablePlayPause resumeOnAppStateActive />
      </View>
    </View>
  );
}

function Sharing() {
  // Opens the sheet at once where the host has one, and otherwise starts closed with the Share
  // button disabled.
  const [isOpen, setIsOpen] = useState(isShareViewAvailable);
  const [isLoading, setIsLoading] = useState(false);
  const [news, setNews] = useState<string[]>([]);
  // Appends through an updater, so two events reported before the next render both keep their
  // line.
  const tell = (line: string) => setNews((lines) => [...lines, line]);
  return (
    <View style={tw.style('flex-1 bg-background p-4 gap-2')}>
      <Button text="Share" disabled={!isShareViewAvailable} onClick={() => setIsOpen(true)} />
      <Button
        text="Write the message first"
        onClick={() => {
          // Only raises the loading flag and doesn't open the sheet, whose visibility is separate.
          setIsLoading(true);
          // Stands for a message that takes 1.5 seconds to prepare.
          setTimeout(() => setIsLoading(false), 1500);
        }}
      />
      <Text style={tw.style('body2')}>{news.join('\n')}</Text>
      <ShareViewModal
        visible={isOpen}
        loading={isLoading}
        message="Join my live stream: https://example.org/live"
        closeModal={() => setIsOpen(false)}
        onMessageShared={(medium) => tell(`Shared by ${medium}`)}
        onDismiss={() => tell('Dismissed')}
      />
    </View>
  );
}

function Drawings() {
  // Typed as a plain string, because the buttons also set a path without a drawing and an empty
  // string, to show how the component copes with both.
  const [uri, setUri] = useState<string>(ImageUrls.STREAKS_TOP_BANNER);
  return (
    <View style={tw.style('flex-1 bg-background p-4 gap-4')}>
      <CachedSvgUri uri={uri} width="100%" height={160} />
      <View style={tw.style('flex-row gap-2')}>
        <Button text="Banner" onClick={() => setUri(ImageUrls.STREAKS_TOP_BANNER)} />
        <Button text="Versus" onClick={() => setUri(ImageUrls.VS_ICON)} />
        <Button text="Missing" onClick={() => setUri('/no/such/drawing.svg')} />
        <Button text="None" onClick={() => setUri('')} />
      </View>
    </View>
  );
}

/**
 * The last key is a literal and not one of the shared constants, to try a document that nobody has
 * stored.
 */
const documentKeys = [JSON_STORE_KEYS.SUPPORT_TOOLTIP, JSON_STORE_KEYS.COUNTRY_DATA, 'not/written'];

function Documents() {
  // The fallback satisfies the type checker where indexing may give undefined; the list has a
  // first entry.
  const [key, setKey] = useState<string>(documentKeys[0] ?? '');
  // The chosen key is the hook's input, so pressing a name switches the document, while reload
  // asks for the same one again.
  const { data, loading, error, reload } = useJsonStore(key);
  // Loading is tested before error, so a reload in progress hides an earlier failure. If there is
  // no data, JSON.stringify returns undefined and the last text stays empty.
  return (
    <View style={tw.style('flex-1 bg-background p-4 gap-2')}>
      {documentKeys.map((name) => (
        <Button key={name} text={name} onClick={() => setKey(name)} />
      ))}
      <Button text="Load again" bgColour="secondary" onClick={reload} />
      <Text style={tw.style('body2')}>
        {loading ? 'Loading' : error ? 'Failed' : 'There it is'}
      </Text>
      <Text style={tw.style('captionLight')}>{JSON.stringify(data, null, 2)}</Text>
    </View>
  );
}

export default {
  'Coach marks': CoachMarks,
  Bubbles,
  Videos,
  Sharing,
  'Vector drawings': Drawings,
  Documents,
};
