/*
 * Gives gallery pages that render UI parts with fixed sample values, so that their looks can be
 * compared side by side. The default export maps a title to a page component, and pages built on
 * the shared scroll frame put each sample under a small caption. State stays local to a page:
 * taps, pictures and loading flags live in its own hooks and are gone once it unmounts. The theme
 * page works differently, because its cards take their styles from the provider around them, while
 * the other pages use the imported style helper directly.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, ScrollView, Text, TextInput, View } from 'react-native';
import { useVariant } from '../../src/app/experiments/useVariant';
import { Camera } from '../../src/app/host/Camera';
import { Upload } from '../../src/app/host/Upload';
import { useHistory, useLocation } from '../../src/app/router/Router';
import { Button } from '../../src/ui/Button';
import { FullScreenHungryEntryPoint } from '../../src/ui/FullScreenHungryEntryPoint';
import { debounce } from '../../src/ui/hooks/debounce';
import { useKeyboard } from '../../src/ui/hooks/useKeyboard';
import { ImageUrls } from '../../src/ui/ImageUrls';
import { LinearGradientBg } from '../../src/ui/LinearGradientBg';
import { RefreshButton } from '../../src/ui/RefreshButton';
import { StyledImage } from '../../src/ui/StyledImage';
import { SvgProgressBar, type SvgProgressBarProps } from '../../src/ui/SvgProgressBar';
import { ThemedIcon } from '../../src/ui/themed/ThemedIcon';
import { ThemedStyledImage } from '../../src/ui/themed/ThemedStyledImage';
import { ThemeContext, type ThemeName, ThemeProvider } from '../../src/ui/themed/ThemeProvider';
import { useSearchParams } from '../../src/ui/themed/useSearchParams';
import { useTailwind } from '../../src/ui/themed/useTailwind';
import { tw } from '../../src/ui/tw';

/**
 * The padding sits on the content container, so it scrolls along with the children. On the outer
 * style it would shrink the visible scroll area instead.
 */
function Page({ children }: { children: ReactNode }) {
  return (
    <ScrollView style={tw.style('flex-1 bg-background')} contentContainerStyle={tw.style('p-4')}>
      {children}
    </ScrollView>
  );
}

function Piece({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={tw.style('mb-6')}>
      <Text style={tw.style('caption text-disabled mb-2')}>{title}</Text>
      {children}
    </View>
  );
}

/**
 * The first bar is driven by taps, the others by fixed rows, and all are measured against a target
 * of 200.
 */
function ProgressBars() {
  // A tap adds 30 and wraps at 230, so 50 climbs to 200, then 230 becomes 0. The next lap goes
  // from 0 to 210, which lies beyond the target of 200, so overfull bars turn up as well.
  const [points, setPoints] = useState(50);
  const gradient = { startColor: { code: '#8F40E9' }, endColor: { code: '#FF0F46' } };
  // The title doubles as the React key and must stay unique. Against the target of 200, 50 is a
  // quarter, 174 is 87% and 186 is 93%, while 260 overshoots to show a bar past its end.
  const bars: [string, SvgProgressBarProps][] = [
    ['A quarter', { currentPoints: 50 }],
    ['Near the end', { currentPoints: 174, taskBarGradient: undefined }],
    ['The same in colour', { currentPoints: 186 }],
    ['Levels', { currentPoints: 120, currentLevelId: 'Lv 4', nextLevelId: 'Lv 5' }],
    ['Task of a creator', { currentPoints: 150, isCreatorLevel: true }],
    ['Completed', { currentPoints: 200, isCreatorLevel: true }],
    ['Completed challenge', { currentPoints: 260, isChallenges: true }],
    ['Not begun', { currentPoints: 0 }],
  ];
  // The row's props are spread after the shared gradient, so a row can override it. "Near the end"
  // carries an explicit undefined, which replaces the gradient, whereas a row that lacks the key
  // keeps it.
  return (
    <Page>
      <Piece title="Tap to earn points">
        <Pressable onPress={() => setPoints((points + 30) % 230)}>
          <SvgProgressBar targetPoints={200} currentPoints={points} absoluteWidth={288} />
        </Pressable>
      </Piece>
      {bars.map(([title, props]) => (
        <Piece key={title} title={title}>
          <SvgProgressBar targetPoints={200} taskBarGradient={gradient} {...props} />
        </Piece>
      ))}
    </Page>
  );
}

