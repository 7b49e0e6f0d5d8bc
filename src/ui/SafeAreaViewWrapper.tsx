import { type ReactNode, use } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { isAndroid } from '../app/constants';
import { NOWHERE, SafeAreaEdges } from './safeAreaEdges';
import { type StyleInput, tw } from './tw';

interface SafeAreaViewWrapperProps {
  style?: StyleInput;
  children?: ReactNode;
}

/** The outermost view of a screen. Android's root view ends before the system bars by itself. */
export function SafeAreaViewWrapper({ style, children }: SafeAreaViewWrapperProps) {
  const edges = use(SafeAreaEdges);
  if (isAndroid) return children;
  return (
    <SafeAreaView edges={edges} style={tw.style(style ?? 'flex-1 bg-black')}>
      <SafeAreaEdges value={NOWHERE}>{children}</SafeAreaEdges>
    </SafeAreaView>
  );
}
