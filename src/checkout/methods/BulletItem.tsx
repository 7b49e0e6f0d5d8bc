/*
 * Lays out one line of a list, with the bullet in a column of its own.
 */
import { Text, View } from 'react-native';
import { tw } from '../../ui/tw';
import { billingLook } from './billingLook';

/**
 * Without shrink a long text would run past the edge instead of wrapping beside its bullet.
 */
export const BulletItem = ({ text }: { text: string }) => (
  <View style={tw.style('flex-row pl-2')}>
    <Text style={tw.style(billingLook.text)}>{'• '}</Text>
    <Text style={tw.style(billingLook.text, 'shrink')}>{text}</Text>
  </View>
);
