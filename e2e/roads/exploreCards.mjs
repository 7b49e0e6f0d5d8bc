/*
 * Checks what taps on the cards of the explore page do: set a reminder, open a schedule, or hand a
 * live stream to the host. Both the screen and the calls recorded by the host are examined, since
 * a tap that counted twice may look right on the screen. The reminder journey changes the server's
 * answer halfway, after one reminder has been set.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

/** The explore page, without the hint that covers it on a new phone. */
async function openExplore(page, address) {
  const asha = await openPhone(page, address, 'Live explore');
  const hint = page.getByText('Check out top leaders across English Livestreams');
  await hint.waitFor();
  await page.mouse.click(195, 600);
  await hint.waitFor({ state: 'detached' });
  return asha;
}

export default {
  async 'a reminder is set on a card, and one that was refused goes back'(page, address) {
    const asha = await openExplore(page, address);
    // The first of those that are announced there.
    const reminder = page.getByText(/^(Remind Me|Reminder Set)$/).first();
    // A locator is looked up anew at each use, so its pattern holds both labels. With "Remind Me"
    // alone it would move on to another card once this one was set.
    await reminder.click();
    assert.equal(await reminder.textContent(), 'Reminder Set');

    await asha.setServers('scheduleDesk', { canRemind: false });
    // Of two quick taps only the first one counts.
    await page.waitForTimeout(350);
    await reminder.click();
    await asha.sees('Remind status could not be changed');
    assert.equal(await reminder.textContent(), 'Reminder Set');
    // The taps on the reminder must not have opened the schedule of its card as well.
    assert.equal(await page.getByText('Going live on').count(), 0);
  },

  async 'a schedule opens from its card, which then shows the reminder'(page, address) {
    const asha = await openExplore(page, address);
    await page.getByText('@ravi').first().dblclick();
    await asha.sees('Going live on');
    await asha.tap('Reminder');
    await asha.sees('Reminder Set');
    await asha.goBack();
    await page.getByText('Going live on').waitFor({ state: 'detached' });
    await asha.sees('Reminder Set');
  },

  async 'two quick taps hand one live over, with its neighbours'(page, address) {
    const asha = await openExplore(page, address);
    await page.getByText('@meera.live').first().dblclick();
    const { link, lives, activeIndex } = await asha.host(({ view }) => view.page);
    assert.match(link, /live-1$/);
    // The tapped live is found through activeIndex, among seven that are handed over together.
    assert.deepEqual([lives[activeIndex], lives.length], ['live-1', 7]);
    const handOvers = await asha.host((host) => host.argsOf('LiveStream.navigateToLiveFeed'));
    assert.equal(handOvers.length, 1);
  },
};
