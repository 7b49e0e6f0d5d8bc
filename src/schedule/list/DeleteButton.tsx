/*
 * Draws a delete button along the right edge of its parent. It is positioned absolutely and takes
 * its height from there, and it leaves it to the caller what a press does.
 */
import { Text, TouchableOpacity } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';

interface DeleteButtonProps {
  /** Of the schedule. */
  title?: string;
  onPress: () => void;
  /**
   * True while this schedule is being deleted, so that no second press gets through.
   */
  disabled: boolean;
}

/** What a row uncovers when it is pulled aside. */
export const DeleteButton = ({ title = '', onPress, disabled }: DeleteButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={`Delete ${title}`}
    disabled={disabled}
    onPress={onPress}
    style={tw.style('absolute right-0 inset-y-0 w-[74px] center-v gap-1', disabled && 'opacity-40')}
  >
    <Icon iconUrl={ImageUrls.DELETE} iconSize="6" tintColor={theme.colors.error} />
    <Text style={tw.style('caption text-error')}>Delete</Text>
  </TouchableOpacity>
);
