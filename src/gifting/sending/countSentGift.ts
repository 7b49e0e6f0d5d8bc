import { getDataAsyncStorage, setDataAsyncStorage } from '../../app/storage/deviceStorage';

const SENT_GIFTS = 'disclaimer-show-count';

/** Who has sent a few gifts needs no more explanation of their themes. */
export async function countSentGift() {
  const count = await getDataAsyncStorage<number>(SENT_GIFTS);
  await setDataAsyncStorage((count ?? 0) + 1, SENT_GIFTS);
}
