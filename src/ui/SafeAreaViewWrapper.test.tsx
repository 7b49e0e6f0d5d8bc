/*
 * Nests wrappers and reads the edges that each one hands to `SafeAreaView`, from the outermost
 * inwards. An edge cleared by one wrapper must not be cleared again by those inside it, or the
 * page would get the same gap twice.
 */
import { render } from '@testing-library/react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SafeAreaViewWrapper } from './SafeAreaViewWrapper';
import { AT_THE_BOTTOM, SafeAreaEdges } from './safeAreaEdges';

test('a page in a sheet clears only what the sheet reaches, and a page in that page nothing more', () => {
  const { UNSAFE_getAllByType } = render(
    <SafeAreaEdges value={AT_THE_BOTTOM}>
      <SafeAreaViewWrapper>
        <SafeAreaViewWrapper />
      </SafeAreaViewWrapper>
    </SafeAreaEdges>,
  );
  const edges = UNSAFE_getAllByType(SafeAreaView).map(({ props }) => props.edges);
  expect(edges).toEqual([AT_THE_BOTTOM, []]);
});

test('under the home bar runs a list, and a button there keeps clear of it by itself', () => {
  const { UNSAFE_getAllByType } = render(
    <SafeAreaViewWrapper underHomeBar>
      <SafeAreaViewWrapper>
        <SafeAreaViewWrapper />
      </SafeAreaViewWrapper>
    </SafeAreaViewWrapper>,
  );
  const edges = UNSAFE_getAllByType(SafeAreaView).map(({ props }) => props.edges);
  // The outer wrapper leaves the bottom to the next one, which takes it, so the innermost has
  // nothing left.
  expect(edges).toEqual([['left', 'right', 'top'], ['bottom'], []]);
});
