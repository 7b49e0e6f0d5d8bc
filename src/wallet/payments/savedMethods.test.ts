/*
 * Feeds one answer with a card, a UPI handle and a wallet through methodsOf, then single wallets
 * that differ in one field.
 */
import { ImageUrls } from '../../ui/ImageUrls';
import { methodsOf } from './savedMethods';

const wallet = { walletName: 'PAYTM', isEnabled: true };

test('each kind is named in its own way', () => {
  const methods = methodsOf({
    CREDIT_AND_DEBIT_CARDS: { cards: [{ id: 'c', maskedCard: 'XXXX XXXX 4242', name: 'Asha' }] },
    UPI_PAYMENTS: { upis: [{ id: 'u', username: 'asha', handle: 'okbank' }] },
    WALLETS: { wallet: [{ ...wallet, walletName: 'payTM', balance: 1250.5 }] },
  });
  // toEqual passes over keys whose value is undefined, so bankName, icon and the like needn't be
  // listed here.
  expect(methods).toEqual([
    {
      title: 'XXXX XXXX 4242',
      name: 'Asha',
      token: { tokenId: 'c', tokenType: 'card', tokenName: 'XXXX 4242?' },
    },
    {
      title: 'asha@okbank',
      icon: ImageUrls.UPI,
      token: { tokenId: 'u', tokenType: 'upi', tokenName: 'asha@okbank?' },
    },
    {
      title: 'Paytm Wallet',
      subtitle: 'Balance: ₹1,250.5',
      token: { tokenId: 'PAYTM', tokenType: 'wallet', tokenName: 'payTM?' },
    },
  ]);
});

// A wallet without a balance counts as ₹0, while one that is disabled, marked poweredByRazorpay,
// or has an empty or missing name gives no entry.
test.each([
  [wallet, ['Balance: ₹0']],
  [{ ...wallet, isEnabled: false }, []],
  [{ ...wallet, poweredByRazorpay: true }, []],
  [{ ...wallet, walletName: '' }, []],
  [{ isEnabled: true } as typeof wallet, []],
])('of the wallet %j it shows %j', (saved, subtitles) => {
  const methods = methodsOf({ WALLETS: { wallet: [saved] } });
  expect(methods.map(({ subtitle }) => subtitle)).toEqual(subtitles);
});
