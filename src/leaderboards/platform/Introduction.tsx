/*
 * Puts the optional description above the banners; an empty description is turned into false, so
 * no bare string is rendered outside a Text.
 */
import { Text } from 'react-native';
import { tw } from '../../ui/tw';
import type { LeaderboardConfig } from '../types';
import { Banners } from './Banners';

/** Scrolls away above the tabs. */
export function Introduction({ description, carousel }: NonNullable<LeaderboardConfig['assets']>) {
  return (
    <>
      {!!description && (
        <Text style={tw.style('subHead text-disabled text-center px-4 pb-3')}>{description}</Text>
      )}
      <Banners images={carousel} />
    </>
  );
}
