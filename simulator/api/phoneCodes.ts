/*
 * Verifies a phone number in three steps: check the number, request a code, send the code back.
 * `codesSent` links the last two, holding one number for each user, and success is noted in
 * `verifiedPhones`. Certain endings of a number bring about the unhappy cases.
 */
import type { CodeCheck } from '../../src/wallet/cashoutTypes';
import type { UserName } from '../host/users';
import { type Endpoint, type EndpointRequest, refuse, serverState } from './endpoint';
import { senderOf } from './sender';

/** Who has verified a phone number. */
export const verifiedPhones = serverState((): Partial<Record<UserName, boolean>> => ({}));

/** The number that each user was last sent a code to. */
const codesSent = serverState((): Partial<Record<UserName, string>> => ({}));

/** In every message that we send. */
const CODE = '123456';
/**
 * Compared with the end of a number, so it works with or without a calling code.
 */
const OF_ANOTHER_ACCOUNT = '9999999999';
const OUT_OF_ATTEMPTS = '8888888888';

const USERS = '/payments-api-gateway/v1/users';

/** With its calling code. Those of Indian mobile phones begin with 6 to 9. */
const PHONE_NUMBER = /^(91[6-9]\d{9}|(?!91)\d+)$/;

export const phoneCodes: Endpoint[] = [
  [
    'GET',
    `${USERS}/verify-phone/:number`,
    (request) => {
      senderOf(request);
      const { number = '' } = request.params;
      // A number beginning with 91 must have exactly ten digits after it; others may have any
      // length.
      if (!PHONE_NUMBER.test(number)) {
        const message = `${number} is no phone number`;
        // The details are JSON within the message, so the receiver has to parse that text as well.
        refuse(400, { message: JSON.stringify({ err: { message } }) });
      }
      const phoneNoLinked = number.endsWith(OF_ANOTHER_ACCOUNT);
      const linkedMessage = 'This number belongs to another account';
      return { data: { phoneNoLinked, ...(phoneNoLinked && { linkedMessage }) } };
    },
  ],
  [
    'POST',
    `${USERS}/request-otp`,
    (request: EndpointRequest<{ countryAreaCode: string; phoneNo: string }>) => {
      const { phoneNo } = request.body;
      const sendOtp = !phoneNo.endsWith(OUT_OF_ATTEMPTS);
      // Noted only when a code goes out. A later number replaces the earlier one, whose code then
      // no longer counts.
      if (sendOtp) codesSent[senderOf(request).handle] = phoneNo;
      return { data: { payload: { otpLimit: { sendOtp } } } };
    },
  ],
  [
    'POST',
    `${USERS}/verify-otp`,
    (request: EndpointRequest<CodeCheck>) => {
      const { handle } = senderOf(request);
      const { phoneNo, otp } = request.body.phone;
      // The number must be written exactly as it was when the code was requested. Somebody who
      // never asked has no entry and is refused too.
      if (codesSent[handle] !== phoneNo) {
        refuse(400, { message: JSON.stringify({ err: { errMsg: 'Ask for a code first' } }) });
      }
      // A wrong code is an ordinary answer, and the number stays noted, so the user can try again.
      if (otp !== CODE) return { data: { err: { msg: 'This is not the code that we sent' } } };
      verifiedPhones[handle] = true;
      return { success: true };
    },
  ],
];
