/*
 * Lists the options of one selector in a ContinueSheet and marks the present choice. A press
 * reports the selector's id with the option's name to the parent, which stores it and passes it
 * back as choice; the sheet stays open until onClose makes the parent set selector to null. Option
 * names serve both as React keys and as the stored value, so they must differ within a selector.
 */
import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';
import { BottomSheetList } from '../purchase/sheets/BottomSheetList';
import { ContinueSheet } from './ContinueSheet';
import type { Selector } from './idCollectionDocument';

interface DropDownListProps {
  /** Null while nothing is to be chosen. */
  selector: Selector | null;
  choice?: string;
  onSelect: (id: string, name: string) => void;
  onClose: () => void;
}

/** The options of a selector. A press counts at once. */
export function DropDownList({ selector, choice = '', onSelect, onClose }: DropDownListProps) {
  // The sheet is rendered, hidden, without a selector too, so a null one has to destructure to
  // defaults instead of throwing.
  const { id = '', label, fieldData } = selector ?? {};
  return (
    <ContinueSheet visible={selector !== null} onClose={onClose}>
      <View>
        <Text style={tw.style('title text-white')}>{`Choose ${label}`}</Text>
        <Text style={tw.style('subHead text-fadeBlack')}>{`Choose your ${label} to continue`}</Text>
      </View>
      {fieldData?.options?.map((option) => (
        <BottomSheetList
          key={option.name}
          option={option}
          selectedOption={{ name: choice }}
          onSelect={({ name }) => onSelect(id, name)}
        />
      ))}
    </ContinueSheet>
  );
}
