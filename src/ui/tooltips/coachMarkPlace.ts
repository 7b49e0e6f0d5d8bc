export type CoachMarkPosition = 'bottom' | 'top' | 'left' | 'right';

interface Size {
  width: number;
  height: number;
}

/** Where the window shows something. */
interface Frame extends Size {
  x: number;
  y: number;
}

/** The arrow is a box with borders of this width, so its tip lies in the middle of the box. */
export const ARROW = 9;

const OUT_OF_VIEW = { left: 999_999, top: 999_999 };

/** Puts the bubble beside its anchor, and the arrow, measured from the bubble, between them. */
export function coachMarkPlace(
  position: CoachMarkPosition,
  anchor: Frame,
  bubble: Size,
  xCorrection = 0,
) {
  // A place or size that the platform has not measured yet is 0.
  if (!anchor.x || !anchor.y || !bubble.width || !bubble.height) {
    return { bubble: OUT_OF_VIEW, arrow: OUT_OF_VIEW };
  }
  if (position === 'left' || position === 'right') {
    const isLeft = position === 'left';
    return {
      bubble: {
        left: isLeft ? anchor.x - bubble.width - ARROW : anchor.x + anchor.width + ARROW,
        top: anchor.y + (anchor.height - bubble.height) / 2,
      },
      arrow: {
        left: isLeft ? bubble.width : -2 * ARROW,
        top: bubble.height / 2 - ARROW,
      },
    };
  }
  const isTop = position === 'top';
  return {
    bubble: {
      left: anchor.x + (anchor.width - bubble.width - ARROW) / 2 + xCorrection,
      top: isTop ? anchor.y - bubble.height - ARROW : anchor.y + anchor.height + ARROW,
    },
    arrow: {
      left: (bubble.width - ARROW) / 2 - xCorrection,
      top: isTop ? bubble.height : -2 * ARROW,
    },
  };
}
