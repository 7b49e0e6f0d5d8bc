/*
 * Draws a header with a title and the progress, and puts the check that it is given below. It
 * holds no state of its own: the relation picks the title, the step is printed before the
 * translated total, and the back handler goes on to the header.
 */
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { SafeAreaViewWrapper } from '../../ui/SafeAreaViewWrapper';
import { useTailwind } from '../../ui/themed/useTailwind';
import type { KitServices } from './KitServices';
import { Header } from './pieces/Header';
import type { Relation } from './types';
import { useTranslation } from './useTranslation';

interface IdentityStepProps extends Pick<KitServices, 'useBackHandler'> {
  /**
   * SELF gives the title for the user's own check, anything else the one for a guardian.
   */
  relation: Relation;
  /** Of two: the card and the face. */
  step: 1 | 2;
  children: ReactNode;
}

/** The frame around each check of a person. */
export function IdentityStep({ relation, step, useBackHandler, children }: IdentityStepProps) {
  const tw = useTailwind();
  const { translate } = useTranslation();
  return (
    <SafeAreaViewWrapper style={tw.style('flex-1 bg-background')}>
      <View style={tw.style('flex-1 bg-background')}>
        <Header
          title={translate(relation === 'SELF' ? 'kyc_verification' : 'guardian_identity')}
          useBackHandler={useBackHandler}
        >
          <Text style={tw.style('body2')}>{step}</Text>
          <Text style={tw.style('body2 text-disabled')}>/{translate('steps')}</Text>
        </Header>
        {children}
      </View>
    </SafeAreaViewWrapper>
  );
}
