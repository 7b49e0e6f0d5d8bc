/*
 * Checks how metricText writes a score: numbers lose their fraction, 100 minutes become hours, and
 * other types are written as they are.
 */
import { metricText } from './metricText';

test.each([
  [1_200_000, { metricType: 'number' }, '12,00,000'],
  [1500.7, { metricType: 'number', prefix: '₹', suffix: ' won' }, '₹1,500 won'],
  [45, { metricType: 'time' }, '45m'],
  [100, { metricType: 'time' }, '1.6hr'],
  [1500.7, { metricType: 'string' }, '1500.7'],
  [0, { suffix: ' points' }, '0 points'],
])('the score %s of a board with %j reads %s', (score, look, text) => {
  expect(metricText(score, look)).toBe(text);
});
