/*
 * Pages through slides in a horizontal list, with a heading and a cross above and two buttons
 * below. The buttons only ask the list to scroll. Once a slide has come into view the list reports
 * it, and that report sets `current`, from which the dots, the labels and the disabled state
 * follow; a swipe takes the same path. The cross and the last slide's main button both close
 * through `leave`.
 */
import { useRef, useState } from 'react';
import { FlatList, Text, View, type ViewToken } from 'react-native';
import { useLatest } from '../app/hooks/useLatest';
import { useOneAtATime } from '../app/hooks/useOneAtATime';
import { useOrientation } from '../app/hooks/useOrientation';
import { usePress } from '../app/hooks/usePress';
import { Button } from './Button';
import { Icon } from './Icon';
import { ImageUrls } from './ImageUrls';
import { PageDots } from './lists/PageDots';
import { StyledImage } from './StyledImage';
import { tw } from './tw';

export interface Slide {
  title?: string;
  /** Of the picture. */
  url: string;
  text: string;
}

export interface SlidesProps {
  /**
   * Slides are told apart by their index, so two of them may be alike.
   */
  data: readonly Slide[];
  prevButtonText?: string;
  /** On every slide but the last. */
  nextButtonText?: string;
  /**
   * Takes the place of `nextButtonText` on the last slide, where the button closes instead of
   * scrolling.
   */
  startButtonText?: string;
  onClose: () => void;
  /** Runs each time that the user comes to a later slide. */
  onNextSlide?: () => void;
  heading?: string;
}

export function OnboardingSlides({
  data,
  prevButtonText = '',
  nextButtonText = '',
  startButtonText = '',
  onClose,
  onNextSlide,
  heading,
}: SlidesProps) {
  // The window's width is only a first guess. `onLayout` replaces it with the list's own, say 333,
  // and slide 1 then starts at 333.
  const { width: windowWidth, isLandscape } = useOrientation();
  // A sheet beside a live stream is narrower than the window.
  const [width, setWidth] = useState(windowWidth);
  const pager = useRef<FlatList<Slide>>(null);
  // Also the slide from which a list of a new width starts. It lives outside the list, so it
  // outlasts the change.
  const [current, setCurrent] = useState(0);
  const isLast = current === data.length - 1;

  // Nobody means to leave twice, or with the second of two quick taps on "next".
  const leave = useOneAtATime(() => onClose());
  // Shared by both buttons: a tap on "next" also holds back a quick second one, which may by then
  // mean "leave".
  const press = usePress();
  // The index stays within the slides, because the back button is disabled on the first and the
  // main button leaves on the last.
  const scrollTo = (index: number) => press(() => pager.current?.scrollToIndex({ index }));

  function arriveAt(index: number) {
    // Compared with the slide shown until now: 0 to 1 is told, while 1 to 0 or a repeated report
    // of 1 is not.
    if (index > current) onNextSlide?.();
    setCurrent(index);
  }
  // `followPager` is made once and would keep the first `arriveAt`, for which `current` is 0 for
  // ever: going back from 2 to 1 would then count as a step forward.
  const latest = useLatest({ arriveAt });
  // The list wants the same function as long as it stands.
  const [followPager] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    // Between two slides none may be far enough in view, and the list of items is empty.
    const index = viewableItems[0]?.index;
    // A check for null, not for truth, or the first slide with its index 0 would be missed.
    if (index != null) latest.current.arriveAt(index);
  });

  return (
    <>
      <View style={tw.style('between-h px-4 mb-2')}>
        <View style={tw.style('w-6')} />
        <Text style={tw.style('title text-white text-center shrink')}>{heading}</Text>
        <Icon
          iconUrl={ImageUrls.CLOSE}
          onPress={leave}
          hitSlop={12}
          accessibilityLabel="Close"
          testID="onboarding-close"
        />
      </View>
      {data.length > 0 && (
        <>
          <FlatList
            // A turned phone has slides of another width, and stays on the one that it shows.
            key={width}
            ref={pager}
            onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
            horizontal
            pagingEnabled
            data={data}
            keyExtractor={(_, index) => String(index)}
            initialScrollIndex={current}
            getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
            // All at once: the sheet is as high as the longest of them.
            initialNumToRender={data.length}
            showsHorizontalScrollIndicator={false}
            onViewableItemsChanged={followPager}
            viewabilityConfig={MOSTLY_IN_VIEW}
            renderItem={({ item: { title, url, text } }) => (
              <View style={tw.style('px-4', { width })}>
                {title ? (
                  <Text style={tw.style('title text-white text-center mb-3')}>{title}</Text>
                ) : null}
                <StyledImage
                  url={url}
                  resizeMode="contain"
                  style={['w-full rounded-xl', isLandscape ? 'h-28' : 'h-60']}
                />
                <Text style={tw.style('body2light text-center mt-3')}>{text}</Text>
              </View>
            )}
          />
          <PageDots count={data.length} current={current} isInside={false} />
        </>
      )}
      <View style={tw.style('flex-row px-4 mt-2')}>
        <Button
          text={prevButtonText}
          testId="prev-btn"
          disabled={current === 0}
          bgColour="transparent"
          disabledBgColour="transparent"
          textColor="white"
          disabledTextColour="disabled"
          textSize="body2Bold"
          containerStyle={['h-11 px-6 mr-3 border', current ? 'border-white' : 'border-disabled']}
          onClick={() => scrollTo(current - 1)}
        />
        <Button
          text={isLast ? startButtonText : nextButtonText}
          testId="next-btn"
          bgColour="white"
          textColor="black"
          textSize="body2Bold"
          containerStyle="h-11 flex-1"
          onClick={() => (isLast ? press(leave) : scrollTo(current + 1))}
        />
      </View>
    </>
  );
}

/**
 * Each slide is as wide as the pager, so at 95 percent no two can count at once. It stands outside
 * the component because a `FlatList` does not accept a changed config while it is mounted.
 */
const MOSTLY_IN_VIEW = { itemVisiblePercentThreshold: 95 };
