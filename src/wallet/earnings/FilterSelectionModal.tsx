/*
 * Offers the last six months on a wheel, with one button to apply the selected month and one to go
 * back to the whole life. The wheel's position is kept apart from the filter in force, which stays
 * with the owner and changes only through the two buttons. Closing the modal in another way leaves
 * it as it was.
 */
import { useCallback, useRef, useState } from 'react';
import { View } from 'react-native';
import { getLast6MonthDate, type MonthEntry } from '../../ui/dates';
import { ButtonsView } from '../../ui/dialogs/ButtonsView';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { Wheel } from '../../ui/picker/Wheel';
import type { OnTurn } from '../../ui/picker/wheelValues';
import { tw } from '../../ui/tw';

interface MonthChoiceProps {
  setVisible: (visible: boolean) => void;
  /** None: all the time. */
  currentFilter: MonthEntry | null;
  setFilter: (month: MonthEntry | null) => void;
}

interface FilterSelectionModalProps extends MonthChoiceProps {
  visible: boolean;
}

/** Lets the user choose one of the last six months, or all the time. */
export function FilterSelectionModal({ visible, ...choice }: FilterSelectionModalProps) {
  return (
    <ModalWrapper visible={visible} closeModal={() => choice.setVisible(false)}>
      <ModalPanel style="p-4">
        <MonthChoice {...choice} />
      </ModalPanel>
    </ModalWrapper>
  );
}

/** Of the five rows in view. */
const OPACITIES = [0.2, 0.5, 1, 0.2, 0.2];

/** The months as they are when it opens, with the chosen one or else the current one selected. */
function openWheel(currentFilter: MonthEntry | null) {
  // The list is made anew, so the chosen month is looked up by its short name and not as an
  // object. With no month chosen, or one that has left the list, the search gives -1 and the last
  // row is taken: row 5 of six.
  const months = getLast6MonthDate();
  const chosen = months.findIndex(({ smallName }) => smallName === currentFilter?.smallName);
  return {
    months,
    items: months.map(({ name }, value) => ({ value, text: name, id: name })),
    first: chosen < 0 ? months.length - 1 : chosen,
  };
}

function MonthChoice({ setVisible, currentFilter, setFilter }: MonthChoiceProps) {
  // Worked out once, so that a row's number means the same month for as long as this stays
  // mounted.
  const [{ months, items, first }] = useState(() => openWheel(currentFilter));
  // A ref, because a turn needs no render here. It starts on the first selected row, so Apply
  // works without a turn.
  const selected = useRef(first);
  // Keeps the same identity across renders; only the row's number matters, not the value.
  const select = useCallback<OnTurn>((_, place) => {
    selected.current = place;
  }, []);

  // Null clears the filter.
  function choose(month: MonthEntry | null) {
    setVisible(false);
    setFilter(month);
  }

  return (
    <>
      <View style={tw.style('flex-row mb-4')}>
        <Wheel
          name="month"
          label="Month"
          items={items}
          selected={first}
          onTurn={select}
          itemHeight={50}
          opacities={OPACITIES}
          listItemStyle={tw.style('body1')}
        />
      </View>
      <ButtonsView
        buttons={[
          { title: 'Clear Filter', onPress: () => choose(null) },
          {
            title: 'Apply',
            titleStyle: 'text-success',
            // A row without a month falls back to the whole life.
            onPress: () => choose(months[selected.current] ?? null),
          },
        ]}
      />
    </>
  );
}
