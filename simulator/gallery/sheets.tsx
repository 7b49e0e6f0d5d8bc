/*
 * Shows bottom sheets, modals, dialogs, onboarding and page shells over a gradient that takes the
 * place of the host's screen. Many of them run inside Opener, which holds the name of the open
 * piece, hands it with a close function to a render callback, and counts how often close is
 * called. Pieces with other rules keep their own state, such as the running payment and the modal
 * that must be closed twice. Shells and FilledByTheSheet also write the host's data to an atom,
 * through which the pieces learn where they are shown.
 */
import { useSetAtom } from 'jotai';
import { type ReactNode, useEffect, useState } from 'react';
import { Pressable, ScrollView, Text, useWindowDimensions, View } from 'react-native';
import { useHistory } from '../../src/app/router/Router';
import { baseComponentDataAtom } from '../../src/app/screenValues';
import { BottomSheet, type BottomSheetProps } from '../../src/ui/BottomSheet';
import { Button } from '../../src/ui/Button';
import { AnimatedHeaderScrollView } from '../../src/ui/dialogs/AnimatedHeaderScrollView';
import { CustomDialog } from '../../src/ui/dialogs/CustomDialog';
import { RadialGradientBg } from '../../src/ui/dialogs/RadialGradientBg';
import { VideoModal } from '../../src/ui/dialogs/VideoModal';
import { Header } from '../../src/ui/Header';
import { ImageUrls } from '../../src/ui/ImageUrls';
import { GenericModal } from '../../src/ui/modals/GenericModal';
import { ModalPanel } from '../../src/ui/modals/ModalPanel';
import { ModalWrapper } from '../../src/ui/modals/ModalWrapper';
import { Onboarding } from '../../src/ui/Onboarding';
import { LevelsWrapper } from '../../src/ui/shells/LevelsWrapper';
import { LivestreamRNWrapper } from '../../src/ui/shells/LivestreamRNWrapper';
import { ScreenWrapper } from '../../src/ui/shells/ScreenWrapper';
import { tw } from '../../src/ui/tw';

/**
 * Long enough to wrap over several lines wherever it is used: in a message, where it appears twice
 * in a row, in a slide and in a dialog.
 */
const LONG_TEXT =
  'Coins that you have not spent stay in your wallet. Coins that came with an offer can only be spent on gifts, and they expire thirty days after the offer has ended, whether you have seen the reminder or not.';

/** The host's own screen, over which the module shows its pieces. */
function HostScreen({ children }: { children?: ReactNode }) {
  return (
    <RadialGradientBg
      gradientBgColor={['#8F40E9', '#1C5EDF', '#03000C']}
      gradientTransform="rotate(20)"
      r={2}
      style={tw.style('flex-1')}
    >
      {children}
    </RadialGradientBg>
  );
}

/** Opens what it shows, counts how often that asked to be closed, and opens it again. */
function Opener({
  names,
  children,
}: {
  /**
   * One button is drawn per name, and the name is also the React key, so names must differ.
   */
  names: readonly string[];
  /**
   * Called on each render, also while nothing is open, with null for the name. The callback
   * decides what closed means: it can return nothing and unmount the piece at once, or keep it
   * mounted and pass visible as false so that it can handle its own closing.
   */
  children: (open: string | null, close: () => void) => ReactNode;
}) {
  // The first name is open from the start, so a page shows its piece without a tap. An empty list
  // gives null.
  const [open, setOpen] = useState<string | null>(names[0] ?? null);
  // Counts requests, not openings. A piece that calls close twice for one tap raises this by two,
  // which would go unnoticed on the screen otherwise.
  const [closings, setClosings] = useState(0);
  // Clearing the name twice changes nothing, but the count is taken from the previous value, so
  // two calls before the next render are both counted.
  const close = () => {
    setOpen(null);
    setClosings((count) => count + 1);
  };
  // The layer for the piece covers the buttons. With box-none it takes no touches itself while its
  // children still do, so the buttons below can be pressed again once the piece is gone.
  return (
    <HostScreen>
      <View style={tw.style('flex-row flex-wrap gap-2 p-3')}>
        {names.map((name) => (
          <Button key={name} text={name} onClick={() => setOpen(name)} />
        ))}
        <Text style={tw.style('caption text-white p-2')}>Closed: {closings}</Text>
      </View>
      <View style={tw.style('absolute inset-0')} pointerEvents="box-none">
        {children(open, close)}
      </View>
    </HostScreen>
  );
}

/**
 * Amounts grow by 50 a row: row 1 shows 50 coins and row 30 shows 1500.
 */
