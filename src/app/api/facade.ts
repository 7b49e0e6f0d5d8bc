import axios, { type AxiosResponse, type CancelToken, type Method } from 'axios';
import { config as app } from '../config';
import { isAndroid } from '../constants';
import { Toast } from '../host/Toast';
import { isRecord, withoutEmptyFields } from '../json';
import { getIdentity } from '../user/identity';
import { identityHeaders } from './identityHeaders';
import { adapterWith, type WideHeader } from './wideHeader';

export interface RequestExtras {
  /** Query values; absent ones are left out. */
  params?: object;
  /** They win over the client's own. */
  headers?: Record<string, string>;
  /** Letters beyond Latin-1 get lost in `headers`, and arrive in this one. */
  wideHeader?: WideHeader;
  cancelToken?: CancelToken;
  /**
   * Nobody is told to try again when the answer gets lost. For what may be done all the same, such as
   * a payment: the caller asks `outcomeOf` and finds the words. And for what no user has asked for.
   */
  isQuiet?: boolean;
  /**
   * The caller can't do without a record in the answer, and takes anything else for a lost one. Other
   * calls are handed a text as it is, unless it is a web page.
   */
  awaitsRecord?: boolean;
  /** The answer is handed on as it came, to the host or to another server, with its empty fields. */
  keepsEmptyFields?: boolean;
}

interface ClientRequest extends RequestExtras {
  method: Method;
  /** A path on the API host, or a whole address. */
  url: string;
  /** Sent as JSON. */
  data?: unknown;
}

/** The request went well, and the answer's body says that what it asked for did not. */
export class BodyFailure extends Error {
  constructor(
    message: string,
    readonly response: AxiosResponse,
  ) {
    super(message);
  }
}

/** There is an answer, but nobody can tell what it says. It stays out, or reports would quote it. */
export class UnreadableAnswer extends Error {
  constructor() {
    super('The answer holds no record');
  }
}

/** A web page answers in the server's place, as the login page of a Wi-Fi does. */
class ForeignPage extends UnreadableAnswer {}

let baseURL = app.activeConfig.apiUrl;

let onAnswer = (_url: string, _milliseconds: number) => {};

/** Hears how long each answer took. Analytics send requests themselves, so they are handed in. */
export function connectAnswers(listener: typeof onAnswer) {
  onAnswer = listener;
}

/** Scheme and host. Empty for a path, which is always one on the API host. */
export function originOf(url: string): string {
  return /^([a-z][a-z\d+.-]*:)?\/\/[^/?#]*/i.exec(url)?.[0].toLowerCase() ?? '';
}

/** Servers name whole addresses too, and the user's token must not reach a stranger's host. */
function isOurs(url: string): boolean {
  const ours = ['', originOf(baseURL), originOf(app.activeConfig.documentUrl)];
  return ours.includes(originOf(url));
}

async function request<Body>({
  wideHeader,
  ...config
}: ClientRequest): Promise<AxiosResponse<Body>> {
  const startedAt = Date.now();
  const response = await axios.request<Body>({
    ...config,
    baseURL,
    timeout: 10_000,
    validateStatus: (status) => status >= 200 && status < 400,
    headers: {
      'Content-Type': 'application/json',
      'Cache-Control': 'no-cache',
      ...(!isAndroid && { 'CLIENT-TYPE': 'ios' }),
      ...(isOurs(config.url) && identityHeaders(getIdentity())),
      ...config.headers,
      ...(wideHeader && { [wideHeader.name]: wideHeader.value }),
    },
    ...(wideHeader && { adapter: adapterWith(wideHeader) }),
  });
  onAnswer(config.url, Date.now() - startedAt);
  return response;
}

function checkBody(response: AxiosResponse) {
  const { code, message } = response.data ?? {};
  const status = Number(code);
  if (status && (status < 200 || status >= 400)) {
    const reason = typeof message === 'string' && message;
    throw new BodyFailure(reason || `api failed with code ${code}`, response);
  }
}

const isPage = (data: unknown) => typeof data === 'string' && data.trimStart().startsWith('<');

/** The server hasn't been heard. */
const isLost = (error: unknown) =>
  error instanceof ForeignPage ||
  (axios.isAxiosError(error) && !error.response && !axios.isCancel(error));

async function send<Body>({
  isQuiet,
  awaitsRecord,
  keepsEmptyFields,
  ...config
}: ClientRequest): Promise<Body> {
  try {
    const response = await request<Body>(config);
    const { data } = response;
    if (isPage(data)) throw new ForeignPage();
    if (awaitsRecord && !isRecord(data)) throw new UnreadableAnswer();
    checkBody(response);
    return keepsEmptyFields ? data : withoutEmptyFields(data);
  } catch (error) {
    if (isLost(error) && !isQuiet) {
      Toast.show('No internet connection, Connect to the internet and try again', Toast.LONG);
    }
    throw error;
  }
}

/**
 * The one way to our servers. Each call yields the answer's body; a failure is the client's own,
 * with the `response` if there was one, or a `BodyFailure`.
 */
export const facade = {
  setBaseUrlFromConfig() {
    baseURL = app.activeConfig.apiUrl;
  },

  /** Yields the whole response and leaves the judgement to the caller. */
  request,

  get: <Body>(url: string, extras?: RequestExtras) => send<Body>({ ...extras, method: 'GET', url }),

  head: <Body>(url: string, extras?: RequestExtras) =>
    send<Body>({ ...extras, method: 'HEAD', url }),

  post: <Body>(url: string, data?: unknown, extras?: RequestExtras) =>
    send<Body>({ ...extras, method: 'POST', url, data }),

  put: <Body>(url: string, data?: unknown, extras?: RequestExtras) =>
    send<Body>({ ...extras, method: 'PUT', url, data }),

  patch: <Body>(url: string, data?: unknown, extras?: RequestExtras) =>
    send<Body>({ ...extras, method: 'PATCH', url, data }),

  delete: <Body>(url: string, data?: unknown, extras?: RequestExtras) =>
    send<Body>({ ...extras, method: 'DELETE', url, data }),
};
