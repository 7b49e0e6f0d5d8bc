import type { RefObject } from 'react';
import { Text, TextInput, View } from 'react-native';
import { Icon } from '../Icon';
import { tw } from '../tw';
import { digitsIn, fillMask, type Mask } from './typedEntry';

interface MaskedFieldProps {
  label: string;
  iconUrl: string;
  mask: Mask;
  typed: string;
  onType: (digits: string) => void;
  errorText: string;
  inputRef?: RefObject<TextInput | null>;
}

/** Shows the mask filling up while an invisible input lies over it and takes the digits. */
export function MaskedField({
  label,
  iconUrl,
  mask,
  typed,
  onType,
  errorText,
  inputRef,
}: MaskedFieldProps) {
  // The short ones stand side by side, and give way on a small phone.
  const width = mask === 'DD/MM/YYYY' ? 'min-w-[130px]' : 'w-[94px] shrink';
  return (
    <View style={tw.style('shrink')}>
      <View style={tw.style('flex-row items-center h-12')}>
        <Icon iconUrl={iconUrl} iconSize="6" />
        <View style={tw.style('h-full justify-center rounded-lg bg-surface ml-1', width)}>
          <Text style={tw.style('text-base font-primary text-disabled text-center')}>
            {fillMask(mask, typed)}
          </Text>
          <TextInput
            ref={inputRef}
            accessibilityLabel={label}
            keyboardType="number-pad"
            value={typed}
            // Some number pads also offer signs.
            onChangeText={(text) => onType(text.replace(/\D/g, ''))}
            maxLength={digitsIn(mask)}
            caretHidden
            contextMenuHidden
            selectionColor="transparent"
            underlineColorAndroid="transparent"
            style={tw.style('absolute inset-0 p-0 text-transparent')}
          />
        </View>
      </View>
      {errorText !== '' && (
        <Text style={tw.style('absolute top-full caption text-error')}>{errorText}</Text>
      )}
    </View>
  );
}
