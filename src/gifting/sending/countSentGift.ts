import { getDataAsyncStorage, setDataAsyncStorage } from '../../app/storage/deviceStorage';

const SENT_GIFTS = 'disclaimer-show-count';

export const readSentGifts = () => getDataAsyncStorage<number>(SENT_GIFTS);

/** Who has sent a few gifts needs no more explanation of their themes. */
export async function countSentGift() {
  const count = await readSentGifts();
  // A device that can't be read may hold a count already.
  if (count !== undefined) await setDataAsyncStorage((count ?? 0) + 1, SENT_GIFTS);
}
