import { useState } from 'react';
import { Text, View } from 'react-native';
import { type StyleInput, tw } from '../../ui/tw';
import { ParagraphType } from '../enums';
import type { WalletDescription } from '../types';
import { ExplainerVideoButton } from './ExplainerVideoButton';
import { Paragraph } from './Paragraph';

interface DescriptionProps {
  data: WalletDescription;
  /** Opens the whole text, even one that the server wants closed. */
  enforceExpandedView?: boolean;
  /** The text class of the heading and of questions. */
  headingStyle?: string;
  /** The text class of all else. */
  textStyle?: string;
  containerStyle?: StyleInput;
}

/** Newer servers may send others. Closed, the first one is to show something, and lead to the rest. */
const knownTypes: string[] = Object.values(ParagraphType);

/** A text with a heading, of which only the first paragraph may show until the user wants more. */
export function Description({
  data: { heading, headingVideo, paragraphs = [], initiallyCollapsed },
  enforceExpandedView = false,
  headingStyle = 'subHeadBold',
  textStyle = 'subHead',
  containerStyle,
}: DescriptionProps) {
  const [isExpanded, setIsExpanded] = useState(enforceExpandedView || !initiallyCollapsed);
  const known = paragraphs.filter(({ type }) => knownTypes.includes(type));
  return (
    <View style={tw.style(containerStyle)}>
      <View style={tw.style('between-h mb-2')}>
        <Text style={tw.style(headingStyle, 'shrink')}>{heading}</Text>
        {headingVideo && <ExplainerVideoButton data={headingVideo} />}
      </View>
      {(isExpanded ? known : known.slice(0, 1)).map((paragraph, place) => (
        <Paragraph
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes its order
          key={place}
          {...paragraph}
          headingStyle={headingStyle}
          textStyle={textStyle}
          onMore={isExpanded ? undefined : () => setIsExpanded(true)}
        />
      ))}
    </View>
  );
}
