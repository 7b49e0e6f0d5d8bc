/*
 * Shows the basic parts of the interface as gallery pages: buttons, icons and pictures in several
 * settings, then the loading, error and empty screens. The default export maps the name of each
 * page to a component that needs no props. The pages hold no state of their own, and their
 * handlers do nothing.
 */
import { ScrollView, Text, View } from 'react-native';
import { Button } from '../../src/ui/Button';
import { CustomEmptyScreen } from '../../src/ui/CustomEmptyScreen';
import { ErrorScreen } from '../../src/ui/ErrorScreen';
import { Header } from '../../src/ui/Header';
import { Icon } from '../../src/ui/Icon';
import { ImageUrls } from '../../src/ui/ImageUrls';
import { LoadingScreen } from '../../src/ui/LoadingScreen';
import { SafeAreaViewWrapper } from '../../src/ui/SafeAreaViewWrapper';
import { StyledImage } from '../../src/ui/StyledImage';
import { tw } from '../../src/ui/tw';

/**
 * The buttons go from a bare one to one over a picture, with a label long enough to show how text
 * and two icons share the width. The grid below draws each entry of ImageUrls, so a picture added
 * there appears without a change here, named by its key.
 */
function Buttons() {
  return (
    <SafeAreaViewWrapper>
      <Header title="Buttons and pictures" imageIconUrl={ImageUrls.CHEERS}>
        <Icon iconUrl={ImageUrls.FAQ_ICON} accessibilityLabel="Help" />
      </Header>
      <ScrollView style={tw.style('flex-1 bg-black')} contentContainerStyle={tw.style('p-4 gap-4')}>
        <Button text="Plain" />
        <Button text="Not now" disabled />
        <Button
          text="Send"
          bgColour="banner"
          textColor="white"
          containerStyle="p-3"
          iconProps={{ iconUrl: ImageUrls.GIFT, iconSize: '5', rightMargin: '2' }}
          suffixIconProps={{ iconUrl: ImageUrls.CHEVRON_RIGHT, iconSize: '4', leftMargin: '1' }}
        />
        <Button
          text="Tell the five friends who watched your last show that the next one has begun"
          iconProps={{ iconUrl: ImageUrls.GIFT, iconSize: '5', rightMargin: '2' }}
          suffixIconProps={{ iconUrl: ImageUrls.GIFT, iconSize: '5', leftMargin: '2' }}
        />
        <Button
          text="Start game"
          textColor="white"
          bgImageProps={{ url: ImageUrls.GREEDY_FAQ_BUTTON, style: 'absolute inset-0' }}
        />
        <StyledImage url={ImageUrls.ZUBI_PREMIUM_BANNER} style="h-24 rounded-lg" />
        <View style={tw.style('flex-row flex-wrap gap-3')}>
          {Object.entries(ImageUrls).map(([key, url]) => (
            <StyledImage key={key} url={url} style="w-10 h-10" accessibilityLabel={key} />
          ))}
        </View>
        <Text style={tw.style('caption text-disabled')}>Tinted</Text>
        <Icon iconUrl={ImageUrls.BELL} tintColor="#FFAA00" />
      </ScrollView>
    </SafeAreaViewWrapper>
  );
}

export default {
  'Buttons and pictures': Buttons,
  // This screen gets its safe area here, while the error and empty screens are drawn without a
  // wrapper.
  Loading: () => (
    <SafeAreaViewWrapper>
      <LoadingScreen showHeader headerTxt="Wallet" />
    </SafeAreaViewWrapper>
  ),
  // The handler is there but changes nothing, so the page stays as it is after a refresh.
  Error: () => <ErrorScreen showHeader headerTxt="Wallet" onRefresh={() => {}} />,
  Empty: () => <CustomEmptyScreen onRefresh={() => {}} />,
};
