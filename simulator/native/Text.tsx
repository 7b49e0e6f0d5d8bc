import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { Text as WebText } from 'react-native-web';

interface Line {
  text: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

type TextProps = ComponentProps<typeof WebText> & {
  onTextLayout?: (event: { nativeEvent: { lines: Line[] } }) => void;
};

/** The browser breaks lines without saying where, so the phone looks at each letter's place. */
function readLines(element: HTMLElement): Line[] {
  const lines: Line[] = [];
  const letter = document.createRange();
  const walker = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const node = walker.currentNode as Text;
    for (let index = 0; index < node.length; index++) {
      letter.setStart(node, index);
      letter.setEnd(node, index + 1);
      const { x, y, width, height } = letter.getBoundingClientRect();
      const line = lines.at(-1);
      // A line break, or a blank at the end of a line, has no place of its own.
      if (line && (!height || y < line.y + line.height / 2)) {
        line.text += node.data[index];
        line.width = Math.max(line.width, x + width - line.x);
      } else {
        lines.push({ text: node.data[index] ?? '', x, y, width, height });
      }
    }
  }
  return lines;
}

function MeasuredText({ onTextLayout, ...props }: TextProps) {
  const element = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    if (element.current) onTextLayout?.({ nativeEvent: { lines: readLines(element.current) } });
  });
  return <WebText {...props} ref={element as never} />;
}

export function Text(props: TextProps) {
  return props.onTextLayout ? <MeasuredText {...props} /> : <WebText {...props} />;
}
