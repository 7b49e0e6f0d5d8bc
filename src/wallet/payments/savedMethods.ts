/*
 * Turns the server's answer about saved payment methods into one flat list for display, in the
 * order cards, UPI handles, wallets. Each entry carries a token, which is what a removal is sent
 * with and what isSame compares. The texts that ask for consent are kept here per token type.
 */
import { writeRupees } from '../../app/format/numbers';
import { capitalize } from '../../app/format/words';
import type { SavedMethods } from '../../checkout/serviceTypes';
import { ImageUrls } from '../../ui/ImageUrls';

/**
 * The values are also read by the user: useSavedMethods puts them into its message, as in "card
 * removed successfully".
 */
export enum TokenType {
  CARD = 'card',
  UPI = 'upi',
  WALLET = 'wallet',
}

/** What can be removed. */
export interface SavedToken {
  /**
   * For a wallet this is its name in capitals, not an id: "payTM" is kept as "PAYTM".
   */
  tokenId: string;
  tokenType: TokenType;
  /** As the user is asked about it. */
  tokenName: string;
}

export interface SavedMethod {
  title: string;
  /**
   * Holds the bank of a card, the name on a UPI handle, or the balance of a wallet.
   */
  subtitle?: string;
  name?: string;
  icon?: string;
  token: SavedToken;
}

/**
 * Each confirmText ends in a space and each tokenName in a question mark, so the two join into one
 * question.
 */
export const savedTokenDetails: Record<TokenType, { heading: string; confirmText: string }> = {
  [TokenType.CARD]: {
    heading: 'Delete Card?',
    confirmText: 'Are you sure that you want to delete the card ending with ',
  },
  [TokenType.UPI]: {
    heading: 'Delete VPA?',
    confirmText: 'Are you sure that you want to delete your UPI handle ',
  },
  [TokenType.WALLET]: {
    heading: 'Unlink Wallet?',
    confirmText: 'Are you sure that you want to delink your wallet ',
  },
};

/** All that the user can see and remove, kind after kind. */
export function methodsOf(saved: SavedMethods = {}): SavedMethod[] {
  // A kind that is missing from the answer adds nothing, so an empty answer gives an empty list.
  const cards = saved.CREDIT_AND_DEBIT_CARDS?.cards ?? [];
  const handles = saved.UPI_PAYMENTS?.upis ?? [];
  const wallets = saved.WALLETS?.wallet ?? [];
  return [
    ...cards.map(({ id, maskedCard = '', bankName, icon, name }) => ({
      title: maskedCard,
      subtitle: bankName,
      name,
      icon,
      token: tokenOf(TokenType.CARD, id, maskedCard.slice(-9)),
    })),
    ...handles.map(({ id, username = '', handle = '', name }) => ({
      title: `${username}@${handle}`,
      subtitle: name,
      icon: ImageUrls.UPI,
      token: tokenOf(TokenType.UPI, id, `${username}@${handle}`),
    })),
    ...wallets
      // Without a name there is nothing to call it by, neither for the user nor for the server.
      .filter((wallet) => wallet.walletName && wallet.isEnabled && !wallet.poweredByRazorpay)
      .map(({ walletName, balance = 0, icon }) => ({
        title: `${capitalize(walletName)} Wallet`,
        subtitle: `Balance: ${writeRupees(balance)}`,
        icon,
        token: tokenOf(TokenType.WALLET, walletName.toUpperCase(), walletName),
      })),
  ];
}

const tokenOf = (tokenType: TokenType, tokenId: string, name: string): SavedToken => ({
  tokenType,
  tokenId,
  tokenName: `${name}?`,
});

/**
 * Compares by value, because every load builds new token objects.
 */
export const isSame = (one: SavedToken, other: SavedToken) =>
  one.tokenType === other.tokenType && one.tokenId === other.tokenId;
