/*
 * Shows a tooltip while the store's `showSupportTooltip` is set, and writes 'hide' back through
 * the store's setter once the tooltip goes away. A missing or empty `message` gives way to the
 * standard sentence.
 */
import { ToolTip } from '../../ui/tooltips/ToolTip';
import { useVgStore } from '../data/store';

/** Points at the send button, now and then. */
export function SupportTooltip({ message }: { message?: string }) {
  const showSupportTooltip = useVgStore((state) => state.showSupportTooltip);
  const setShowSupportTooltip = useVgStore((state) => state.setShowSupportTooltip);
  if (!showSupportTooltip) return null;
  return (
    <ToolTip
      id="support-gift"
      timeOut={6}
      arrowBias={94}
      text={message || 'Send Gift and support your favourite creator'}
      containerStyle="right-3 bottom-14 w-[85%]"
      onHideTooltip={() => setShowSupportTooltip('hide')}
    />
  );
}
