/*
 * Checks when the support hint may appear, by setting its count and last time directly and then
 * asking for it. The cases lie an hour to either side of the allowed gap.
 */
import { useVgStore } from './store';

const HOUR = 3_600_000;
const store = useVgStore.getState;

test.each([
  ['never shown', 0, null, {}, true],
  ['shown 25 hours ago', 2, 25, {}, true],
  ['shown 23 hours ago', 2, 23, {}, false],
  ['shown often enough', 5, 25, {}, false],
  ['allowed once more, and two days apart', 5, 49, { maxCount: 6, dateCount: 2 }, true],
  ['allowed once more, but too soon', 5, 47, { maxCount: 6, dateCount: 2 }, false],
])('the hint to support a creator: %s', (_, count, hoursAgo, config, shows) => {
  // Null passes through `&&` unchanged and means never shown.
  const last = hoursAgo && Date.now() - hoursAgo * HOUR;
  useVgStore.setState({
    showSupportTooltip: false,
    supportTooltipCount: count,
    supportTooltipLastUpdated: last,
  });
  // An empty config replaces the stored one, so the limits of 5 times and 1 day must come from the
  // action's own defaults.
  store().setSupportTooltipConfig(config);
  store().setShowSupportTooltip('show');
  expect(store().showSupportTooltip).toBe(shows);
  expect(store().supportTooltipCount).toBe(shows ? count + 1 : count);

  store().setShowSupportTooltip('hide');
  expect(store().showSupportTooltip).toBe(false);
});
