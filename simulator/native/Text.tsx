import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text as WebText } from 'react-native-web';

interface Line {
  text: string;
  x: number;
  y: number;
  width: number;
  height: number;
}

type TextProps = ComponentProps<typeof WebText> & {
  adjustsFontSizeToFit?: boolean;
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

const SMALLEST_FONT = 4;

/** Makes the letters smaller until the text has room, as a phone does. */
function shrinkToFit(element: HTMLElement, fontSize: number) {
  const letters = document.createRange();
  letters.selectNodeContents(element);
  const isCut = () => {
    const [needed, room] = [letters.getBoundingClientRect(), element.getBoundingClientRect()];
    // Letters may stand out of their line a little.
    return needed.width > room.width + 0.1 || needed.height > room.height * 1.5;
  };
  let size = fontSize;
  element.style.fontSize = `${size}px`;
  while (size > SMALLEST_FONT && isCut()) {
    size -= 0.5;
    element.style.fontSize = `${size}px`;
  }
}

function FittingText({ adjustsFontSizeToFit: _, ...props }: TextProps) {
  const text = useRef<HTMLElement>(null);
  const { fontSize = 14 } = StyleSheet.flatten(props.style) ?? {};
  useLayoutEffect(() => {
    const element = text.current;
    if (!element) return;
    // It also tells of the first size, before that is seen.
    const room = new ResizeObserver(() => shrinkToFit(element, fontSize));
    room.observe(element);
    return () => room.disconnect();
  });
  return <WebText {...props} ref={text as never} />;
}

export function Text(props: TextProps) {
  if (props.adjustsFontSizeToFit) return <FittingText {...props} />;
  return props.onTextLayout ? <MeasuredText {...props} /> : <WebText {...props} />;
}
