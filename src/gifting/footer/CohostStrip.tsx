import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { tw } from '../../ui/tw';
import { PICTURE } from './Cohost';

const GAP = 12;

interface CohostStripProps {
  /** The place of whoever gets the gift; -1 when nobody here does. */
  chosen: number;
  children: ReactNode;
}

/** Leaves room for a long price, and keeps whoever would get it in view. */
export function CohostStrip({ chosen, children }: CohostStripProps) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);

  useEffect(() => {
    if (!width) return;
    const centred = chosen * (PICTURE + GAP) + (PICTURE - width) / 2;
    strip.current?.scrollTo({ x: Math.max(centred, 0), animated: true });
  }, [chosen, width]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={tw.style('grow-0 shrink w-39 mr-auto')}
      contentContainerStyle={{ gap: GAP }}
    >
      {children}
    </ScrollView>
  );
}
