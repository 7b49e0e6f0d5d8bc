interface BottomButton {
  text: string;
  /** Goes live, where the others watch. */
  isForCreator?: boolean;
  /** Leaves the tournament's colour to the button beside it. */
  isQuiet?: boolean;
}

/** What leads into a running tournament. */
export function bottomButtons(creatorAccess: boolean, canGoLive: boolean): BottomButton[] {
  if (!creatorAccess) return [{ text: 'Participate Now' }];
  if (!canGoLive) return [{ text: 'Watch Live' }];
  return [
    { text: 'Watch Live', isQuiet: true },
    { text: 'Go Live', isForCreator: true },
  ];
}
