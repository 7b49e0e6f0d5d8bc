/*
 * Opens the game centre with one game and with two, and the list of games that a host can start.
 * Sounds and messages are checked through the calls that the host has recorded.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a live stream with one game shows that game at once'(page, address) {
    const player = await openPhone(page, address, 'Game centre, wheel only');
    await player.sees('Spin And Win');
    assert.equal(await page.getByLabel('Games').count(), 0);
  },

  async 'a live stream with two games lets the player choose, and come back'(page, address) {
    const player = await openPhone(page, address, 'Game centre');
    await player.tap('Zirudi Vovi');
    await player.tap('Skip Demo');
    await player.press('Mute');

    await player.goBack();
    await player.tap('Lucky wheel');
    // The first game was muted, and the wheel offers "Unmute", so the choice holds across games.
    // It is lifted before the spin, whose sound is awaited below.
    await player.press('Unmute');
    await page.getByRole('button', { name: 'Spin And Win' }).click();
    await page.waitForFunction(() =>
      window.phone.host.argsOf('RNSound.play').some(([file]) => file.endsWith('wexo_spin.mpga')),
    );
  },

  async 'a host starts a game, and only one'(page, address) {
    const ravi = await openPhone(page, address, 'Host-led games');
    await page.getByText('Quick quiz', { exact: true }).dblclick();
    await ravi.sees('{"gameRoomId":"room-quick-quiz","status":"CREATED"}');
    // Two taps must leave a single message, not two with the same text.
    assert.equal(await ravi.host((host) => host.argsOf('Toast.show').length), 1);
  },
};
