import { type PrimitiveAtom, useAtom } from 'jotai';
import { PickerMethod } from '../../app/constants';
import { useVgStore } from '../data/store';
import type { ButtonState } from '../sending/ButtonState';
import type { CounterProps } from './counting';
import { GiftCounter } from './GiftCounter';
import { GiftCounterVar1 } from './GiftCounterVar1';

interface QuantityPickerProps extends Pick<CounterProps, 'sendGiftingTrayEvents' | 'style'> {
  quantityAtom: PrimitiveAtom<number>;
  buttonState: ButtonState;
}

/** The server says how the sender chooses a number. */
export function QuantityPicker({ quantityAtom, buttonState, ...props }: QuantityPickerProps) {
  const [count, setGiftCount] = useAtom(quantityAtom);
  const pickerMethod = useVgStore((state) => state.pickerMethod);
  const counter = { ...props, count, setGiftCount };

  return pickerMethod === PickerMethod.DROP_DOWN ? (
    // Made anew with each state of the button, which closes its list.
    <GiftCounterVar1 key={buttonState} {...counter} />
  ) : (
    <GiftCounter enableLongPress={pickerMethod === PickerMethod.LONG_PRESS} {...counter} />
  );
}
