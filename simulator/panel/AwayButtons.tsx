/*
 * Offers a single way back while the host's view is away, and Lock and Leave otherwise; with no
 * phone yet, these two are drawn but disabled.
 */
import type { Phone } from './usePhone';

/** Puts the phone away, and takes it up again. */
export function AwayButtons({ phone }: { phone?: Phone }) {
  if (phone?.host.view.away) {
    return (
      <button type="button" onClick={() => phone.takeUp()}>
        Take up again
      </button>
    );
  }
  return (
    <>
      <button type="button" disabled={!phone} onClick={() => phone?.lock()}>
        Lock
      </button>
      <button type="button" disabled={!phone} onClick={() => phone?.leave()}>
        Leave
      </button>
    </>
  );
}