/**
 * Each entry serves as style class, visible text and React key at once, so it must be a class that
 * the style helper knows and may not occur twice.
 */
const textClasses = [
  'heading',
  'title',
  'titleBold',
  'body1',
  'body2Bold',
  'body2',
  'subHeadBold',
  'subHeadSemiBold',
  'subHead',
  'caption',
  'captionLight',
];

/**
 * Has to be rendered inside a ThemeProvider, since both the styles and the switch in the corner
 * depend on the context. The switch shows the current theme name and sets the opposite one on a
 * press.
 */
function ThemedCard() {
  // Shadows the imported helper of the same name on purpose: every style below must come from the
  // hook to follow the theme. Without this line the code would still compile, but with the fixed
  // styles.
  const tw = useTailwind();
  return (
    <View style={tw.style('bg-background p-4')}>
      <View style={tw.style('between-h mb-4')}>
        <Text style={tw.style('title')}>Verify your identity</Text>
        <ThemeContext.Consumer>
          {([theme, setTheme]) => (
            <Text
              style={tw.style('subHeadBold text-secondary')}
              onPress={() => setTheme(theme === 'light' ? 'dark' : 'light')}
            >
              {theme}
            </Text>
          )}
        </ThemeContext.Consumer>
      </View>
      <View style={tw.style('bg-surface rounded-md p-3 flex-row items-center mb-4')}>
        <ThemedIcon
          iconUrl={ImageUrls.CALENDAR}
          iconSize="8"
          rightMargin="3"
          tintColor={tw.color('iconTintColor')}
        />
        <Text style={tw.style('body2 flex-1')}>Date of birth</Text>
        <ThemedStyledImage
          url={ImageUrls.CHECK_COLORED}
          placeHolderUrl={ImageUrls.RADIO}
          tintColor={tw.color('iconTintColor')}
          style="w-6 h-6"
        />
      </View>
      {textClasses.map((name) => (
        <Text key={name} style={tw.style(name)}>
          {name}
        </Text>
      ))}
    </View>
  );
}

/**
 * Each card gets a provider of its own, so switching one leaves the other as it is, and both can
 * even show the same theme. The surrounding scroll view is outside the providers and uses the
 * imported helper.
 */
function Themes() {
  return (
    <ScrollView style={tw.style('flex-1 bg-background')}>
      {(['light', 'dark'] satisfies ThemeName[]).map((theme) => (
        <ThemeProvider key={theme} theme={theme}>
          <ThemedCard />
        </ThemeProvider>
      ))}
    </ScrollView>
  );
}

/**
 * Shows that the corners can be rounded in two ways: by a clipping style, as in the first sample,
 * or by the borderRadius prop, as in the second. The last sample uses black at both ends, so only
 * the opacity changes, from 0 to 0.9, and the picture beneath darkens gradually.
 */
function Gradients() {
  const box = tw.style('h-20 rounded-lg overflow-hidden center-v');
  const label = tw.style('body2Bold text-white');
  return (
    <Page>
      <Piece title="From top to bottom">
        <LinearGradientBg gradientBgColor={['#8F40E9', '#0F80E8']} style={box}>
          <Text style={label}>League</Text>
        </LinearGradientBg>
      </Piece>
      <Piece title="From left to right, three colours">
        <LinearGradientBg
          gradientBgColor={['#FF0F46', '#FF8700', '#FFCD0A']}
          horizontal
          borderRadius={40}
          style={tw.style('h-20 center-v')}
        >
          <Text style={label}>Challenge completed</Text>
        </LinearGradientBg>
      </Piece>
      <Piece title="Fading out over a picture">
        <View>
          <StyledImage url={ImageUrls.CHEERS_BALANCE_BANNER} style={tw.style('h-20 w-full')} />
          <LinearGradientBg
            gradientBgColor={['#000000', '#000000']}
            gradientOpacity={[0, 0.9]}
            style={tw.style('absolute inset-0')}
          />
        </View>
      </Piece>
    </Page>
  );
}

