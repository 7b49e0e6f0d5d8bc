interface Option {
  name: string;
  /** Of a price in mints. */
  iconUrl?: string;
}

interface BottomSheetListProps<Choice extends Option> {
  option: Choice;
  /** Options are told apart by their names. */
  selectedOption?: Option;
  onSelect: (option: Choice) => void;
  /** Rupees. Without it the row shows no price. */
  finalPriceForUser?: number;
}

/** One row of a choice. */
export function BottomSheetList<Choice extends Option>(_: BottomSheetListProps<Choice>) {
  return null;
}
