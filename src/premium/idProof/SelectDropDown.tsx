/*
 * Shows a selector's label and present choice as one pressable row; the options themselves open
 * elsewhere, through onPress.
 */
import { Pressable, Text } from 'react-native';
import { tw } from '../../ui/tw';
import { LabelledBox } from './LabelledBox';

interface SelectDropDownProps {
  label: string;
  /**
   * Undefined for a selector without an entry in the choices; the row then shows its label and the
   * arrow alone.
   */
  choice?: string;
  onPress: () => void;
}

/** What is chosen, and the way to choose anew. */
export const SelectDropDown = ({ label, choice, onPress }: SelectDropDownProps) => (
  <Pressable accessibilityRole="button" onPress={onPress}>
    <LabelledBox label={label}>
      <Text style={tw.style('body2 text-white shrink')}>{choice}</Text>
      <Text style={tw.style('body2 text-white')}>{'>'}</Text>
    </LabelledBox>
  </Pressable>
);
