import type { UserItemEntry } from '../../types';

export interface CardButton {
  text?: string;
  press?: 'activate' | 'toggle' | 'recharge' | 'gift';
  /** Filled buttons ask to be pressed, outlined ones don't. */
  look: 'filled' | 'outlined' | 'collect';
  isDisabled: boolean;
}

interface Place {
  /** The entry is the one in use. */
  isActive: boolean;
  /** The item in use must stay. */
  canNotSwitch: boolean;
}

/** The button under a card, by what the server says can be done with the entry. */
export function getCTA(entry: UserItemEntry, place: Place): CardButton | undefined {
  const { action, text, disabled: isDisabled = false } = entry.cta ?? {};
  const look = isDisabled ? 'outlined' : 'filled';
  switch (action) {
    case 'ACTIVATE_USER_ITEM':
    case 'INACTIVATE_USER_ITEM': {
      const button = getTextAndCTAForActivateInactivate(entry, place.isActive);
      const switches = button.press === 'activate' || button.press === 'toggle';
      return { ...button, isDisabled: switches && place.canNotSwitch };
    }
    case 'REDIRECT_RECHARGE_BOTTOMSHEET':
    case 'REDIRECT_GIFTING_BOTTOMSHEET':
      return { ...getTextAndCTAForActivateInactivate(entry, place.isActive), look, isDisabled };
    case 'ACTIVE_USER_ITEM':
      return { text, look, isDisabled: true };
    case 'COLLECT_USER_ITEM':
      return { text, press: 'toggle', look: isDisabled ? 'outlined' : 'collect', isDisabled };
    case 'COLLECTED_USER_ITEM':
      return { text, press: 'toggle', look, isDisabled };
  }
}

function getTextAndCTAForActivateInactivate(
  { storeItem, cta }: UserItemEntry,
  isActive: boolean,
): Omit<CardButton, 'isDisabled'> {
  if (!isActive) {
    return { text: 'Activate', press: 'activate', look: cta?.disabled ? 'outlined' : 'filled' };
  }
  switch (storeItem?.itemType) {
    case 'RECHARGE_BONUS':
      return { text: 'Recharge', press: 'recharge', look: 'filled' };
    case 'CHEERS_BACK':
      return { text: 'Gift Now', press: 'gift', look: 'filled' };
    default:
      return { text: 'Remove', press: 'toggle', look: 'outlined' };
  }
}
