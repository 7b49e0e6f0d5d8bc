/*
 * Shows the count as a button that opens QuantityList above itself. The count comes from the
 * caller, while this component keeps the chosen row and the position of the list. A non-null place
 * means that the list is open; closing it sets place back to null.
 */
import { useAtomValue } from 'jotai';
import { useRef, useState } from 'react';
import { Pressable, Text, type View } from 'react-native';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { GIFTING_TRAY_ACTIONS } from '../sending/sendingEvents';
import { giftIdToSendAtom } from '../trayValues';
import { type CounterProps, counterBox } from './counting';
import { type Place, QuantityList } from './QuantityList';

/** How many of the gift to send, chosen from a list that opens above it. */
export function GiftCounterVar1({ style, ...counter }: CounterProps) {
  const { count, sendGiftingTrayEvents } = counter;
  const giftId = useAtomValue(giftIdToSendAtom);
  // The row is kept with the gift it was chosen for, so it needs no reset: row 2 chosen for one
  // gift reads as 0 once giftId is another.
  const [chosen, setChosen] = useState({ giftId, row: 0 });
  const box = useRef<View>(null);
  /** Where the list stands, while it is open. */
  const [place, setPlace] = useState<Place | null>(null);

  function openMultiplierDropdown() {
    sendGiftingTrayEvents(GIFTING_TRAY_ACTIONS.openDropdown);
    // Measured in the window because the list is drawn in a Modal, outside this layout. Nothing
    // opens until the measurement calls back.
    box.current?.measureInWindow((x, y, width) => setPlace({ x, y, width }));
  }

  return (
    <>
      <Pressable
        ref={box}
        accessibilityRole="button"
        accessibilityLabel="GiftCounter"
        accessibilityState={{ expanded: place !== null }}
        onPress={openMultiplierDropdown}
        style={tw.style(counterBox, 'px-3', style)}
      >
        <Text accessibilityLabel="GiftCountValue" style={tw.style('body2Bold')}>
          {count}
        </Text>
        <Icon
          iconUrl={ImageUrls.CHEVRON_UP}
          iconSize="4"
          leftMargin="2"
          style={place && { transform: [{ rotate: '180deg' }] }}
        />
      </Pressable>
      {place && (
        <QuantityList
          {...counter}
          place={place}
          chosenRow={chosen.giftId === giftId ? chosen.row : 0}
          chooseRow={(row) => setChosen({ giftId, row })}
          close={() => {
            sendGiftingTrayEvents(GIFTING_TRAY_ACTIONS.closeDropDown);
            setPlace(null);
          }}
        />
      )}
    </>
  );
}
