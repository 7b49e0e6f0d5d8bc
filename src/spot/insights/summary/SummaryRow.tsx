/*
 * The common shape of the summary's rows: title and text on the left, the caller's own content on
 * the right.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { tw } from '../../../ui/tw';

interface SummaryRowProps {
  title?: string;
  text?: string;
  /** At the right end. */
  children?: ReactNode;
}

/**
 * The texts take all the free width, which pushes the children to the right end.
 */
export function SummaryRow({ title, text, children }: SummaryRowProps) {
  return (
    <View style={tw.style('flex-row items-center gap-3 px-4 py-3 bg-surface')}>
      <View style={tw.style('flex-1')}>
        <Text style={tw.style('body2 text-white')}>{title}</Text>
        {!!text && <Text style={tw.style('subHead text-disabled')}>{text}</Text>}
      </View>
      {children}
    </View>
  );
}
