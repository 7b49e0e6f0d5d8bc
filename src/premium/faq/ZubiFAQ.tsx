/*
 * One screen for two kinds of page: where the user came from and the plan in the location's state
 * go through faqPage, which gives the title, the document's key and whether these are benefits.
 * The document is then loaded by that key and shown as an optional banner above a list of
 * questions. Benefits also send an event on opening.
 */
import { ScrollView } from 'react-native';
import { useLocation } from '../../app/router/Router';
import { useReferrer } from '../../app/router/referrer';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { Header } from '../../ui/Header';
import { useEventOnMount } from '../../ui/hooks/useEventOnMount';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { StyledImage } from '../../ui/StyledImage';
import { BlackPage } from '../../ui/shells/BlackPage';
import { tw } from '../../ui/tw';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../events';
import { type FaqEntry, FaqRowItem } from './FaqRowItem';
import { faqPage } from './faqPage';

interface FaqDocument {
  bannerUrl?: string;
  faqInfo?: FaqEntry[];
}

/** The benefits of a plan, or the questions about it. */
export function ZubiFAQ() {
  const { referrer } = useReferrer();
  // The state can be missing. Then planType is undefined, which faqPage treats as Zubi Plus.
  const { state } = useLocation<{ planType?: string } | undefined>();
  const planType = state?.planType;
  // For example, "zubi_premium" with BLUE gives the title "Zubi Blue Benefits", while
  // "zubi_premium_header" with BLUE gives "Zubi Blue FAQ".
  const { isBenefits, title, documentKey } = faqPage({ referrer, planType });
  const { data, error, reload } = useJsonStore<FaqDocument>(documentKey);

  // The callback looks at neither data nor error, so the event doesn't depend on the document
  // having loaded.
  useEventOnMount(() => {
    if (!isBenefits) return;
    const { KNOW_MORE, REFERRER } = EVENTS_NAME;
    trackZubiPremiumClickEvents({ ItemsClicked: KNOW_MORE, referrer: REFERRER, planType });
  });

  // The header stands outside the choice below, so there is a way back in all three states. Data
  // is asked for before error: a document that is there is shown even if an error is set too.
  return (
    <BlackPage underHomeBar>
      <Header title={title} />
      {data ? (
        <ScrollView
          {...aboveHomeBar}
          bounces={false}
          contentContainerStyle={tw.style('px-4 pb-6 gap-5')}
        >
          {!!data.bannerUrl && (
            <StyledImage
              url={data.bannerUrl}
              resizeMode="contain"
              style={['w-full', { aspectRatio: 2 }]}
            />
          )}
          {data.faqInfo?.map((entry) => (
            <FaqRowItem key={entry.ques} {...entry} />
          ))}
        </ScrollView>
      ) : error ? (
        <ErrorScreen onRefresh={reload} />
      ) : (
        <LoadingScreen />
      )}
    </BlackPage>
  );
}
