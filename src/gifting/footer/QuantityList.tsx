/*
 * Shows the proposed numbers in a modal list above the control that opened it. The chosen row is
 * drawn as a QuantityStepper and the others as plain buttons; pressing one moves the stepper there
 * and sets the count to its number. Row, count and open state all belong to the caller and change
 * through callbacks.
 */
import { Modal, Pressable, ScrollView, Text, View } from 'react-native';
import { translate } from '../../app/texts';
import { ModalTapShield, useTapShield } from '../../ui/modals/ModalTapShield';
import { tw } from '../../ui/tw';
import { useVgStore } from '../data/store';
import { GIFTING_TRAY_ACTIONS } from '../sending/sendingEvents';
import type { CounterProps } from './counting';
import { QuantityStepper } from './QuantityStepper';

/** Of the control that the list belongs to, in the window. */
export interface Place {
  x: number;
  y: number;
  width: number;
}

/**
 * The box reaches from the top to this far above the control: with place.y at 600 it is 592 high,
 * and the list sits at its lower end.
 */
const GAP = 8;

interface QuantityListProps extends Omit<CounterProps, 'style'> {
  place: Place;
  chosenRow: number;
  chooseRow: (row: number) => void;
  close: () => void;
}

/** The numbers that the server proposes. The chosen one can be changed step by step. */
export function QuantityList({
  place,
  chosenRow,
  chooseRow,
  close,
  ...counter
}: QuantityListProps) {
  useTapShield();
  const pickerValues = useVgStore((state) => state.pickerValues);

  function renderGiftMultiplier(preset: number, row: number) {
    // Matched by place and not by number, so the row stays chosen when the stepper moves the count
    // away from its preset, say from 10 to 11.
    if (row === chosenRow) return <QuantityStepper key={row} {...counter} />;
    return (
      <Pressable
        key={row}
        accessibilityRole="button"
        onPress={() => {
          // The list stays open after a choice, so that the number can still be adjusted in the
          // same row.
          chooseRow(row);
          counter.setGiftCount(preset);
          counter.sendGiftingTrayEvents(GIFTING_TRAY_ACTIONS.ddSelectGiftQuantity);
        }}
        style={tw.style('h-10 center-h', row > 0 && 'border-t border-white/10')}
      >
        <Text style={tw.style('body2Bold')}>{preset}</Text>
      </Pressable>
    );
  }

  return (
    <Modal
      transparent
      animationType="fade"
      supportedOrientations={['portrait', 'landscape']}
      onRequestClose={close}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={translate('close')}
        onPress={close}
        style={tw.style('absolute inset-0')}
      />
      {/* Ends above the control, wherever that is, and the list stands on its end. */}
      <View
        pointerEvents="box-none"
        style={[
          tw.style('justify-end items-start'),
          { height: place.y - GAP, marginLeft: place.x },
        ]}
      >
        <ScrollView
          bounces={false}
          style={[
            tw.style('grow-0 rounded-xl bg-darkTertiaryBackground'),
            { minWidth: place.width },
          ]}
        >
          {pickerValues.map(renderGiftMultiplier)}
        </ScrollView>
      </View>
      <ModalTapShield />
    </Modal>
  );
}
