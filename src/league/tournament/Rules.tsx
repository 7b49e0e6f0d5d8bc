/*
 * Shows a tournament's rules and its terms under two headings, each of which unfolds on its own.
 * `Folded` holds the open state of one section and passes it to the arrow button, whose press
 * flips it.
 */
import { memo, type ReactNode, useReducer } from 'react';
import { Text, View } from 'react-native';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { TournamentDetails } from '../types';
import { ArrowButton } from './ArrowButton';
import { SectionTitle } from './SectionTitle';

/**
 * Neither may be missing: `Tournament` draws this part only when it has both.
 */
interface RulesProps {
  rules: NonNullable<TournamentDetails['rules']>;
  tnc: NonNullable<TournamentDetails['tnc']>;
}

/** The same for both sides, and folded away at first. */
export const Rules = memo(function Rules({ rules, tnc }: RulesProps) {
  return (
    <View style={tw.style('px-4 pt-2')}>
      <Folded title="Rules">
        {rules.map(({ img, title, desc }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a rule is known by its place alone
          <View key={index} style={tw.style('flex-row items-center mt-4')}>
            <StyledImage url={img} accessible={false} resizeMode="contain" style="w-12 h-12 mr-4" />
            <View style={tw.style('flex-1')}>
              <Text style={tw.style('body2Bold text-white')}>{title}</Text>
              <Text style={tw.style('subHead')}>{desc}</Text>
            </View>
          </View>
        ))}
      </Folded>
      <Folded title="Terms & Conditions">
        {tnc.map((text, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same
          <Text key={index} style={tw.style('subHead mt-3')}>
            {text}
          </Text>
        ))}
      </Folded>
    </View>
  );
});

/**
 * The children are mounted only while the section is open, so the rules' pictures aren't drawn
 * before that, and folding unmounts them again.
 */
function Folded({ title, children }: { title: string; children: ReactNode }) {
  // The reducer ignores what it is called with, so `toggle` can serve as press handler directly.
  // It also stays the same function between renders, which lets the memoised `ArrowButton` skip
  // needless ones.
  const [isOpen, toggle] = useReducer((open: boolean) => !open, false);
  return (
    <View style={tw.style('pt-6')}>
      <View style={tw.style('between-h')}>
        <SectionTitle title={title} />
        <ArrowButton onPress={toggle} isActive={isOpen} label={title} />
      </View>
      {isOpen && children}
    </View>
  );
}
