/*
 * Checks how a payment's end is judged, from the request through `facade` to `outcomeOf`. Fixed
 * adapters play the server, so status, body and lost answers can be combined freely.
 */
import axios, { AxiosError, type AxiosResponse } from 'axios';
import { facade } from './facade';
import { outcomeOf } from './outcome';

function answerWith(status: number, data: string) {
  axios.defaults.adapter = async (config) => {
    const response: AxiosResponse = { data, status, statusText: '', headers: {}, config };
    // An adapter of one's own has to reject bad statuses itself; 400 is the client's limit too.
    if (status < 400) return response;
    throw new AxiosError('Refused', AxiosError.ERR_BAD_REQUEST, config, null, response);
  };
}

const payment = () =>
  facade.post('/pay', {}, { awaitsRecord: true }).then(
    () => 'done',
    (error) => outcomeOf(error),
  );

// A code in the body counts like a status, so 504 is unknown in either place. The order that
// breaks off stays a text after parsing, and as no record it is unknown too.
test.each([
  [200, '{"orderId":"1"}', 'done'],
  [200, '{"code":402,"message":"Too few coins"}', 'refused'],
  [200, '{"code":504}', 'unknown'],
  [200, '{"orderId":"1', 'unknown'],
  [200, '<html>Log in to this network</html>', 'unknown'],
  [200, '', 'unknown'],
  [200, '[]', 'unknown'],
  [402, '{"message":"Too few coins"}', 'refused'],
  [500, '', 'refused'],
  [502, '{"message":"Bad gateway"}', 'unknown'],
  [504, '<html></html>', 'unknown'],
])('status %i with %s is %s', async (status, data, outcome) => {
  answerWith(status, data);
  expect(await payment()).toBe(outcome);
});

// Neither error has a response, so there is no status to judge by.
test.each([
  ['no answer', AxiosError.ERR_NETWORK],
  ['an answer that takes too long', AxiosError.ECONNABORTED],
])('%s leaves the outcome unknown', async (_, code) => {
  axios.defaults.adapter = async (config) => {
    throw new AxiosError('Lost', code, config);
  };
  expect(await payment()).toBe('unknown');
});
