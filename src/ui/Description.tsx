import { useState } from 'react';
import { Text, type TextLayoutLine } from 'react-native';
import { translate } from '../app/texts';
import { type StyleInput, tw } from './tw';

// Its blanks must not break, or the label would start a line of its own.
const SEE_MORE = translate('seeMore').replaceAll(' ', '\u00A0');
/** Makes room for the label, the dots before it and letters wider than those it replaces. */
const TAKEN_BY_LABEL = SEE_MORE.length + 8;

interface DescriptionProps {
  text: string;
  /** A text that fills this many lines is clipped. */
  noOfLines?: number;
  style?: StyleInput;
  seeMoreStyle?: StyleInput;
}

/** A long text, clipped to its first lines until it is pressed. */
export function Description({ text, noOfLines = 2, style, seeMoreStyle }: DescriptionProps) {
  const [clipLength, setClipLength] = useState<number | null>(null);
  const [isExpanded, setIsExpanded] = useState(false);
  const textStyle = tw.style('body2', style);

  function clip(lines: TextLayoutLine[]) {
    if (lines.length < noOfLines) return;
    const shown = lines.slice(0, noOfLines).map((line) => line.text);
    setClipLength(Math.max(shown.join('').length - TAKEN_BY_LABEL, 0));
  }

  if (clipLength === null) {
    return (
      <Text style={textStyle} onTextLayout={({ nativeEvent }) => clip(nativeEvent.lines)}>
        {text}
      </Text>
    );
  }
  return (
    <Text style={textStyle} suppressHighlighting onPress={() => setIsExpanded(!isExpanded)}>
      {isExpanded ? text : cut(text, clipLength)}
      <Text style={tw.style('body2Bold', seeMoreStyle)}>
        {isExpanded ? ' \n...less' : ` ...${SEE_MORE}`}
      </Text>
    </Text>
  );
}

/** An emoji is two characters long: half of one would show as a broken sign. */
function cut(text: string, length: number): string {
  return text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');
}
