/**
 * What a bar of this width shows, and in which colours its labels can be read once so much of the fill
 * has `grown`, from 0 to 1. None without a share.
 */
export function barFill(currentPoints: number, targetPoints: number, width: number, grown = 1) {
  if (!(currentPoints >= 0 && targetPoints > 0)) return null;
  const share = Math.min(currentPoints / targetPoints, 1);
  const percentage = Math.round(share * 100);
  const isFilled = percentage >= LEAST;
  const drawn = isFilled ? Math.round(LEAST + (percentage - LEAST) * grown) : 0;
  return {
    percentage,
    length: isFilled ? Math.round(width * share) : 0,
    leftLabel: labelColour(drawn, LEAST, 15),
    rightLabel: labelColour(drawn, 85, 96),
  };
}

/** The percentage from which on there is a fill. It grows out of this much. */
const LEAST = 4;

/** White on the track, black on the fill, and grey where the fill ends under the label. */
function labelColour(percentage: number, from: number, to: number): string {
  if (percentage < from) return 'text-white';
  return percentage > to ? 'text-black' : 'text-[#A4A4A4]';
}

/** The outline has no room for less, in points. */
export const SHORTEST = 7;

/** A bar with slanted ends, 11 points high, as the path of a drawing. */
export const barOutline = (length: number) =>
  `M1.7,1.6c0.2-1,1-1.6,2-1.6h${length - SHORTEST}.9c1.2,0,2.2,1.1,2,2.4l-1.3,7c-0.2,1-1,1.6-2,1.6H2.4c-1.2,0-2.2-1.1-2-2.4L1.7,1.6z`;
