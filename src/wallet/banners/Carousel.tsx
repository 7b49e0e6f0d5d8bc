import { useState } from 'react';
import { View } from 'react-native';
import { screenWidth } from '../../app/device';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Button, type ButtonProps } from '../../ui/Button';
import { AutoScrollList } from '../../ui/lists/AutoScrollList';
import { PageDots } from '../../ui/lists/PageDots';
import { type StyleInput, tw } from '../../ui/tw';
import type { WalletBanner } from '../types';
import { Slide } from './Slide';
import { useBannerAction } from './useBannerAction';

interface CarouselProps {
  data: { images?: WalletBanner[] };
  /** False: it stays on the last slide. */
  infiniteLoop?: boolean;
  /** Of a slide, in points. */
  width?: number;
  /** There is a button under the slides only with these. They win over the texts below. */
  buttonProps?: ButtonProps;
  nonLastButtonText?: string;
  lastSlideButtonText?: string;
  buttonLastSlideAction?: () => void;
  viewStyle?: StyleInput;
  imageStyle?: StyleInput;
  slideViewWrapperStyle?: StyleInput;
  dotsStyle?: StyleInput;
}

/** The height of the row of dots. */
const OVER_SLIDES = '-mt-[22px]';

/** Banners that take turns, each for five seconds. */
export function Carousel({
  data: { images },
  infiniteLoop,
  width = screenWidth - 32,
  buttonProps,
  nonLastButtonText = '',
  lastSlideButtonText = '',
  buttonLastSlideAction,
  viewStyle,
  imageStyle,
  slideViewWrapperStyle,
  dotsStyle,
}: CarouselProps) {
  const { onBannerPressed } = useBannerAction({ referrer: 'carousel', welcomePackOver: 'wallet' });
  // A finger that begins to drag a slide no longer presses it.
  const [isPressed, setIsPressed] = useState(false);
  const [isDragged, setIsDragged] = useState(false);
  const endDrag = () => setIsDragged(false);

  if (!images?.length) return null;
  return (
    <View style={tw.style('self-center', { width }, viewStyle)}>
      <AutoScrollList
        horizontal
        data={images}
        infiniteLoop={infiniteLoop}
        // A held slide stays, and then has its whole time again.
        isAutoPlayCustomEnabled={!isPressed && !isDragged}
        isAutoPlayEnabled={false}
        onScrollBeginDrag={() => setIsDragged(true)}
        onScrollEndDrag={endDrag}
        onMomentumScrollEnd={endDrag}
        keyExtractor={(_, place) => String(place)}
        getItemLayout={(_, index) => ({ index, length: width, offset: index * width })}
        showsHorizontalScrollIndicator={false}
        onScrollToIndexFailed={() =>
          ErrorHandler.reportStringError('onScrollToIndexFailed in Carousel ')
        }
        renderItem={({ item }) => (
          <Slide
            {...item}
            width={width}
            style={slideViewWrapperStyle}
            imageStyle={imageStyle}
            onHold={setIsPressed}
            onPress={() => onBannerPressed(item.actionType, item.action)}
          />
        )}
        renderFooter={({ current, showNext }) => {
          const isLast = current === images.length - 1;
          return (
            <>
              <PageDots
                count={images.length}
                current={current}
                isInside={false}
                otherDots="bg-white opacity-50"
                style={[OVER_SLIDES, dotsStyle]}
              />
              {buttonProps && (
                <Button
                  text={isLast ? lastSlideButtonText : nonLastButtonText}
                  onClick={isLast ? buttonLastSlideAction : showNext}
                  {...buttonProps}
                />
              )}
            </>
          );
        }}
      />
    </View>
  );
}
