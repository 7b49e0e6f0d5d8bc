/*
 * Picks the component for one block of a campaign's document by the block's type. Pictures are
 * looked up by id in the document that comes along, and leaderboards take their settings from it
 * too.
 */
import { Text, View } from 'react-native';
import { config } from '../../../app/config';
import { Header } from '../../../ui/Header';
import { tw } from '../../../ui/tw';
import { Leaderboard } from './board/Leaderboard';
import { CommonCarousel } from './CommonCarousel';
import { CommonImage } from './CommonImage';
import {
  type CampaignLayoutBlock,
  CampaignLayoutTypes,
  type CampaignPageDocument,
  firstBlock,
} from './campaignDocument';
import { Paragraph } from './Paragraph';
import { SeeAllButton } from './SeeAllButton';

interface LayoutBlockProps {
  block: CampaignLayoutBlock;
  document: CampaignPageDocument;
  campaignName: string;
  pulls: number;
}

export function LayoutBlock({ block, document, campaignName, pulls }: LayoutBlockProps) {
  const { ALL_IMAGES = {} } = document;
  switch (block.type) {
    case CampaignLayoutTypes.BACK_BUTTON:
      // Lies over the other blocks instead of pushing them down. The page leaves out its own
      // header when the document has such a block.
      return (
        <View style={tw.style('absolute z-10', block.classes)}>
          <Header />
        </View>
      );
    case CampaignLayoutTypes.IMAGE:
      // An id without a picture gives undefined here, for which `CommonImage` draws nothing.
      return <CommonImage image={ALL_IMAGES[block.id]} classes={block.classes} />;
    case CampaignLayoutTypes.CAROUSEL:
      return <CommonCarousel carousel={block} ALL_IMAGES={ALL_IMAGES} />;
    case CampaignLayoutTypes.PARAGRAPH:
      return <Paragraph {...block} />;
    case CampaignLayoutTypes.LEADERBOARD:
      // The settings come from the first leaderboard block, but `seeAllButton` from this one, so
      // two boards may look alike while just one has the button.
      return (
        <>
          <Leaderboard
            campaignName={campaignName}
            settings={firstBlock(document, CampaignLayoutTypes.LEADERBOARD) ?? block}
            pulls={pulls}
          />
          {block.seeAllButton && <SeeAllButton campaignName={campaignName} />}
        </>
      );
    // By its types the switch is complete, which is why `block` needs the cast. The document is
    // data, though, and may name another type at run time.
    default:
      return config.isDebug ? <UnknownBlock {...(block as { type?: string })} /> : null;
  }
}

/** Editors try out what only a newer version draws. */
const UnknownBlock = ({ type }: { type?: string }) => (
  <View style={tw.style('m-4 p-4 bg-yellow')}>
    <Text style={tw.style('subHead text-black')}>{`Type "${type}" is not supported yet!`}</Text>
  </View>
);