/** What comes of it is chosen in the panel. */
function CameraPage() {
  const [picture, setPicture] = useState('');
  const [news, setNews] = useState('Nothing taken yet');

  // Takes a function and not a promise, so that the opener is called inside the try and even an
  // error thrown before it returns a promise ends up in the news line.
  async function take(open: () => Promise<string | undefined>) {
    try {
      // An undefined result becomes an empty string, which below means that no picture was chosen.
      const path = (await open()) ?? '';
      // Set before the upload starts, so the preview appears at once and stays even if the upload
      // then fails.
      setPicture(path);
      // The upload is awaited within the text, so the news changes only when it has finished. An
      // empty path skips the upload altogether.
      setNews(path ? `${path}\n${await Upload.uploadImage(path, 'gallery')}` : 'No picture');
    } catch (error) {
      setNews((error as Error).message);
    }
  }

  return (
    <Page>
      <View style={tw.style('gap-2 mb-6')}>
        <Button
          text="Camera"
          onClick={() => take(() => Camera.openCamera('gallery', false, true))}
        />
        <Button
          text="Camera with crop"
          onClick={() => take(() => Camera.openCameraWithCrop({ referrer: 'gallery' }))}
        />
        <Button text="Files" onClick={() => take(() => Camera.openFileChooser())} />
      </View>
      <ThemedStyledImage
        url={picture}
        resizeMode="contain"
        style={tw.style('h-40 rounded-lg bg-surface mb-3')}
      />
      <Text style={tw.style('captionLight')}>{news}</Text>
    </Page>
  );
}

function Helpers() {
  const keyboard = useKeyboard();
  const history = useHistory();
  const { search } = useLocation();
  // The raw query and these parameters are printed under each other, so that pushing "/?b=2" lets
  // both be compared.
  const params = useSearchParams();
  const variant = useVariant({ expName: 'zubi_recharge_buy_cta_exp' });
  // Shared by both refresh buttons: pressing either one makes both load, until "Loaded" clears the
  // flag.
  const [loading, setLoading] = useState(false);
  const [taps, setTaps] = useState(0);
  // The lazy initialiser creates the debounced function once and keeps it across renders. Made
  // anew on each render, it would lose its one-second window as soon as a tap updated the count.
  // As the callback outlives the render that made it, it has to count with an updater and not read
  // taps directly.
  const [countTap] = useState(() =>
    debounce(() => setTaps((count) => count + 1), 1000, { leading: true }),
  );
  return (
    <Page>
      <Piece title="Refresh: turns until the list has loaded">
        <View style={tw.style('flex-row items-center gap-6')}>
          <RefreshButton iconSize="4" loading={loading} resetLeaderBoard={() => setLoading(true)} />
          <RefreshButton loading={loading} resetLeaderBoard={() => setLoading(true)} />
          <Button text="Loaded" disabled={!loading} onClick={() => setLoading(false)} />
        </View>
      </Piece>
      <Piece title="Several quick taps open a profile once">
        <Button text={`Opened ${taps} times`} onClick={countTap} />
      </Piece>
      <Piece title={`Keyboard: ${keyboard} points high`}>
        <TextInput
          placeholder="Write a comment"
          placeholderTextColor={tw.color('disabled')}
          style={tw.style('body2 bg-surface rounded-md p-3')}
        />
      </Piece>
      <Piece title="Way to the betting game">
        <FullScreenHungryEntryPoint path="/" referrer="wallet_main" />
        <Text style={tw.style('captionLight mt-2')}>{search || 'No query yet'}</Text>
        <Text style={tw.style('captionLight')}>{JSON.stringify(params)}</Text>
        <Text style={tw.style('caption text-secondary')} onPress={() => history.push('/?b=2')}>
          Another place
        </Text>
      </Piece>
      <Piece title="Variant of the buy button">
        <Text style={tw.style('body2')}>{variant}</Text>
      </Piece>
    </Page>
  );
}

/**
 * The keys are the titles. Gradients uses the shorthand, so renaming that function would change
 * its title too.
 */
export default {
  'Light and dark': Themes,
  Gradients,
  'Progress bars': ProgressBars,
  'Camera and upload': CameraPage,
  'Small helpers': Helpers,
};
