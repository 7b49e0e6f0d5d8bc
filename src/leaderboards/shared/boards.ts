import { formatNumberToKMB } from '../../app/format/numbers';
import { ImageUrls } from '../../ui/ImageUrls';

interface BoardLook {
  row: string;
  /** Laid over `row` on the viewer's own. */
  ownRow: string;
  /** The cell of the place. */
  place: string;
  /** For the first three; without them they are numbers, too. */
  medals?: readonly string[];
  write?: (place: number) => string;
}

const MEDALS = [ImageUrls.MEDAL_1, ImageUrls.MEDAL_2, ImageUrls.MEDAL_3];
const GREEDY_MEDALS = [
  ImageUrls.MEDAL_GREEDY_1,
  ImageUrls.MEDAL_GREEDY_2,
  ImageUrls.MEDAL_GREEDY_3,
];

const ROW = 'h-15 my-1';
const LOWER_ROW = 'h-14 my-1';
const OWN = 'border-banner bg-surface';
/** In the usual space there is room for 125.3K+, too. */
const LONG_PLACE = 'w-15 mx-1';

const writeShort = (place: number) => `${formatNumberToKMB(place)}${place >= 10_000 ? '+' : ''}`;

/** What the rows of the boards don't have in common. */
export const BOARDS = {
  gifters: { row: ROW, ownRow: `h-16 my-0 ${OWN}`, place: 'w-6', medals: MEDALS },
  platform: {
    row: ROW,
    ownRow: OWN,
    place: LONG_PLACE,
    medals: GREEDY_MEDALS,
    write: writeShort,
  },
  tournament: { row: ROW, ownRow: 'border-white bg-surface', place: LONG_PLACE, write: writeShort },
  giftingCampaign: {
    row: LOWER_ROW,
    ownRow: 'h-16 my-0 bg-yellow',
    place: 'w-6',
    medals: MEDALS,
    write: (place) => (place > 0 ? String(place) : 'N/A'),
  },
  videoCampaign: { row: LOWER_ROW, ownRow: `h-16 my-0 ${OWN}`, place: 'w-6', medals: MEDALS },
  campaign: {
    row: LOWER_ROW,
    ownRow: 'h-16 my-0 border-banner bg-[#012661]',
    // These boards are long: a place beyond 99 reaches into the space beside it.
    place: 'w-8 mx-2',
  },
} satisfies Record<string, BoardLook>;

export type Board = keyof typeof BOARDS;

/** The medal of a place, or its text. Words in the place's stead, such as "N/A", stay as they are. */
export function placeOn(board: Board, position: number | string): { medal?: string; text: string } {
  const { medals, write = String }: BoardLook = BOARDS[board];
  const place = Number(position);
  if (Number.isNaN(place)) return { text: String(position) };
  return { medal: medals?.[place - 1], text: write(place) };
}
