import { useEffect, useReducer, useState } from 'react';
import { type PhoneAddress, phoneUrl } from '../phone/address';
import type { phone } from '../phone/phone';
import { findOpening } from './openings';
import { useStored } from './useStored';

export type Phone = typeof phone;

/** The phone that is on, and the ways to change it. */
export function usePhone() {
  const [address, setAddress] = useStored<PhoneAddress>('address', { open: 'Gift tray' });
  const [start, setStart] = useState({ run: 0, url: phoneUrl(address) });
  const [phone, setPhone] = useState<Phone>();

  const [, drawAgain] = useReducer((count: number) => count + 1, 0);
  useEffect(() => phone?.host.listen(drawAgain), [phone]);

  /** Turns the phone off and on: most of what it is can't change while the module runs. */
  function restart(change: PhoneAddress = {}) {
    const next = { ...address, ...change };
    setPhone(undefined);
    setAddress(next);
    setStart({ run: start.run + 1, url: phoneUrl(next) });
  }

  function open(nameOrPath: string) {
    const { phone: wishes, isLandscape = false } = findOpening(nameOrPath);
    const hadWishes = address.gallery || findOpening(address.open ?? '').phone;
    // An open sheet closes when the phone is turned, and would take the new screen along.
    const isTurned = phone?.host.view.isLandscape !== isLandscape;
    if (!phone || isTurned || wishes || hadWishes) {
      const unset = Object.keys(wishes ?? {}).map((name) => [name, undefined]);
      restart({
        ...Object.fromEntries(unset),
        gallery: undefined,
        page: undefined,
        open: nameOrPath,
      });
    } else {
      setAddress({ ...address, open: nameOrPath });
      phone.open(nameOrPath);
    }
  }

  function changeUser(user: 'asha' | 'ravi' | 'nobody') {
    // A host that logs its user out starts the module anew.
    if (user === 'nobody' || !phone) {
      restart({ user });
    } else {
      setAddress({ ...address, user });
      phone.host.logIn(user);
    }
  }

  return { address, start, phone, setPhone, restart, open, changeUser };
}
