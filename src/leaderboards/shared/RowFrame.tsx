import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { type StyleInput, tw } from '../../ui/tw';
import { BOARDS, type Board, placeOn } from './boards';

interface RowFrameProps {
  board: Board;
  /** A number from 1, or a word in its stead. */
  position: number | string;
  isCurrentUser?: boolean;
  containerStyle?: StyleInput;
  placeStyle?: StyleInput;
  /** All that stands right of the place. */
  children: ReactNode;
}

/** The row of one ranked user: their place, and whatever the board tells of them. */
export function RowFrame({
  board,
  position,
  isCurrentUser = false,
  containerStyle,
  placeStyle,
  children,
}: RowFrameProps) {
  const { row, ownRow, place } = BOARDS[board];
  const { medal, text } = placeOn(board, position);
  return (
    <View
      style={tw.style(
        `flex-row items-center pr-4 border-l-4 border-transparent bg-black ${row}`,
        isCurrentUser && ownRow,
        containerStyle,
      )}
    >
      <View style={tw.style(`mx-4 items-center justify-center ${place}`)}>
        {medal ? (
          <StyledImage url={medal} accessibilityLabel={text} style="w-[30px] h-[30px]" />
        ) : (
          <Text numberOfLines={1} style={tw.style('subHeadBold', placeStyle)}>
            {text}
          </Text>
        )}
      </View>
      {children}
    </View>
  );
}
