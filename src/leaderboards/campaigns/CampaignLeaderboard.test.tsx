/*
 * Opens each campaign's page in the simulator and checks by the recorded requests which
 * leaderboard was chosen.
 */
import { traffic } from '../../../simulator/api/network';
import { openScreen } from '../../../simulator/host/openScreen';

const GIFTING = '/zubi-virtual-gifting-service/v1.0.0';

// Case matters: "jqx" has a page of its own, while "JQX" falls to the generic one, which asks for
// a document of that name.
test.each([
  ['jqx', `${GIFTING}/leaderboard/campaign`, { type: 'TOP_GIFTED_VIDEO' }],
  [
    'vg_enabler',
    `${GIFTING}/campaign/leaderboard`,
    { campaignName: 'vg_enabler', leaderBoardType: 'TOP_GIFTER' },
  ],
  ['JQX', '/jsonStore/external/bin/JQX', {}],
])('the campaign %s is asked for at %s', async (campaignName, path, query) => {
  traffic.length = 0;
  await openScreen(`/campaign-leaderboard/${campaignName}`);
  expect(traffic).toContainEqual(
    expect.objectContaining({ path, query: expect.objectContaining(query) }),
  );
});
