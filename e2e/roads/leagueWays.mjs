/*
 * Covers two ways into the league: from a creator's profile settings to a launched live stream,
 * and through the explanation that greets a viewer. The first reads from the simulated host what
 * was launched. The second opens the phone three times on the same page, and its starts depend on
 * each other, because the league has to remember how often it has explained itself.
 */
import assert from 'node:assert/strict';
import { openPhone } from '../openPhone.mjs';

export default {
  async 'a creator goes from the profile’s settings live for a tournament'(page, address) {
    const creator = await openPhone(page, address, 'League, profile settings');
    await creator.tap('Hosts');
    await page.getByText('Check Leaderboard').first().click();
    await creator.sees('The host app shows');
    const seen = await creator.host((host) => ({
      launched: host.argsOf('Launcher.launch').map(([request]) => JSON.parse(request)),
      isModuleOpen: host.view.isModuleOpen,
    }));
    // Comparing the whole list also shows that there was one launch and not two.
    assert.deepEqual(
      seen.launched.map(({ type, tournamentId }) => [type, tournamentId]),
      [['open_variz_live', 'city-cup']],
    );
    assert.equal(seen.isModuleOpen, false);
  },

  async 'the league explains itself as often as configured, and no more after a restart'(
    page,
    address,
  ) {
    // A locator is looked up anew at each use, so this one serves all three starts.
    const explanation = page.getByText('Welcome to the league');
    const start = () => openPhone(page, address, 'League, onboarding');
    // Waits for the league as well, since an explanation that is gone could also mean that the
    // whole module has closed.
    const leaves = async () => {
      await explanation.waitFor({ state: 'detached' });
      await page.getByText('City Cup').first().waitFor();
    };

    // The back button closes the explanation, and not the league under it.
    let viewer = await start();
    await explanation.waitFor();
    await viewer.goBack();
    await leaves();

    viewer = await start();
    await explanation.waitFor();
    for (const slide of ['Send gifts', 'Win']) {
      // A double tap may move on by one slide only. If it skipped one, the expected slide would
      // lie outside the 390 pixels of the screen.
      await page.getByText('Continue').dblclick();
      // Until it has come to rest.
      await page.waitForTimeout(700);
      const { x } = await page.getByText(slide, { exact: true }).boundingBox();
      assert(x > 0 && x < 390, `${slide} isn't in view`);
    }
    await viewer.tap('Start Now');
    await leaves();

    viewer = await start();
    await viewer.sees('City Cup');
    // Leaves time for an explanation that comes late, which a count taken at once would miss.
    await page.waitForTimeout(500);
    assert.equal(await explanation.count(), 0);
  },
};
