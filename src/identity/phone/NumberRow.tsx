/*
 * Shows the chosen country beside the phone number. Pressing the country asks the owner for the
 * sheet, while typing and "Edit" go out as actions on the shared check.
 */
import { Pressable, View } from 'react-native';
import { Button } from '../../ui/Button';
import { TextFieldInput } from '../../ui/forms/TextFieldInput';
import { tw } from '../../ui/tw';
import { getFlagForCountryISOCode } from './countries';
import type { PhoneAction, PhoneCheck } from './phoneSteps';

interface NumberRowProps {
  check: PhoneCheck;
  act: (action: PhoneAction) => void;
  openBottomSheet: () => void;
}

export function NumberRow({
  check: { country, number, step },
  act,
  openBottomSheet,
}: NumberRowProps) {
  const { name, areaCode, isoCode } = country;
  // Outside of typing the number has been handed in, so it mustn't change under the question or
  // the code that belongs to it. "Edit" is the way back. The lock is for the number alone: the
  // country can be pressed in each step.
  const isLocked = step.kind !== 'typing';
  // The country is a text field for its looks only; it takes no touches, so they reach the
  // Pressable around it. Its text shrinks for codes of three digits or more: 91 is large, 880
  // smaller.
  return (
    <View style={tw.style('flex-row gap-2')}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${name} +${areaCode}`}
        style={tw.style('flex-1')}
        onPress={openBottomSheet}
      >
        <View pointerEvents="none">
          <TextFieldInput
            editable={false}
            value={`${getFlagForCountryISOCode(isoCode)} +${areaCode}`}
            inputStyle={['px-1 text-center', areaCode.length > 2 ? 'text-lg' : 'text-xl']}
          />
        </View>
      </Pressable>
      <TextFieldInput
        placeholder="Mobile Number"
        value={number}
        onChangeText={(text) => act({ type: 'type number', number: text })}
        keyboardType="number-pad"
        editable={!isLocked}
        style="flex-3"
        // Beside "Edit" a small phone has room for ten large digits, and the last ones matter, too.
        inputStyle={isLocked && number.length > 10 ? 'text-sm' : 'text-xl'}
        Suffix={
          isLocked && (
            <Button
              text="Edit"
              onClick={() => act({ type: 'edit' })}
              bgColour="transparent"
              textColor="white"
              containerStyle="border border-white"
            />
          )
        }
      />
    </View>
  );
}
