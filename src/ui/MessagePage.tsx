/*
 * Lays out a full-page message: a picture with two texts, and a button where there is something to
 * retry. Screens for empty or failed data choose the picture and stock texts and leave the layout
 * to this page.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { translate } from '../app/texts';
import { Button } from './Button';
import { SafeAreaViewWrapper } from './SafeAreaViewWrapper';
import { StyledImage } from './StyledImage';
import type { Color } from './theme';
import { type StyleInput, tw } from './tw';

/**
 * What a caller of those screens may set. The picture is kept out of it, in the props of the page
 * itself.
 */
export interface MessageProps {
  /**
   * Printed as it comes: the page has no stock title or subtitle, so its wrappers must fill them
   * in.
   */
  title?: string | null;
  subtitle?: string | null;
  /**
   * Falls back to the translated "refresh" label; it has no effect without `onRefresh`.
   */
  btnText?: string | null;
  bgColor?: Color;
  /** Without it there is no button. */
  onRefresh?: (() => void) | null;
}

interface MessagePageProps extends MessageProps {
  imageUrl: string;
  imageStyle: string;
  subTitleStyle?: StyleInput;
  /** Stands above the message. */
  children?: ReactNode;
}

/** A picture with a message in place of a screen's content. */
export function MessagePage({
  imageUrl,
  imageStyle,
  title,
  subtitle,
  subTitleStyle,
  btnText,
  bgColor = 'background',
  onRefresh,
  children,
}: MessagePageProps) {
  return (
    <SafeAreaViewWrapper style={`flex-1 bg-${bgColor}`}>
      {children}
      <View style={tw.style(`flex-1 items-center justify-around bg-${bgColor}`)}>
        {/* In a low place the picture gives way, not the button. */}
        <View style={tw.style('center-v px-6 shrink')}>
          <StyledImage url={imageUrl} resizeMode="contain" style={['shrink', imageStyle]} />
          <Text style={tw.style('title text-center')}>{title}</Text>
          <Text style={tw.style('subHead text-disabled text-center', subTitleStyle)}>
            {subtitle}
          </Text>
        </View>
        {onRefresh && (
          <Button
            text={btnText ?? translate('refresh')}
            onClick={onRefresh}
            bgColour="surface"
            textColor="white"
            containerStyle="min-w-[200px]"
          />
        )}
      </View>
    </SafeAreaViewWrapper>
  );
}
