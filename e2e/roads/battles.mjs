/*
 * Follows a battle of creators from its viewers' side and from the streamer's. The first road
 * feeds a new battle in through the host's events and checks that it waits for a pull. The second
 * reads the toasts that the host has recorded.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'the next battle shows when its viewers pull the list down'(page, address) {
    const asha = await openPhone(page, address, 'Battle of creators');
    await asha.sees('@meera');
    await asha.tap('Opponent');
    await asha.sees('@meera.live');

    // This function is turned into text and run in the page, so it can use nothing from the file
    // around it.
    await asha.host((host) =>
      host.send('UPDATE_BATTLE_DATA', {
        battleData: { battleId: 'battle-2', battleType: 'OPINION_BATTLE' },
        opinionBattle: {
          opinions: [
            { opinionId: 'opinion-1', text: 'Mango' },
            { opinionId: 'opinion-2', text: 'Papaya' },
          ],
        },
      }),
    );
    // A count doesn't wait: at this moment the new battle has arrived but must not show.
    assert.equal(await page.getByText('Mango').count(), 0);
    await page.mouse.move(200, 600);
    // A negative wheel distance scrolls up, which at the top of the list stands for the pull.
    await page.mouse.wheel(0, -400);
    await asha.sees('Papaya');
    await asha.sees('@meera');
    // The "Opponent" tab belonged to the first battle and must be gone with it.
    assert.equal(await page.getByText('Opponent').count(), 0);
  },

  async 'a streamer invites a gifter, and may ask again whoever could not come'(page, address) {
    const ravi = await openPhone(page, address, 'Top supporters, streamer');
    const first = (label) => page.getByLabel(label, { exact: true }).first();
    await first('Invite meera').click();
    await first('meera is invited').waitFor();

    const refusal = 'meera.live is in another live right now';
    await first('Invite meera.live').click();
    await ravi.sees(refusal);
    // Taps that follow each other faster count as one.
    await page.waitForTimeout(400);
    await first('Invite meera.live').click();
    // The first toast may still be on screen and would satisfy a wait for its text, so the
    // recorded calls are counted until there are two.
    await page.waitForFunction(
      (text) => window.phone.host.argsOf('Toast.show').filter(([said]) => said === text).length > 1,
      refusal,
    );
  },
};