function Rows({ count }: { count: number }) {
  return Array.from({ length: count }, (_, i) => (
    <View
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows never move
      key={i}
      style={tw.style('between-h py-3 border-b border-surface')}
    >
      <Text style={tw.style('body2')}>Row {i + 1}</Text>
      <Text style={tw.style('subHead text-disabled')}>{(i + 1) * 50} coins</Text>
    </View>
  ));
}

/**
 * The keys become the names of the buttons, and each value is spread over the sheet's default
 * props. An entry can therefore override them, as 'At once' does with animationEnabled. The
 * elements are created once at load, but their state belongs to the mounted sheet, so GrowingList
 * begins anew at each opening.
 */
const sheets: Record<string, BottomSheetProps> = {
  Short: { children: <Text style={tw.style('title p-4')}>Balance</Text> },
  Long: {
    style: 'h-[85%]',
    children: (
      <>
        <Text style={tw.style('title p-4')}>Transactions</Text>
        <ScrollView contentContainerStyle={tw.style('px-4')}>
          <Rows count={30} />
        </ScrollView>
      </>
    ),
  },
  'With a strip': {
    topComponent: (
      <Text style={tw.style('subHeadBold text-black text-center bg-yellow rounded-xl p-2 m-2')}>
        Flash sale is on
      </Text>
    ),
    customHeight: 60,
    children: <Text style={tw.style('title p-4')}>Offers</Text>,
  },
  'At once': {
    animationEnabled: false,
    children: <Text style={tw.style('title p-4')}>No slide</Text>,
  },
  Growing: { children: <GrowingList /> },
};

function GrowingList() {
  // Begins with a single row so that the height of the content changes under a sheet that is
  // already open, first by the timer and then by the button.
  const [count, setCount] = useState(1);
  useEffect(() => {
    // Sets nine rows outright instead of adding to the count: a press on the button before the 150
    // ms are over gives four rows, and the timer then makes it nine. Later presses lead to 12, 15
    // and so on.
    const loading = setTimeout(() => setCount(9), 150);
    // A sheet closed within the 150 ms takes the timer with it, so no update is sent to a list
    // that is gone.
    return () => clearTimeout(loading);
  }, []);
  return (
    <View style={tw.style('p-4')}>
      <Button text="Load more" onClick={() => setCount(count + 3)} />
      <Rows count={count} />
    </View>
  );
}

/**
 * The keys serve as button names and for the lookup in the Messages entry, which falls back to
 * 'Message' by name. Renaming that key means changing the fallback too.
 */
const messages = {
  Message: { data: { heading: 'Tax applicable', description: 'A tenth is deducted.' } },
  Question: {
    buttonStacked: true,
    // Does nothing by itself. If the counter of the Opener rises after a tap on the left button,
    // the modal has called closeModal on its own.
    leftCtaClick: () => {},
    data: {
      heading: 'Delete this account?',
      description: 'You are about to delete ',
      highlightedDescription: 'Savings Bank **** 4821',
      leftCtaText: 'Cancel',
      ctaText: 'Delete',
    },
  },
  'Long texts': {
    buttonStacked: true,
    leftCtaClick: () => {},
    data: {
      imageUrl: ImageUrls.YELLOW_SAD_FACE,
      heading: 'You cannot schedule another live event while two of them are waiting',
      description: `${LONG_TEXT} ${LONG_TEXT}`,
      leftCtaText: 'Show me the events that are waiting',
      ctaText: 'Understood, close this',
    },
  },
};

/** Nothing closes it before the payment is over, neither a tap nor a turned phone. */
function RunningPayment() {
  // While this is true the sheet gets false for handleEmptyArea, afterwards undefined. The two are
  // not the same: undefined counts as a prop that was not given, so the sheet returns to its
  // default behaviour.
  const [isRunning, setIsRunning] = useState(true);
  return (
    <HostScreen>
      <BottomSheet animationEnabled handleEmptyArea={isRunning ? false : undefined}>
        <View style={tw.style('p-4 gap-4')}>
          <Text style={tw.style('title')}>{isRunning ? 'Paying...' : 'Paid'}</Text>
          <Button text="End the payment" onClick={() => setIsRunning(false)} />
        </View>
      </BottomSheet>
    </HostScreen>
  );
}

/** A modal with a page in it, and an owner that takes it away only when told twice. */
function FilledWindow() {
  // The hook redraws the page when the window changes size, so the panel still fills the height
  // after the phone is turned. A height read once would keep the old value.
  const { height } = useWindowDimensions();
  // The first request moves this from 0 to 1 and the modal stays, and the second moves it to 2 and
  // visible turns false. Nothing sets it back, so the modal returns only when the page is mounted
  // again.
  const [closings, setClosings] = useState(0);
  return (
    <HostScreen>
      <ModalWrapper visible={closings < 2} closeModal={() => setClosings(closings + 1)}>
        <ModalPanel style={{ height }}>
          <Header title="Winners" />
          <View style={tw.style('px-4')}>
            <Rows count={8} />
          </View>
        </ModalPanel>
      </ModalWrapper>
    </HostScreen>
  );
}

