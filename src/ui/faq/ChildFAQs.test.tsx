/*
 * Presses questions in a rendered list and checks which answers are on show. Closed rows don't
 * draw their answer, so looking for its text is enough.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ChildFAQs } from './ChildFAQs';

const openAnswers = () =>
  ['Buy them.', 'In a week.'].filter((answer) => screen.queryByText(answer) !== null);
const press = (question: string) => fireEvent.press(screen.getByText(question));

test('opens one answer at a time', () => {
  render(
    <ChildFAQs
      data={[
        { questionId: 'a', question: 'How do I get coins?', answer: 'Buy them.' },
        { questionId: 'b', question: 'When do they expire?', answer: 'In a week.', images: null },
        { questionId: 'c', question: 'Why?' },
      ]}
    />,
  );
  expect(openAnswers()).toEqual([]);
  press('How do I get coins?');
  expect(openAnswers()).toEqual(['Buy them.']);
  press('When do they expire?');
  expect(openAnswers()).toEqual(['In a week.']);
  // A second press on the open question closes it and leaves none open.
  press('When do they expire?');
  expect(openAnswers()).toEqual([]);
  press('Why?');
  // This entry has no answer to look for, so its open row is recognised by the test id.
  expect(screen.getByTestId('selected-FAQ')).toBeTruthy();
});

test('a list that has not come yet shows nothing', () => {
  render(<ChildFAQs />);
  expect(screen.toJSON()).toBeNull();
});
