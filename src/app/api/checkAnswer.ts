import { isRecord } from '../json';
import { UnreadableAnswer } from './facade';

/**
 * For requests whose answer needn't say anything. A text in its place comes from somebody between us
 * and the server, and then nobody knows what became of the request.
 */
export async function checkAnswer(request: Promise<unknown>): Promise<void> {
  const answer = await request;
  if (answer && !isRecord(answer)) throw new UnreadableAnswer();
}
