import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Switch, type SwitchOption } from '../../ui/forms/Switch';
import { tw } from '../../ui/tw';

interface SubCategorySwitchProps {
  options: SwitchOption[];
  selected: SwitchOption;
  onSelect: (option: SwitchOption & { i: number }) => void;
}

/** In points. With one width for all, the pill stands right before anything is measured. */
const WIDTH = 90;

/** Leads to the boards of a tab. It stays while they load, or don't. */
export function SubCategorySwitch({ options, selected, onSelect }: SubCategorySwitchProps) {
  const [first] = useState(() => options.findIndex(({ key }) => key === selected.key));
  if (!options.length) return null;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={tw.style('grow-0 shrink-0')}
      contentContainerStyle={tw.style('grow justify-center px-4 py-3')}
    >
      <Switch
        switchOptions={options}
        selected={selected}
        onSelect={onSelect}
        selectedIndex={first}
        tabWidths={options.map(() => WIDTH)}
        switchStyle={{ width: WIDTH, paddingHorizontal: 4 }}
        txtStyle="text-center"
        selectedTxtStyle="text-center"
      />
    </ScrollView>
  );
}
