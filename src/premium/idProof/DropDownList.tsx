import { ScrollView, Text, View } from 'react-native';
import { useBackCloses } from '../../app/router/useBackCloses';
import { Button } from '../../ui/Button';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { tw } from '../../ui/tw';
import { BottomSheetList } from '../purchase/sheets/BottomSheetList';
import type { Selector } from './idCollectionDocument';

interface DropDownListProps {
  /** Null while nothing is to be chosen. */
  selector: Selector | null;
  choice?: string;
  onSelect: (id: string, name: string) => void;
  onClose: () => void;
}

/** The options of a selector. A press counts at once; the button only closes. */
export function DropDownList({ selector, choice = '', onSelect, onClose }: DropDownListProps) {
  useBackCloses(selector !== null, onClose);
  if (!selector) return null;
  const { id, label, fieldData } = selector;
  return (
    <ModalWrapper useView visible closeModal={onClose}>
      <ModalPanel style="p-4 gap-4">
        <View>
          <Text style={tw.style('title text-white')}>{`Choose ${label}`}</Text>
          <Text style={tw.style('subHead text-fadeBlack')}>
            {`Choose your ${label} to continue`}
          </Text>
        </View>
        <ScrollView
          alwaysBounceVertical={false}
          style={tw.style('grow-0')}
          contentContainerStyle={tw.style('gap-3')}
        >
          {fieldData?.options?.map((option) => (
            <BottomSheetList
              key={option.name}
              option={option}
              selectedOption={{ name: choice }}
              onSelect={({ name }) => onSelect(id, name)}
            />
          ))}
        </ScrollView>
        <Button
          text="CONTINUE"
          textSize="body1"
          bgColour="darkBlue"
          textColor="white"
          onClick={onClose}
          containerStyle="h-12 rounded-lg"
        />
      </ModalPanel>
    </ModalWrapper>
  );
}
