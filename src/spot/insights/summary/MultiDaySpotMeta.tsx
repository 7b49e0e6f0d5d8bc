/*
 * Shows the progress of the spot as a summary row, with the status at its right end.
 */
import { Text } from 'react-native';
import { tw } from '../../../ui/tw';
import type { SpotInsightsRecord } from '../../types';
import { SummaryRow } from './SummaryRow';

/**
 * Required, so the caller must check that it is there.
 */
type MultiDaySpotMetaProps = Required<Pick<SpotInsightsRecord, 'multiDaySpotMeta'>>;

/** How far a spot of several days has come. */
export function MultiDaySpotMeta({ multiDaySpotMeta }: MultiDaySpotMetaProps) {
  // Without a hexCode the status keeps the colour of its text style.
  const { title, description, status, hexCode } = multiDaySpotMeta;
  return (
    <SummaryRow title={title} text={description}>
      <Text style={tw.style('subHeadBold', hexCode && { color: hexCode })}>{status}</Text>
    </SummaryRow>
  );
}
