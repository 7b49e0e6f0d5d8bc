/*
 * Shows the family's banners in a horizontal list that scrolls by itself. The frame, each banner
 * and the layout calculation share the size in CAROUSEL, so they have to change together.
 */
import { Text, View } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { AutoScrollList } from '../../ui/lists/AutoScrollList';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import { CAROUSEL } from '../carousel';
import { useFamily } from '../useFamily';

/** The banners of a family. */
export function FamilyCarousel() {
  const banners = useFamily().familyPageData?.carouselMeta;
  // Covers both page data that is not there yet and an empty list.
  if (!banners?.length) return null;
  // Since all banners are equally wide, the list can work out positions without measuring: index 2
  // begins at twice the width. A gap between banners would make these offsets wrong. A failed
  // scroll is reported with its index and the number of banners.
  return (
    <View style={tw.style('self-center', CAROUSEL)}>
      <AutoScrollList
        horizontal
        data={banners}
        showDots={banners.length > 1}
        showDotsInside
        showsHorizontalScrollIndicator={false}
        keyExtractor={(_, place) => String(place)}
        getItemLayout={(_, index) => ({
          index,
          length: CAROUSEL.width,
          offset: index * CAROUSEL.width,
        })}
        onScrollToIndexFailed={(index) =>
          ErrorHandler.reportStringError(
            `onScrollToIndexFailed in FamilyCarousel at index:${index} and data length:${banners.length}`,
          )
        }
        renderItem={({ item: { imageUrl = '', text } }) => (
          <View style={tw.style('rounded-xl overflow-hidden', CAROUSEL)}>
            <StyledImage url={imageUrl} resizeMode="cover" style="absolute inset-0" />
            {!!text && (
              <Text numberOfLines={2} style={tw.style('body2Bold text-white p-4')}>
                {text}
              </Text>
            )}
          </View>
        )}
      />
    </View>
  );
}
