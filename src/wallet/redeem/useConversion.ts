import axios from 'axios';
import { useEffect, useRef, useState } from 'react';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';
import { translate } from '../../app/texts';
import type { CashoutLayoutRecord, PayoutAccountRecord } from '../cashoutTypes';
import { CashoutService } from '../service';
import { amountError, readDigits } from './amountCheck';

/** How long the typing pauses before the server is asked, in milliseconds. */
const PAUSE = 500;

interface Conversion {
  record: Partial<CashoutLayoutRecord>;
  /** What it was asked for. */
  digits: string;
  accountId?: string;
}

export type Amount = ReturnType<typeof useConversion>;

/** The typed amount, and what the server makes of it. */
export function useConversion(layout: CashoutLayoutRecord, account?: PayoutAccountRecord) {
  const [digits, setDigits] = useState('');
  const [conversion, setConversion] = useState<Conversion | null>(null);
  const accountId = account?.id;
  const error = amountError(digits, layout, account);
  const isConverted =
    error === null && conversion?.digits === digits && conversion.accountId === accountId;

  // A press may come before the last digit is drawn.
  const typed = useRef(digits);
  const type = useRef((text: string) => {
    typed.current = readDigits(text);
    setDigits(typed.current);
  }).current;

  useEffect(() => {
    if (error !== null) return setConversion(null);
    const { token, cancel } = axios.CancelToken.source();

    async function convert() {
      try {
        const { data } = await CashoutService.getRedeemData(digits, token);
        if (!token.reason) setConversion({ record: data ?? {}, digits, accountId });
      } catch (failure) {
        if (token.reason) return;
        ErrorHandler.report(failure);
        Toast.show(translate('genericError'), Toast.SHORT);
        if (typed.current === digits) type('');
      }
    }
    const timer = setTimeout(convert, PAUSE);
    return () => {
      clearTimeout(timer);
      cancel();
    };
  }, [digits, accountId, error, type]);

  return {
    digits,
    type,
    error,
    /** Whether the server has said what these digits come to. */
    isConverted,
    /** The last conversion, which may be one of other digits while the next is on its way. */
    shown: conversion?.record,
    /** The conversion of what stands in the field at this moment, if there is one. */
    read: () => (isConverted && typed.current === digits ? conversion.record : null),
  };
}
