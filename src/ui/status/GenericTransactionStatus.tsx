import type { ReactNode } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { ImageUrls } from '../ImageUrls';
import { SafeAreaViewWrapper } from '../SafeAreaViewWrapper';
import { ThemedIcon } from '../themed/ThemedIcon';
import { useTailwind } from '../themed/useTailwind';
import type { StyleInput, Tw } from '../tw';
import { AnimatedTransactionStatus } from './AnimatedTransactionStatus';
import { Status } from './Status';

interface GenericTransactionStatusProps {
  status: `${Status}`;
  title?: string;
  /** A colour with "#", or the name of one of the theme's. Empty: the theme's own for texts. */
  titleColor?: string;
  subtitle?: string;
  subtitleColor?: string;
  animatedBubbleStyle?: StyleInput;
  /** In steps of 4 points. */
  size?: string;
  /** There is a close icon only with this. */
  onClose?: () => void;
  // Not shown while the outcome is open.
  TopCTA?: ReactNode;
  BottomCTA?: ReactNode;
  children?: ReactNode;
  containerStyle?: StyleInput;
}

/** Tells how something went that the user had our server do. It fills the space that it is given. */
export function GenericTransactionStatus({
  status,
  title,
  titleColor = 'white',
  subtitle,
  subtitleColor,
  animatedBubbleStyle,
  size,
  onClose,
  TopCTA,
  BottomCTA,
  children,
  containerStyle,
}: GenericTransactionStatusProps) {
  const tw = useTailwind();
  const isPending = status === Status.PENDING;
  return (
    <SafeAreaViewWrapper style={{ flex: 1, backgroundColor: tw.color('background') }}>
      <View style={tw.style('flex-1 items-center px-4 pb-4 bg-background', containerStyle)}>
        {onClose && (
          <ThemedIcon
            iconUrl={ImageUrls.CLOSE}
            iconSize="3.5"
            onPress={onClose}
            accessibilityLabel={translate('close')}
            hitSlop={{ top: 16, right: 16, bottom: 16, left: 16 }}
            wrapperStyle={tw.style('self-start mt-4')}
          />
        )}
        {/* In a low panel, or in large letters, the rest may be too long. The way on stays in sight. */}
        <ScrollView
          alwaysBounceVertical={false}
          style={tw.style('self-stretch')}
          contentContainerStyle={tw.style('items-center')}
        >
          <AnimatedTransactionStatus
            status={status}
            size={size}
            containerStyle={animatedBubbleStyle}
          />
          <Text style={tw.style('title text-center mt-2', colour(tw, titleColor))}>{title}</Text>
          <Text style={tw.style('body2 text-center mt-2 mb-4', colour(tw, subtitleColor))}>
            {subtitle}
          </Text>
          {children}
          {!isPending && TopCTA}
        </ScrollView>
        {!isPending && BottomCTA}
      </View>
    </SafeAreaViewWrapper>
  );
}

function colour(tw: Tw, value?: string) {
  if (!value) return null;
  return { color: value.startsWith('#') ? value : tw.color(value) };
}
