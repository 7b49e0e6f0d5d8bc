import { type ReactNode, use } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isAndroid } from '../app/constants';
import { NOWHERE, SafeAreaEdges, splitAtHomeBar } from './safeAreaEdges';
import { type StyleInput, tw } from './tw';

export interface SafeAreaViewWrapperProps {
  /**
   * For a screen that ends in a list, which runs to the phone's lower edge: see `aboveHomeBar`. What
   * stands there instead keeps clear of the bar in a wrapper of its own.
   */
  underHomeBar?: boolean;
  style?: StyleInput;
  children?: ReactNode;
}

/** The outermost view of a screen. Android's root view ends before the system bars by itself. */
export function SafeAreaViewWrapper({
  underHomeBar = false,
  style,
  children,
}: SafeAreaViewWrapperProps) {
  const reached = use(SafeAreaEdges);
  if (isAndroid) return children;
  const [edges, left] = underHomeBar ? splitAtHomeBar(reached) : [reached, NOWHERE];
  return (
    <SafeAreaView edges={edges} style={tw.style(style ?? 'flex-1 bg-black')}>
      <SafeAreaEdges value={left}>{children}</SafeAreaEdges>
    </SafeAreaView>
  );
}
