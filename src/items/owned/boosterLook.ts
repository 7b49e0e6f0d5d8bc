/** How a booster looks while it runs, and in the question before. Colours are written as in CSS. */
export interface BoosterLook {
  title?: string;
  /** A countdown in place of the footer's text. */
  showTimer?: boolean;
  footer?: { text?: string; color?: string; textColor?: string };
  shadowColor?: string;
  expandedTitleColor?: string;
  expandedSubTitleColor?: string;
  numeratorColor?: string;
  denominatorColor?: string;
  widgetConfig?: { xpBoosterIconUrl?: string; xpIconUrl?: string };
  /** Milliseconds. */
  xpBoosterDuration?: number;
}
