import { ToolTip } from '../../ui/tooltips/ToolTip';

/** Stands just above the row of themes. */
export function ThemeToolTip() {
  return (
    <ToolTip
      id="themed-gift-onboarding"
      text="Select a theme"
      textStyle="captionBold"
      backgroundColor="white"
      arrowBias={45}
      toolTipActive
      persistent
      // The gifts under it can still be tapped.
      containerStyle={['bottom-full left-3 w-1/3', { pointerEvents: 'none' }]}
    />
  );
}
