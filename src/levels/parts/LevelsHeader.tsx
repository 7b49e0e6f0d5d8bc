/*
 * Draws the header that the levels pages share: a dark backdrop, the title with a way back, and
 * icons for the user's items and the FAQ. Both icons open their path with the present referrer
 * added.
 */
import { View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { addReferrer, useReferrer } from '../../app/router/referrer';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { Header } from '../../ui/Header';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { AnimatedActiveItemsIcon } from './AnimatedActiveItemsIcon';
import { LevelsHeadingSVG } from './LevelsHeadingSVG';

interface LevelsHeaderProps {
  title: string;
  /**
   * Goes to the outermost view; the two icons have test IDs of their own.
   */
  testID: string;
  /** Where the user's items are shown. */
  items: { path: string; onOpen?: () => void; testID?: string };
  faq: { path: string; testID: string };
}

/** Of a level's page, for viewers and for creators. */
export function LevelsHeader({ title, testID, items, faq }: LevelsHeaderProps) {
  const { referrer } = useReferrer();
  const openScreen = useOpenScreen();
  // Whatever opens from here takes the same shape, a sheet or the whole screen.
  const open = (path: string) => openScreen(path + addReferrer(referrer));
  // Guarded against a second press while the first is being handled. onOpen runs before the path
  // is opened, so the page can still do its part first.
  const openItems = useOneAtATime(() => {
    items.onOpen?.();
    open(items.path);
  });

  return (
    <View testID={testID}>
      <LevelsHeadingSVG style="absolute inset-0" />
      <Header title={title} titleStyle="text-white" backIconColor="white">
        <AnimatedActiveItemsIcon openActiveRewards={openItems} testID={items.testID} />
        <Icon
          iconUrl={ImageUrls.FAQ_ICON}
          onPress={() => open(faq.path)}
          accessibilityLabel="FAQ"
          hitSlop={8}
          testID={faq.testID}
        />
      </Header>
    </View>
  );
}
