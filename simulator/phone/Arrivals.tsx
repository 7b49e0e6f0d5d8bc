import { useHostView } from './useHostView';

interface GiftMeta {
  name?: string;
  giftThumb?: string;
  senderHandle?: string;
}

/** Older hosts get a flat record, newer ones the server's. */
interface GiftRecord extends GiftMeta {
  giftName?: string;
  quantity?: number;
  content?: { quantity: number; giftMeta: GiftMeta };
}

/** The gifts that reached the host, as it announces them to everybody. */
export function Arrivals() {
  const gifts = useHostView().gifts as GiftRecord[];
  const newest = gifts.map((gift, number) => ({ gift, number })).slice(-3);
  return (
    <ul className="arrivals" aria-label="Gifts that arrived">
      {newest.map(({ gift, number }) => {
        const { senderHandle, name, giftThumb } = gift.content?.giftMeta ?? gift;
        return (
          <li key={number}>
            <span>
              <b>{senderHandle ?? 'You'}</b> sent {name ?? gift.giftName ?? 'a gift'}
            </span>
            <img src={giftThumb} alt="" />
            <b>×{gift.content?.quantity ?? gift.quantity}</b>
          </li>
        );
      })}
    </ul>
  );
}
