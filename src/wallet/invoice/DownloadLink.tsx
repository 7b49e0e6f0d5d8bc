import { Text, TouchableOpacity } from 'react-native';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { type StyleInput, tw } from '../../ui/tw';

interface DownloadLinkProps {
  text?: string;
  onPress: () => void;
  style?: StyleInput;
}

export const DownloadLink = ({
  text = translate('downloadInvoice'),
  onPress,
  style,
}: DownloadLinkProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={tw.style('center-h self-center p-2', style)}
  >
    <Text style={tw.style('subHeadBold text-secondary mr-2')}>{text}</Text>
    <Icon iconUrl={ImageUrls.DOWNLOAD_CIRCLE_SECONDARY_ICON} />
  </TouchableOpacity>
);
