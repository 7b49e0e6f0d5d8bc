import { asset, upload, uploadV2 } from './ImageUrls';

/** The address of every sound. Uploaded files are named as in `ImageUrls`. */
export const SoundUrls = {
  // The betting game. MADE UP: nobody has told the addresses of these seven.
  CHEERS_ADDED: upload('cheers-added.mpga'),
  CHEERS_DEDUCTED: upload('cheers-deducted.mpga'),
  RESULT_SCREEN: upload('result-screen.mpga'),
  WINNING_FOOD_ITEM_SOUND: upload('winning-food-item.mpga'),
  SUSPENSE_SCREEN: upload('suspense-screen.mpga'),
  AMOUNT_TAP: upload('amount-tap.mpga'),
  LAST_FIVE_SECONDS: uploadV2('last-five-seconds.mpga'),
  // The wheel
  WEXO_SPIN_SOUND: asset('wexo-effect/wexo_spin.mpga'),
  WEXO_WIN_SOUND: asset('wexo-effect/wexo_win.mpga'),
  WEXO_LOOSE_SOUND: asset('wexo-effect/wexo_loose.mpga'),
} as const;
