/*
 * Draws the markup of an answer as native views. The parser gives a flat list of blocks, each an
 * image or a tree of text spans; blocks are stacked in a `View`, and spans become nested `Text`
 * elements.
 */
import { type ReactNode, useMemo } from 'react';
import { Text, View } from 'react-native';
import { StyledImage } from '../StyledImage';
import { tw } from '../tw';
import {
  getParsedTree,
  type ImageNode,
  NodeTypes,
  type TemplateImages,
  type TextNode,
} from './markup';

interface TemplateRendererProps {
  text: string;
  images?: TemplateImages;
}

/**
 * One shared object, because a fresh `{}` as the default would differ on each drawing and make
 * `useMemo` parse the text again.
 */
const NO_IMAGES: TemplateImages = {};

/** An answer with its spans and images, one block under the other. */
export function TemplateRenderer({ text, images = NO_IMAGES }: TemplateRendererProps) {
  const blocks = useMemo(() => getParsedTree(text, images), [text, images]);
  return (
    <View>
      {blocks.map((block, place) =>
        block.type === NodeTypes.IMAGE
          ? renderImage(block, place)
          : renderText(block, place, 'body2'),
      )}
    </View>
  );
}

// Nested spans inherit the rest of their look, so each adds its own mark only.
const MARKS: Record<TextNode['type'], string> = {
  [NodeTypes.NORMAL_TEXT]: '',
  [NodeTypes.BOLD_TEXT]: 'font-primaryBold',
  [NodeTypes.UNDERLINE_TEXT]: 'underline',
  [NodeTypes.ITALIC_TEXT]: 'italic',
};

/**
 * Calls itself for spans within spans. Only the outermost text gets `body2`: for `**a ++b++**`
 * that one holds a bold `Text`, which holds "a " and an italic `Text`.
 */
function renderText({ type, children }: TextNode, place: number, textClass = ''): ReactNode {
  return (
    <Text key={place} style={tw.style(textClass, MARKS[type])}>
      {children.map((child, at) => (typeof child === 'string' ? child : renderText(child, at)))}
    </Text>
  );
}

/**
 * The size is the one given with the image. In a narrower row `shrink` reduces the width, and
 * `contain` then keeps the picture's proportions.
 */
function renderImage({ url, width, height }: ImageNode, place: number): ReactNode {
  return (
    <View key={place} style={tw.style('flex-row justify-center my-3')}>
      <StyledImage url={url} resizeMode="contain" style={[{ width, height }, 'shrink']} />
    </View>
  );
}
