import { openPhone } from './openPhone.mjs';

/** A newcomer who leaves the demo, and finds a game as the servers are told to run it. */
export async function openBettingGame(page, address, table) {
  const asha = await openPhone(page, address, 'Betting game');
  await asha.sees('Skip Demo');
  await page.evaluate(
    (body) =>
      fetch('/simulator/switches/gameTable', { method: 'POST', body: JSON.stringify(body) }),
    table,
  );
  await asha.tap('Skip Demo');
  await asha.sees('1,250');
  return asha;
}
