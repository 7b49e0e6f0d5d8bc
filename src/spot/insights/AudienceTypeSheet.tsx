/*
 * Shows an audience in a sheet, in one of two forms. With targeting, audienceRows turns the
 * description into rows of label and value; without it, the description appears as plain text.
 */
import { ScrollView, Text, View } from 'react-native';
import { tw } from '../../ui/tw';
import { SpotSheet } from '../sheets/SpotSheet';
import type { Audience } from '../types';
import { audienceRows } from './audienceRows';

interface AudienceTypeSheetProps {
  audienceType?: Audience;
  onClose: () => void;
}

/** How the audience was chosen. */
export function AudienceTypeSheet({ audienceType = {}, onClose }: AudienceTypeSheetProps) {
  // Only an explicit false turns targeting off. Without an audience, title and description are
  // undefined and the form with rows is used.
  const { title, sheetDescription, targeting = true } = audienceType;
  // A label Age with the value 18-24 reads "Age : 18-24"; without a value the label stands alone.
  return (
    <SpotSheet title={title} onClose={onClose} closeTestID="closeAudienceSheet">
      <ScrollView
        alwaysBounceVertical={false}
        style={tw.style('grow-0')}
        contentContainerStyle={tw.style('gap-3 px-4 pt-2 pb-6')}
      >
        {targeting ? (
          audienceRows(sheetDescription).map(({ label, value }, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two rows may say the same
            <View key={place} style={tw.style('flex-row')}>
              <Text style={tw.style('body2 text-white')}>{value ? `${label} : ` : label}</Text>
              <Text style={tw.style('body2light text-disabled flex-1')}>{value}</Text>
            </View>
          ))
        ) : (
          <Text style={tw.style('body2light text-disabled')}>{sheetDescription}</Text>
        )}
      </ScrollView>
    </SpotSheet>
  );
}