/**
 * The first slide alone has a title, and the second carries the long text, so the window has to
 * cope with slides of different height.
 */
const slides = [
  { title: 'Find a family', text: 'Its members cheer for each other.', url: ImageUrls.CROWN },
  { text: LONG_TEXT, url: ImageUrls.USER_GROUP },
  { text: 'Leave whenever you like.', url: ImageUrls.CHEERS_LG },
];

function Onboardings() {
  // Kept outside the Opener's callback, so steps add up over several openings and are not reset by
  // closing.
  const [steps, setSteps] = useState(0);
  return (
    <Opener names={['Over the screen', 'In its own window', 'One slide']}>
      {(open, close) => (
        <>
          <Text style={tw.style('caption text-white p-16')}>Steps: {steps}</Text>
          <Onboarding
            isVisible={open !== null}
            useView={open === 'Over the screen'}
            heading="Welcome to families"
            data={open === 'One slide' ? slides.slice(0, 1) : slides}
            prevButtonText="Back"
            nextButtonText="Continue"
            startButtonText="Start now"
            onNextSlide={() => setSteps((count) => count + 1)}
            onClose={close}
          />
        </>
      )}
    </Opener>
  );
}

/**
 * Resolves after a second and a half, long enough to see how a dialog behaves while the action of
 * a button is pending.
 */
const wait = () => new Promise((resolve) => setTimeout(resolve, 1500));

/**
 * setVisible receives close, which takes no argument, so whatever value the dialog passes, the
 * call closes it. The long title is the first 72 characters of LONG_TEXT and breaks off inside the
 * second sentence, after "came with". The Fail button waits and then rejects without calling
 * close, which shows what the dialog does with an action that fails.
 */
function Dialogs() {
  return (
    <Opener names={['Question', 'Picture', 'Long texts', 'Own window']}>
      {(open, close) => (
        <CustomDialog
          visible={open !== null}
          setVisible={close}
          useView={open !== 'Own window'}
          title={open === 'Long texts' ? LONG_TEXT.slice(0, 72) : 'Leaving without rewards?'}
          imageUrl={open === 'Picture' ? ImageUrls.YELLOW_SAD_FACE : undefined}
          description={open === 'Long texts' ? LONG_TEXT : 'Rewards expire with the round.'}
          buttons={[
            {
              title: open === 'Long texts' ? 'Keep on playing this round' : 'Cancel',
              onPress: close,
            },
            { title: 'Fail', onPress: () => wait().then(() => Promise.reject(new Error('no'))) },
            {
              title: 'Quit',
              titleStyle: 'text-red',
              // The promise is returned, so the dialog can follow it, and close runs only after
              // the wait. Cancel, by contrast, calls close at once.
              onPress: () => wait().then(close),
              postfixIcon: ImageUrls.CHEVRON_RIGHT,
              postfixIconColor: tw.color('red'),
            },
          ]}
        />
      )}
    </Opener>
  );
}

const OVER_LIVE = { liveStreamData: { liveStreamId: 'live-1' } };

/** Each shell over a live stream and by itself. */
function Shells() {
  // Writes the whole value of the atom and does not merge, so choosing 'By itself' leaves null and
  // no other host data.
  const setComponentData = useSetAtom(baseComponentDataAtom);
  const history = useHistory();
  const [shell, setShell] = useState('Screen');
  // Loading and error reach the Screen shell alone; the other two draw the content whatever this
  // says. The onRefresh of that shell is what sets it back to content.
  const [state, setState] = useState<'content' | 'loading' | 'error'>('content');
  const [isOverLive, setIsOverLive] = useState(true);
  // An atom must not be written during a render, because other components may be reading it, so
  // the write waits for the effect. The shell's first draw thus comes before the value set here.
  useEffect(() => {
    setComponentData(isOverLive ? OVER_LIVE : null);
  }, [isOverLive, setComponentData]);

  // One element for all three shells, so differences on the screen come from the shell. The
  // controls lie inside it and scroll with the rows. Choosing another shell unmounts the present
  // one, and the new content starts at the top, while the state above is kept.
  const content = (
    <ScrollView contentContainerStyle={tw.style('p-4 gap-2')}>
      <Button text="Over a live stream" onClick={() => setIsOverLive(true)} />
      <Button text="By itself" onClick={() => setIsOverLive(false)} />
      <Button text="Full screen" onClick={() => history.push('/?fullscreen=true')} />
      <Button text="Loading" onClick={() => setState('loading')} />
      <Button text="Error" onClick={() => setState('error')} />
      {['Screen', 'Live stream', 'Levels'].map((name) => (
        <Button key={name} bgColour="banner" text={name} onClick={() => setShell(name)} />
      ))}
      <Rows count={20} />
    </ScrollView>
  );
  return (
    <HostScreen>
      {shell === 'Screen' && (
        <ScreenWrapper
          loading={state === 'loading'}
          error={state === 'error'}
          headerTxt="Families"
          onRefresh={() => setState('content')}
        >
          {content}
        </ScreenWrapper>
      )}
      {shell === 'Live stream' && <LivestreamRNWrapper>{content}</LivestreamRNWrapper>}
      {shell === 'Levels' && <LevelsWrapper>{content}</LevelsWrapper>}
    </HostScreen>
  );
}

