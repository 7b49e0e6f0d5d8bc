import type { ReactNode } from 'react';
import { type ColorValue, Text, View } from 'react-native';
import { useBackHandler } from '../app/router/useBackHandler';
import { Icon } from './Icon';
import { ImageUrls } from './ImageUrls';
import { type StyleInput, tw } from './tw';

export interface HeaderProps {
  title?: string | null;
  titleStyle?: StyleInput;
  headerStyle?: StyleInput;
  iconUrl?: string | null;
  /** Tints the second icon too. */
  backIconColor?: ColorValue;
  /** What a press on the back icon does. The hardware back button doesn't follow it. */
  handleBackButton?: () => void;
  /** A second icon, before the title. */
  imageIconUrl?: string | null;
  /** Takes the hardware back button while the header is shown. */
  registerBackHandler?: boolean;
  testID?: string;
  /** Actions at the right end. */
  children?: ReactNode;
}

/** The top row of a screen. */
export function Header({
  title,
  titleStyle,
  headerStyle,
  iconUrl,
  backIconColor,
  handleBackButton,
  imageIconUrl,
  registerBackHandler = true,
  testID,
  children,
}: HeaderProps) {
  const { closeOrBack } = useBackHandler({ registerBackHandler });

  return (
    <View testID={testID} style={tw.style('between-h px-4 py-3', headerStyle)}>
      <View style={tw.style('center-h shrink')}>
        <Icon
          iconUrl={iconUrl ?? ImageUrls.ARROW_BACK}
          tintColor={backIconColor}
          onPress={handleBackButton ?? closeOrBack}
          hitSlop={{ top: 12, bottom: 12, left: 16, right: 12 }}
          accessibilityLabel="Back"
          testID="header-back-button"
        />
        {imageIconUrl ? (
          <Icon iconUrl={imageIconUrl} tintColor={backIconColor} leftMargin="3" />
        ) : null}
        <Text
          testID="header-title"
          numberOfLines={1}
          style={tw.style('body1 ml-3 shrink', titleStyle)}
        >
          {title}
        </Text>
      </View>
      {children ? <View style={tw.style('center-h ml-2')}>{children}</View> : null}
    </View>
  );
}
