/*
 * Renders two cards on one stage inside a router and reads their texts to see which of them counts
 * as visible. A card is in view when the list has noted it, its category is active and the
 * explorer's own path is on top, and the test takes these conditions away one at a time.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createLocation, type MemoryHistory } from '../../app/router/history';
import { Router, useHistory } from '../../app/router/Router';
import { CardStage, useIsInView, useNoteInView } from './stage';

/**
 * Both are caught while a card renders, so the test can navigate and report scrolling from outside
 * the tree.
 */
let history: MemoryHistory;
let noteInView: ReturnType<typeof useNoteInView>;

function Card({ id }: { id: string }) {
  history = useHistory();
  noteInView = useNoteInView();
  return <Text>{useIsInView(id) ? id : 'resting'}</Text>;
}

const page = (isActive: boolean) => (
  <Router first={createLocation('/live-explorer/home')}>
    <CardStage isActive={isActive}>
      <Card id="card-1" />
      <Card id="card-2" />
    </CardStage>
  </Router>
);
const shown = () => screen.getAllByText(/./).map(({ props }) => props.children);

test('cards move only while somebody can see them', () => {
  const { rerender } = render(page(true));
  act(() => noteInView([{ cardId: 'card-2', cardType: 'STATIC_BANNER' }]));
  expect(shown()).toEqual(['resting', 'card-2']);

  // The longer path no longer matches the explorer's route, so the stage closes but keeps its
  // noted cards. That is why card-2 is back after goBack without a new note.
  act(() => history.push('/live-explorer/home/schedule-livestream/1'));
  expect(shown()).toEqual(['resting', 'resting']);
  act(() => history.goBack());
  expect(shown()).toEqual(['resting', 'card-2']);

  rerender(page(false));
  expect(shown()).toEqual(['resting', 'resting']);
});