function FilledByTheSheet() {
  const setComponentData = useSetAtom(baseComponentDataAtom);
  // The arrow passes on whatever the setter returns, and React takes the return value of an effect
  // for its cleanup, so this short form relies on a setter that returns nothing.
  useEffect(() => setComponentData({ shouldRemoveExtraTapableArea: true }), [setComponentData]);
  return (
    <BottomSheet>
      <Text style={tw.style('title p-4')}>The host made room for the sheet alone</Text>
    </BottomSheet>
  );
}

/**
 * In the bottom sheet entry, key makes each name a new sheet: going straight from Short to Long
 * mounts a fresh one with its own state and opening. When open is null the sheet is removed
 * outright, so nothing of it remains mounted after a close.
 */
export default {
  'Bottom sheet': () => (
    <Opener names={Object.keys(sheets)}>
      {(open, close) =>
        open && (
          <BottomSheet key={open} animationEnabled handleEmptyArea={close} {...sheets[open]} />
        )
      }
    </Opener>
  ),
  'Sheet without a clear area': FilledByTheSheet,
  'Sheet of a running payment': RunningPayment,
  'Modal that fills the window': FilledWindow,
  // The modal stays mounted and is steered by visible. While nothing is open the name is null, and
  // the fallback to 'Message' gives the lookup a key that exists, so the modal has data even when
  // hidden.
  Messages: () => (
    <Opener names={Object.keys(messages)}>
      {(open, close) => (
        <GenericModal
          visible={open !== null}
          closeModal={close}
          {...messages[(open ?? 'Message') as keyof typeof messages]}
        />
      )}
    </Opener>
  ),
  Dialogs,
  Onboarding: Onboardings,
  Shells,
  // Both names play the same video and differ in repeatVideo. Closing unmounts the player, so the
  // next opening starts it anew.
  Video: () => (
    <Opener names={['Play', 'Play once']}>
      {(open, close) =>
        open && (
          <VideoModal
            data={{ videoUrl: 'https://videos.example/levels.mp4' }}
            closeVideo={close}
            repeatVideo={open === 'Play'}
          />
        )
      }
    </Opener>
  ),
  'Header over a scroll view': () => (
    <View style={tw.style('flex-1 bg-black')}>
      <AnimatedHeaderScrollView renderHeader={() => <Header title="Mission" />}>
        <RadialGradientBg gradientBgColor={['#FFAA00', '#8F40E9']} style={tw.style('h-80')} />
        <View style={tw.style('px-4')}>
          <Rows count={30} />
        </View>
      </AnimatedHeaderScrollView>
    </View>
  ),
  'Radial gradients': () => (
    <ScrollView style={tw.style('flex-1 bg-black')} contentContainerStyle={tw.style('p-4 gap-4')}>
      {[
        ['#0E3A2F', '#0D0D0D'],
        ['#FF0F46', '#FFAA00', '#28C88E'],
        ['#48A7FF', '#1C5EDF', '#8F40E9', '#03000C'],
      ].map((colors) => (
        <RadialGradientBg
          key={colors.join()}
          gradientBgColor={colors}
          style={tw.style('h-32 rounded-xl overflow-hidden p-4')}
        >
          <Text style={tw.style('subHeadBold text-white')}>{colors.join('  ')}</Text>
        </RadialGradientBg>
      ))}
      <Pressable>
        <RadialGradientBg style={tw.style('h-16 bg-surface p-4')}>
          <Text style={tw.style('subHead')}>Without colours</Text>
        </RadialGradientBg>
      </Pressable>
    </ScrollView>
  ),
};
