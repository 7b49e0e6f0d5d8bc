/*
 * Turns each question of the phone check into one request to the cash-out service, and its outcome
 * into an answer for the check's state. Failures are caught, reported and answered like any other
 * outcome, so the caller needs no error path. The answers carry the phone they are about, which
 * lets the receiver tell what they belong to.
 */
import { mayHaveActed, statusOf } from '../../app/api/outcome';
import { serverMessage } from '../../app/api/serverMessage';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { readJson } from '../../app/json';
import { translate } from '../../app/texts';
import { UserVerificationFlowScreen } from '../../wallet/enums';
import { CashoutService } from '../../wallet/service';
import type { Answer, Phone, Question } from './phoneSteps';

const WENT_WRONG = 'Something went wrong.';

/** Puts a question to the servers. Also a failed request is an answer. */
export function askServers(question: Question, flow?: UserVerificationFlowScreen): Promise<Answer> {
  const { phone } = question;
  // The return type makes the compiler ask for a case here when a new kind of question is added.
  switch (question.ask) {
    case 'is free':
      return askWhetherFree(phone);
    case 'send code':
      return requestCode(phone);
    case 'is right':
      return verifyCode(phone, question.code, flow);
  }
}

async function askWhetherFree(phone: Phone): Promise<Answer> {
  try {
    const { data } = await CashoutService.validateNumber(phone.phoneNo);
    // Only a set `phoneNoLinked` stops the user; an answer without it counts as free.
    if (!data?.phoneNoLinked) return { type: 'free', phone, now: Date.now() };
    const error = data.linkedMessage || WENT_WRONG;
    // The servers have decided about this number, so asking again is ruled out, unlike after a
    // failed request below.
    return { type: 'no code', phone, error, canAskAgain: false };
  } catch (failure) {
    report('Error while validating number api call', failure);
    return { type: 'no code', phone, error: readText(failure, 'message'), canAskAgain: true };
  }
}

async function requestCode(phone: Phone): Promise<Answer> {
  const { areaCode: countryAreaCode, phoneNo } = phone;
  try {
    const { data } = await CashoutService.generateOtp({ countryAreaCode, phoneNo });
    // A request that went through doesn't mean that a message was sent; only `sendOtp` says so.
    if (data?.payload?.otpLimit?.sendOtp) return { type: 'code sent', phone };
    return { type: 'no code', phone, error: translate('otp_retry'), canAskAgain: false };
  } catch (failure) {
    report('Error while generating otp', failure);
    return { type: 'no code', phone, error: readText(failure, 'errMsg'), canAskAgain: true };
  }
}

async function verifyCode(
  phone: Phone,
  code: string,
  flow?: UserVerificationFlowScreen,
): Promise<Answer> {
  const { areaCode: countryCode, phoneNo } = phone;
  try {
    const { data, success } = await CashoutService.verifyOtp({
      phone: { countryCode, phoneNo, otp: code },
    });
    // An error inside a successful response is a verdict on the code, hence `isRefused`. In the
    // catch below there was no verdict.
    if (data?.err) {
      const error = data.err.msg || WENT_WRONG;
      return { type: 'code error', phone, code, error, isRefused: true };
    }
    return success ? { type: 'verified', phone } : { type: 'not verified', phone, code };
  } catch (failure) {
    report('Error while Verifying otp', failure);
    // The code may have been accepted and only the response lost. The cheap test comes first, so
    // the servers are asked again only when that is possible.
    if (mayHaveActed(failure) && (await mayCashOut(flow))) {
      return { type: 'verified', phone };
    }
    // Nobody knows whether the code was right, so it can be sent again.
    const error = readText(failure, 'errMsg');
    return { type: 'code error', phone, code, error, isRefused: false };
  }
}

/** Whoever was sent here by a cash-out is no longer asked for the check once the number is verified. */
async function mayCashOut(flow?: UserVerificationFlowScreen): Promise<boolean> {
  // Only the cash-out's data is used to tell this, so in other flows the lost answer stays an
  // error.
  if (flow !== UserVerificationFlowScreen.CASH_OUT) return false;
  try {
    const { data } = await CashoutService.getRedeemData();
    // Compared with false itself, so a missing field isn't taken for a verified number.
    return data?.isUserVerificationReq === false;
  } catch {
    // Without an answer the user is shown the first failure and can send the code again.
    return false;
  }
}

/** These servers put a JSON text with their words into `message`. */
function readText(failure: unknown, key: 'message' | 'errMsg'): string {
  type Words = { err?: { message?: unknown; errMsg?: unknown } };
  // From {"err":{"errMsg":"Wrong code"}} the key errMsg gives "Wrong code". A missing, empty or
  // non-text value ends in the general words.
  const text = readJson<Words>(serverMessage(failure), () => {})?.err?.[key];
  return (typeof text === 'string' && text) || WENT_WRONG;
}

/** The servers' words may repeat the number, so only the status goes along. */
function report(message: string, failure: unknown) {
  ErrorHandler.reportStringError(message, `status=${statusOf(failure) ?? 'none'}`);
}
