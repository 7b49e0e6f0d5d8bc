import { openPhone } from './openPhone.mjs';

/** The page of a family, its onboarding read and closed. */
export async function openFamily(page, address, opening) {
  const viewer = await openPhone(page, address, opening);
  await viewer.sees('Welcome to Zubi Family');
  await page.getByLabel('Close', { exact: true }).last().click();
  await page.getByText('Welcome to Zubi Family').waitFor({ state: 'detached' });
  // The finger rests.
  await page.waitForTimeout(400);
  return viewer;
}
