import type { ReactNode } from 'react';
import { CustomEmptyScreen } from '../../../ui/CustomEmptyScreen';
import { useJsonStore } from '../../../ui/documents/useJsonStore';
import { ErrorScreen } from '../../../ui/ErrorScreen';
import { Header } from '../../../ui/Header';
import { LoadingScreen } from '../../../ui/LoadingScreen';
import { LivestreamRNWrapper } from '../../../ui/shells/LivestreamRNWrapper';
import type { CampaignPageDocument } from './campaignDocument';

interface DocumentScreenProps {
  campaignName: string;
  /** Draws the document, its way back included. Nothing when it holds nothing for this screen. */
  children: (document: CampaignPageDocument) => ReactNode;
}

/** A screen that a campaign's document describes, and what stands there without one. */
export function DocumentScreen({ campaignName, children }: DocumentScreenProps) {
  const { data, loading, error, reload } = useJsonStore<CampaignPageDocument>(campaignName);
  const content = data && children(data);

  function renderInstead() {
    if (loading) return <LoadingScreen showHeader />;
    if (error) return <ErrorScreen showHeader onRefresh={reload} />;
    return (
      <>
        <Header />
        <CustomEmptyScreen />
      </>
    );
  }
  return <LivestreamRNWrapper>{content || renderInstead()}</LivestreamRNWrapper>;
}
