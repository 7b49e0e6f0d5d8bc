/*
 * Works through the mini profile as a streamer whose first attempt is turned down and whose second
 * succeeds. The answers are switched between the attempts while the profile stays open, so each
 * road also shows that a refusal leaves the buttons usable. A pause precedes a press that follows
 * closely on another.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

const STREAMER = 'Mini profile, streamer';

/**
 * The answer is kept on the simulated host in the page and holds until it is set again.
 */
const setAnswer = (page, answer) =>
  page.evaluate((memberAnswer) => Object.assign(window.phone.host, { memberAnswer }), answer);

export default {
  async 'a member is followed at the second attempt, invited, and the invite taken back'(
    page,
    address,
  ) {
    const ravi = await openPhone(page, address, STREAMER);
    await ravi.sees('@meera');
    await setAnswer(page, 'refused');
    await ravi.tap('Follow');
    await ravi.sees('You follow too many people');
    await setAnswer(page, 'works');
    // A press that comes sooner is taken for the second tap of the last one.
    await page.waitForTimeout(350);
    await ravi.tap('Follow');
    await ravi.sees('Following');

    await ravi.tap('Add to Live Streaming');
    await ravi.sees('Invite Sent');
    await page.waitForTimeout(350);
    await ravi.tap('Undo');
    await ravi.sees('Add to Live Streaming');
    assert.equal(await page.getByText('Undo').count(), 0);
  },

  async 'a comment that can’t be deleted says why, and later it is gone'(page, address) {
    const ravi = await openPhone(page, address, STREAMER);
    await ravi.sees('@meera');
    await ravi.setServers('memberDesk', { canDelete: false });
    await ravi.tap('Delete Comment');
    await ravi.sees('A moderator is looking at this comment');
    // A refusal has to leave the profile open, as the user may try again. Only the deletion that
    // works closes it, which the last wait checks.
    assert.equal(await ravi.host((host) => host.view.isModuleOpen), true);
    await ravi.setServers('memberDesk', { canDelete: true });
    await page.waitForTimeout(350);
    await ravi.tap('Delete Comment');
    await page.waitForFunction(() => !window.phone.host.view.isModuleOpen);
  },
};
