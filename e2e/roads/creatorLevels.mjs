/*
 * Raises a creator's level and checks that the open page follows without being loaded again.
 */
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a creator’s page follows when the host hears of a higher level'(page, address) {
    const ravi = await openPhone(page, address, 'Creator level');
    await ravi.sees('Level 4 Rewards');
    // The servers change before the host speaks, so a page that asks them on hearing the event
    // finds the same level.
    await ravi.setServers('levelDesk', { creatorLevel: 4 });
    await ravi.host((host) => host.send('CREATOR_LEVEL_INFO', { creatorLevel: { levelId: 4 } }));
    await ravi.sees('Level 5 Rewards');
  },
};
