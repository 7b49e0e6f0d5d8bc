import { useLayoutEffect, useRef, useState } from 'react';
import { getUserId } from '../../app/user/identity';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { purchase, useIsBuying } from '../purchase';
import { BoughtItem } from './BoughtItem';
import { PurchaseQuestion } from './PurchaseQuestion';
import { ZubiStoreService } from './service';
import type { StoreOffer } from './types';
import { useRecharge } from './useRecharge';
import { useZubiStoreEvents } from './useZubiStoreEvents';

interface BuyStoreItemModalProps {
  /** The item that the user is asked about. Without one there is no question. */
  storeItem: StoreOffer | null;
  /** For the buttons. */
  cancel: () => void;
  /** When the question has slid out. */
  closeModal: () => void;
}

/** Asks before an item is bought, and tells that it was. */
export function BuyStoreItemModal({ storeItem, cancel, closeModal }: BuyStoreItemModalProps) {
  const [isBought, setIsBought] = useState(false);
  const isBuying = useIsBuying();
  const { fireStoreItemPurchaseEvent } = useZubiStoreEvents();
  const recharge = useRecharge();

  /** What an answer finds here when it comes. */
  const shownItem = useRef<StoreOffer | null>(null);
  useLayoutEffect(() => {
    shownItem.current = storeItem;
    setIsBought(false);
    return () => {
      shownItem.current = null;
    };
  }, [storeItem]);
  if (!storeItem) return null;

  function buy(item: StoreOffer) {
    const { giftId, giftName } = item;
    const sale = { giftId, quantity: 1 };
    purchase({
      send() {
        fireStoreItemPurchaseEvent();
        return ZubiStoreService.buyStoreItem({ ...sale, receiverId: getUserId() });
      },
      isShown: () => shownItem.current?.giftId === giftId,
      onBought: () => setIsBought(true),
      boughtText: `You bought ${giftName}`,
      refusedText: `Failed to buy ${giftName}`,
      onTooFewCoins: () => recharge(item),
      // Without the buyer.
      report: `Buy Store Item Api Error. Body => ${JSON.stringify(sale)}. Gift => ${JSON.stringify(item)}`,
    });
  }

  return (
    <ModalWrapper
      // The answer comes up anew, or an impatient tap on "Yes" would send it away unseen.
      key={String(isBought)}
      visible
      useView
      closeModal={closeModal}
      onLeave={() => {
        shownItem.current = null;
      }}
    >
      <ModalPanel bgColor="darkPurpleBg">
        {isBought ? (
          <BoughtItem item={storeItem} close={cancel} />
        ) : (
          <PurchaseQuestion
            item={storeItem}
            isBuying={isBuying}
            cancel={cancel}
            buy={() => buy(storeItem)}
          />
        )}
      </ModalPanel>
    </ModalWrapper>
  );
}
