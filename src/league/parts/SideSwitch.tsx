import { Switch } from '../../ui/forms/Switch';
import { type StyleInput, tw } from '../../ui/tw';
import { type Side, SWITCH_WIDTH, switchOptions } from '../sides';

interface SideSwitchProps {
  side: Side;
  /** Also hears a press on the side that is shown. */
  onSelect: (side: Side) => void;
  style?: StyleInput;
}

export function SideSwitch({ side, onSelect, style }: SideSwitchProps) {
  const place = side === 'hosts' ? 0 : 1;
  return (
    <Switch
      switchOptions={switchOptions}
      selected={switchOptions[place]}
      selectedIndex={place}
      tabWidths={switchOptions.map(() => SWITCH_WIDTH)}
      onSelect={({ key }) => onSelect(key)}
      // As wide as the switch expects, or the pill would stand beside its option at first.
      switchStyle={tw.style('px-0', { width: SWITCH_WIDTH })}
      containerStyle={style}
    />
  );
}
