/*
 * Draws a button with the bank's picture, the account's identifier and a chevron, and leaves what
 * a press opens to the parent. An absent or empty bankImgUrl gives way to the placeholder, as ||
 * passes over both. A long identifier is cut to one line.
 */
import { Text, TouchableOpacity } from 'react-native';
import { Icon } from '../../../ui/Icon';
import { ImageUrls } from '../../../ui/ImageUrls';
import { tw } from '../../../ui/tw';
import type { PayoutAccountRecord } from '../../cashoutTypes';

interface AccountChipProps {
  account: PayoutAccountRecord;
  onPress: () => void;
}

/** Says which account the money will go to. */
export const AccountChip = ({ account, onPress }: AccountChipProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={tw.style('flex-row items-center shrink h-12 px-3 rounded-lg bg-surface')}
  >
    <Icon iconUrl={account.bankImgUrl || ImageUrls.GENERIC_BANK_PLACEHOLDER} />
    <Text numberOfLines={1} style={tw.style('body2 mx-2 shrink')}>
      {account.identifier}
    </Text>
    <Icon iconUrl={ImageUrls.CHEVRON_DOWN} iconSize="4" />
  </TouchableOpacity>
);
