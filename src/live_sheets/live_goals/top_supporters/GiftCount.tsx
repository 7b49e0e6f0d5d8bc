import { Text, View } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { tw } from '../../../ui/tw';

interface GiftCountProps {
  /** The gift's picture. */
  thumb?: string;
  count: number;
  /** The gifts went to whoever looks at them. */
  isHost: boolean;
}

export const GiftCount = ({ thumb, count, isHost }: GiftCountProps) => (
  <View style={tw.style('flex-row items-center gap-1')}>
    <Icon iconUrl={thumb} iconSize="4" resizeMode="contain" />
    <Text style={tw.style('subHeadBold')}>
      {count} {isHost ? 'Received' : 'Gifted'}
    </Text>
  </View>
);
