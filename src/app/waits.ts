/**
 * How long a late server is left in peace until it is asked again, after so many questions in vain.
 * Every phone in a game asks at the same moment.
 */
const lateServerWait = (asked: number) => Math.min(1000 * 2 ** asked, 8000);

/** Asks until the server has something new to tell, or nobody wants to know any more. */
export async function askUntil<Answer>(
  ask: () => Promise<Answer>,
  isNews: (answer: Answer) => boolean,
  isWanted: () => boolean,
): Promise<Answer> {
  let answer = await ask();
  for (let asked = 0; isWanted() && !isNews(answer); asked++) {
    await new Promise((resolve) => setTimeout(resolve, lateServerWait(asked)));
    if (isWanted()) answer = await ask();
  }
  return answer;
}
