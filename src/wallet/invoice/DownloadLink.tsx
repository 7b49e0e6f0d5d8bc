/*
 * Draws a text and a download icon as one button, and guards its presses with useOneAtATime so
 * that callers need no guard of their own.
 */
import { Text, TouchableOpacity } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { type StyleInput, tw } from '../../ui/tw';

interface DownloadLinkProps {
  text?: string;
  onPress: () => void;
  /**
   * Added after the base classes. It may be false, which is what DownloadInvoice hands in once it
   * has a document.
   */
  style?: StyleInput;
}

/** A double tap downloads once. */
export function DownloadLink({
  text = translate('downloadInvoice'),
  onPress,
  style,
}: DownloadLinkProps) {
  const press = useOneAtATime(onPress);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => press()}
      style={tw.style('center-h self-center p-2', style)}
    >
      <Text style={tw.style('subHeadBold text-secondary mr-2')}>{text}</Text>
      <Icon iconUrl={ImageUrls.DOWNLOAD_CIRCLE_SECONDARY_ICON} />
    </TouchableOpacity>
  );
}
