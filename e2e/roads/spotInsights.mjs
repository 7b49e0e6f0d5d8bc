/*
 * Switches from the latest spot to an older one, opens its likes through a failure and a refresh,
 * and promotes its videos again.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'who looks at an older spot sees its users, and promotes its videos again'(page, address) {
    const creator = await openPhone(page, address, 'Spot insights');
    await creator.sees('360 Likes');
    await creator.tap('Change Spot');
    await creator.tap('1000 views');
    await creator.tap('Confirm');
    await creator.sees('240 Likes');

    // Made to fail only after the older spot has loaded, so the error shows on the list of users.
    await creator.setServers('spotDesk', { engagement: 'fails' });
    await creator.tap('240 Likes');
    await creator.sees('OOPS!');
    await creator.setServers('spotDesk', { engagement: 'works' });
    await creator.tap('Refresh');
    await creator.sees('Liked by');
    await creator.goBack();
    await page.getByText('Liked by').waitFor({ state: 'detached' });

    await creator.tap('Promote again');
    const { request } = await creator.host((host) => host.view.page);
    // The ids travel to the host as one string joined by commas, in this order.
    assert.deepEqual(request, { type: 'coupons', postIds: '201,202,203,204' });
  },
};
