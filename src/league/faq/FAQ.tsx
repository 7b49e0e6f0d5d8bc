import { useLayoutEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { Header } from '../../ui/Header';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import { SideSwitch } from '../parts/SideSwitch';
import { Wrapper } from '../parts/Wrapper';
import type { Side } from '../sides';
import { useLeagueStore } from '../store';
import { FaqBlock } from './FaqBlock';

/** How the league works, for either side. */
export function FAQ() {
  const faq = useLeagueStore((state) => state.faq);
  const loadingFaqs = useLeagueStore((state) => state.loadingFaqs);
  const fetchFaqs = useLeagueStore((state) => state.fetchFaqs);
  const [side, setSide] = useState<Side>('hosts');

  // Before the page is drawn, or the last answer would flash up.
  useLayoutEffect(() => void fetchFaqs(), [fetchFaqs]);

  return (
    <Wrapper>
      <Header title="League FAQ" titleStyle="text-white" />
      <SideSwitch side={side} onSelect={setSide} style="my-2" />
      {loadingFaqs ? (
        <LoadingScreen />
      ) : (
        <ScrollView {...aboveHomeBar} contentContainerStyle={tw.style('px-4 pt-2 pb-6')}>
          {faq[side]?.map((block, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: headings may repeat, and nothing moves
            <FaqBlock key={place} {...block} />
          ))}
        </ScrollView>
      )}
    </Wrapper>
  );
}
