export enum NodeTypes {
  NORMAL_TEXT,
  BOLD_TEXT,
  UNDERLINE_TEXT,
  ITALIC_TEXT,
  IMAGE,
}

export interface TextNode {
  type: Exclude<NodeTypes, NodeTypes.IMAGE>;
  children: (string | TextNode)[];
}

export interface TemplateImage {
  url: string;
  width: number;
  height: number;
}

export interface ImageNode extends TemplateImage {
  type: NodeTypes.IMAGE;
}

export type TemplateImages = Record<string, TemplateImage>;

const TEMPLATE_SYMBOL_MAPPING = {
  '**': NodeTypes.BOLD_TEXT,
  __: NodeTypes.UNDERLINE_TEXT,
  '++': NodeTypes.ITALIC_TEXT,
} as const;

// Splitting by a pattern with a group gives the texts at even places and the groups at odd ones.
const TEMPLATE_TEXT_REGEX = /(\*\*|__|\+\+)/;
const TEMPLATE_IMAGE_REGEX = /@@(\w+)/;

/** Reads an answer: **bold**, __underlined__, ++italic++ and @@image, where each image stands alone. */
export function getParsedTree(text: string, images: TemplateImages): (TextNode | ImageNode)[] {
  return text.split(TEMPLATE_IMAGE_REGEX).flatMap<TextNode | ImageNode>((part, place) => {
    if (place % 2) return getParsedImageNode(part, images) ?? [];
    return part ? getParsedTextTree(part) : [];
  });
}

function getParsedImageNode(id: string, images: TemplateImages): ImageNode | null {
  // A record also answers to names that nobody gave it, such as "constructor".
  const image = Object.hasOwn(images, id) ? images[id] : null;
  if (!image) return null;
  const { url, width, height } = image;
  return { type: NodeTypes.IMAGE, url, width, height };
}

/**
 * A mark closes the innermost open span if that began with the same mark, and else opens one. What
 * is still open at the end stands apart, after the rest.
 */
function getParsedTextTree(text: string): TextNode[] {
  let innermost: TextNode = { type: NodeTypes.NORMAL_TEXT, children: [] };
  const open = [innermost];

  text.split(TEMPLATE_TEXT_REGEX).forEach((part, place) => {
    if (place % 2 === 0) {
      if (part) innermost.children.push(part);
      return;
    }
    const type = TEMPLATE_SYMBOL_MAPPING[part as keyof typeof TEMPLATE_SYMBOL_MAPPING];
    const parent = open.at(-2);
    if (innermost.type === type && parent) {
      parent.children.push(innermost);
      open.pop();
      innermost = parent;
    } else {
      innermost = { type, children: [] };
      open.push(innermost);
    }
  });
  return open;
}
