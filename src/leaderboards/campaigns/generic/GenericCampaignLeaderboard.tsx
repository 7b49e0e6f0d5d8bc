import { useState } from 'react';
import { RefreshControl, ScrollView, type ViewStyle } from 'react-native';
import { useParams } from '../../../app/router/Router';
import { aboveHomeBar } from '../../../ui/aboveHomeBar';
import { Header } from '../../../ui/Header';
import { tw } from '../../../ui/tw';
import { CampaignLayoutTypes, type CampaignPageDocument, firstBlock } from './campaignDocument';
import { DocumentScreen } from './DocumentScreen';
import { LayoutBlock } from './LayoutBlock';

/** The page of a campaign that has nothing but a document. */
export function GenericCampaignLeaderboard() {
  const { campaignName = '' } = useParams();
  return (
    <DocumentScreen campaignName={campaignName}>
      {(document) =>
        document.layout?.length ? (
          <CampaignLayout campaignName={campaignName} document={document} />
        ) : null
      }
    </DocumentScreen>
  );
}

interface CampaignLayoutProps {
  campaignName: string;
  document: CampaignPageDocument;
}

function CampaignLayout({ campaignName, document }: CampaignLayoutProps) {
  /** How often somebody has pulled the page down, to see its newest places. */
  const [pulls, setPulls] = useState(0);
  const content: ViewStyle = tw.style('grow', document.theme?.pageBackground);
  return (
    <>
      {!firstBlock(document, CampaignLayoutTypes.BACK_BUTTON) && <Header />}
      <ScrollView
        {...aboveHomeBar}
        // Also where the home bar is.
        style={{ backgroundColor: content.backgroundColor }}
        contentContainerStyle={content}
        refreshControl={
          <RefreshControl refreshing={false} onRefresh={() => setPulls((count) => count + 1)} />
        }
      >
        {document.layout?.map((block, index) => (
          <LayoutBlock
            // biome-ignore lint/suspicious/noArrayIndexKey: the blocks stay as they are
            key={index}
            {...{ block, document, campaignName, pulls }}
          />
        ))}
      </ScrollView>
    </>
  );
}
