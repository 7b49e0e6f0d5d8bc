/*
 * Shows the loading picture in the middle of a coloured area, with a header above it if asked for.
 * The tap shield hook runs with or without that header.
 */
import { View } from 'react-native';
import { Header } from './Header';
import { ImageUrls } from './ImageUrls';
import { useTapShield } from './modals/ModalTapShield';
import { StyledImage } from './StyledImage';
import type { Color } from './theme';
import { type StyleInput, tw } from './tw';

export interface LoadingScreenProps {
  bgColor?: Color;
  /** In points. */
  iconSize?: number;
  /**
   * For the area around the picture; the header has styles of its own.
   */
  extraStyle?: StyleInput;
  /**
   * The header also takes the hardware back button, so a user can leave while the data loads.
   */
  showHeader?: boolean;
  headerTxt?: string;
  headerStyle?: StyleInput;
  headerTxtStyle?: StyleInput;
}

export function LoadingScreen({
  bgColor = 'background',
  iconSize = 25,
  extraStyle,
  showHeader = false,
  headerTxt,
  headerStyle,
  headerTxtStyle,
}: LoadingScreenProps) {
  useTapShield();
  return (
    <>
      {showHeader && (
        <Header title={headerTxt} headerStyle={headerStyle} titleStyle={headerTxtStyle} />
      )}
      <View style={tw.style(`flex-1 center-v bg-${bgColor}`, extraStyle)}>
        <StyledImage url={ImageUrls.LOADING} style={{ width: iconSize, height: iconSize }} />
      </View>
    </>
  );
}
