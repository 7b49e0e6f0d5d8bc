/*
 * Covers both kinds of page for both plans. The last row shows the fallback: an unknown referrer
 * without a plan gets the Zubi Plus questions.
 */
import { faqPage } from './faqPage';

test.each([
  ['zubi_premium', 'BLUE', 'Zubi Blue Benefits', 'zubiPremiumBenefit'],
  ['zubi_premium', 'PLUS', 'Zubi Plus Benefits', 'zubiPlusBenefits'],
  ['zubi_premium_header', 'BLUE', 'Zubi Blue FAQ', 'zubiPremiumFaq'],
  ['unknown', undefined, 'Zubi Plus FAQ', 'zubiPlusFAQ'],
])('from %s with the plan %s: %s', (referrer, planType, title, documentKey) => {
  expect(faqPage({ referrer, planType })).toMatchObject({ title, documentKey });
});
