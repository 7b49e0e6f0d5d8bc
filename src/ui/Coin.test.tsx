/*
 * Checks how an amount is written for each text type: a missing or empty one reads 0, the default
 * cuts decimals off without rounding, and commas follow the Indian grouping, as in 12,34,567.
 */
import { render, screen } from '@testing-library/react-native';
import { Coin, CoinTextType } from './Coin';

const { NORMAL, COMMA_SEPARATED_WITH_DECIMAL } = CoinTextType;

test.each([
  [undefined, undefined, '0'],
  [null, NORMAL, '0'],
  ['', undefined, '0'],
  [1500.75, undefined, '1,500'],
  ['1234567.8', undefined, '12,34,567'],
  [1234567.8, NORMAL, '1234567.8'],
  ['1234567.80', COMMA_SEPARATED_WITH_DECIMAL, '12,34,567.8'],
])('an amount of %p with text type %p reads %s', (amount, textType, text) => {
  render(<Coin amount={amount} textType={textType} balanceTestId="balance" />);
  expect(screen.getByTestId('balance')).toHaveTextContent(text);
});
