import { isRecord, readJson } from '../../app/json';
import { PaymentMessageType } from '../enums';
import type { CheckoutPageMessage } from '../types';
import { isOurPage, mayKnowTheUser } from './ownPages';

const maySay = (status: string, address: string) =>
  status === PaymentMessageType.HANDSHAKE ? mayKnowTheUser(address) : isOurPage(address);

/**
 * What a page asks of us, if it may. Every script of every page in the web view can send texts, so
 * one that makes no sense says nothing about the payment. Nor is it reported: it may hold anything.
 */
export function readMessage(text: string, address: string): CheckoutPageMessage | undefined {
  const message = readJson(text, () => {});
  if (!isRecord(message) || typeof message.status !== 'string') return undefined;
  const status = message.status.toUpperCase();
  if (!maySay(status, address)) return undefined;
  const { postMessageData } = message;
  return { status, postMessageData: isRecord(postMessageData) ? postMessageData : undefined };
}
