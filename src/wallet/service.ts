import type { CancelToken } from 'axios';
import { address } from '../app/api/address';
import type { Answer } from '../app/api/answer';
import { facade, type RequestExtras } from '../app/api/facade';
import { useUserStore } from '../app/user/userStore';
import type {
  EsignForm,
  EsignStart,
  EsignTerms,
  FacePhotos,
  IdentityStatus,
  PanForm,
} from '../identity/kit/types';
import type {
  AddBankAccountRequest,
  BalanceProof,
  CashoutLayoutRecord,
  CodeCheck,
  CodeCheckAnswer,
  InvoiceRecord,
  InvoiceRequest,
  NumberCheck,
  PayoutAccountRecord,
} from './cashoutTypes';
import type { EarningsRecord, TransactionPage, WalletInfoSection, WalletQuestion } from './types';

const BASE = '/payments-api-gateway/v1';
const PAGE = 13;

/** Without a record in the answer the load has failed. */
const read = <Data>(path: string, extras?: RequestExtras) =>
  facade.get<Answer<Data>>(BASE + path, { ...extras, awaitsRecord: true });

/** When such an answer gets lost, the caller asks how it went, and nobody need try again. */
const ASKED_AFTER = { isQuiet: true };

interface TransactionsQuery {
  /** A currency's code. Without one: what was paid in rupees. */
  currency?: string;
  offset?: number;
  category?: string;
  status?: string[];
}

export const WalletService = {
  getWalletInfo: () => read<{ walletInfoList?: WalletInfoSection[] }>('/wallets'),

  /** Days as "YYYY-MM-DD"; the last one isn't counted. */
  getEarningChartData: (params: { startDate: string; endDate: string }) =>
    read<EarningsRecord>('/wallets/earnings/ZODA', { params }),

  getTransactionsData({ currency, offset = 0, category, status = [] }: TransactionsQuery) {
    const path = currency
      ? address`/wallets/transactions/${currency}`
      : `/orders?${status.map((text) => address`status=${text}`).join('&')}`;
    return read<TransactionPage>(path, { params: { limit: PAGE, page: offset, category } });
  },

  getFAQsData: (currency: string) => read<{ faqs?: WalletQuestion[] }>(address`/faq/${currency}`),
};

type FaceCheck = FacePhotos & BalanceProof & { userConsent: true; idType: 'PAN' };

export const CashoutService = {
  // Identity

  checkPanKyc: (data: PanForm & BalanceProof) =>
    facade.post<unknown>(`${BASE}/identity/pan-ocrwithnum`, data, ASKED_AFTER),

  faceVerify: (data: FaceCheck) =>
    facade.post<unknown>(`${BASE}/identity/pan-face`, data, ASKED_AFTER),

  aadhaarEsignInit: (data: EsignForm) =>
    facade.post<Answer<EsignStart>>(`${BASE}/contract/sign`, data),

  aadhaarEsignResult: (data: object, contractId: string) =>
    facade.patch<unknown>(BASE + address`/contract/${contractId}`, data, ASKED_AFTER),

  getEsignTerms: ({ signerName, isAdult }: { signerName: string; isAdult: boolean }) =>
    read<EsignTerms>(address`/contract/terms?signerName=${signerName}&isAdult=${isAdult}`),

  /** How far the user has come with the given checks. */
  getUserRedeemData(types: string[], requireMeta = false) {
    const query = types.map((type) => address`type=${type}`);
    if (requireMeta) query.push('meta=true');
    return read<IdentityStatus>(`/identity?${query.join('&')}`);
  },

  // Paying out

  /** What can be cashed out, or what an amount comes to. */
  getRedeemData: (amount = '0', cancelToken?: CancelToken) =>
    read<CashoutLayoutRecord>(address`/cashout-layout?amount=${amount}&currency=ZODA`, {
      cancelToken,
    }),

  /** Who has no account yet may get no list. */
  redeemPaymentMethods: (extras?: RequestExtras) =>
    read<PayoutAccountRecord[] | undefined>('/account', extras),

  addBankAccount: (data: AddBankAccountRequest) =>
    facade.post<unknown>(`${BASE}/account`, data, ASKED_AFTER),

  deleteSavedBank: (id: string) =>
    facade.delete<{ success?: boolean }>(BASE + address`/account/${id}`, undefined, ASKED_AFTER),

  /** By the order of a transaction. */
  getInvoice: ({ invoiceId }: { invoiceId: string }) =>
    read<InvoiceRecord>(address`/invoice/?orderId=${invoiceId}`),

  createInvoice: (data: InvoiceRequest) =>
    facade.post<Answer<InvoiceRecord>>(`${BASE}/invoice`, data),

  cashOut: (invoiceId: string) =>
    facade.post<unknown>(`${BASE}/payout`, { invoiceId }, { isQuiet: true }),

  // The phone number, always with its calling code and without "+"

  validateNumber: (phoneNumber: string) =>
    read<NumberCheck>(address`/users/verify-phone/${phoneNumber}`),

  generateOtp: (data: { countryAreaCode: string; phoneNo: string }) =>
    facade.post<Answer<{ payload?: { otpLimit?: { sendOtp?: boolean } } }>>(
      `${BASE}/users/request-otp`,
      data,
      codeRequest(),
    ),

  verifyOtp: (data: CodeCheck) =>
    facade.post<CodeCheckAnswer>(`${BASE}/users/verify-otp`, data, {
      ...codeRequest(),
      ...ASKED_AFTER,
    }),
};

/** The server behind the codes knows the user by headers of its own. */
const codeRequest = () => ({
  awaitsRecord: true,
  headers: {
    'identity-version': 'V2',
    'X-QUARLO-AUTH': useUserStore.getState().userData?.secret ?? '',
  },
});
