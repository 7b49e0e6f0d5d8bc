import type { ReactNode } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isAndroid } from '../app/constants';
import { type StyleInput, tw } from './tw';

interface SafeAreaViewWrapperProps {
  style?: StyleInput;
  children?: ReactNode;
}

/** The outermost view of a screen. Android's root view ends before the system bars by itself. */
export function SafeAreaViewWrapper({ style, children }: SafeAreaViewWrapperProps) {
  if (isAndroid) return children;
  return <SafeAreaView style={tw.style(style ?? 'flex-1 bg-black')}>{children}</SafeAreaView>;
}
