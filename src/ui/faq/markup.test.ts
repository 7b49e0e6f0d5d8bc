/*
 * Runs answers through `getParsedTree` and compares the resulting blocks, written as short
 * strings, with the expected ones. Each block is an entry of its own, so a span left open shows up
 * separately.
 */
import { getParsedTree, type ImageNode, NodeTypes, type TextNode } from './markup';

const images = {
  banner: { url: 'banner.png', width: 300, height: 80 },
  // The server may tell more of an image than is asked for.
  pic__x__: { url: 'pic.png', width: 10, height: 10, type: 'png' },
};

/** Writes a node as <b>text</b>, and an image as its address. */
function write(node: string | TextNode | ImageNode): string {
  if (typeof node === 'string') return node;
  if (node.type === NodeTypes.IMAGE) return node.url;
  const content = node.children.map(write).join('');
  // 1, 2 and 3 are the enum values of bold, underlined and italic, so this table depends on the
  // order in `NodeTypes`.
  const tag = { [NodeTypes.NORMAL_TEXT]: '', 1: 'b', 2: 'u', 3: 'i' }[node.type];
  return tag ? `<${tag}>${content}</${tag}>` : content;
}

// In `**a __b** c__` the second `**` meets an open underline and so opens another bold span, and
// the last `__` meets that one and opens an empty underline. Nothing gets closed, which leaves
// five blocks. Images split the text first, so marks on either side of one never pair up.
test.each([
  ['', []],
  ['a **b** c', ['a <b>b</b> c']],
  ['**a ++b++** __c__', ['<b>a <i>b</i></b> <u>c</u>']],
  ['a **b', ['a ', '<b>b</b>']],
  ['**a __b** c__', ['', '<b>a </b>', '<u>b</u>', '<b> c</b>', '<u></u>']],
  ['***', ['', '<b>*</b>']],
  ['****', ['<b></b>']],
  [' two\n\nlines ', [' two\n\nlines ']],
  ['x @@banner y', ['x ', 'banner.png', ' y']],
  ['@@pic__x__', ['pic.png']],
  ['**one @@banner two**', ['', '<b>one </b>', 'banner.png', ' two', '<b></b>']],
  ['x @@missing y', ['x ', ' y']],
  ['a@@ b@@', ['a@@ b@@']],
  ['a @@constructor b @@__proto__', ['a ', ' b ']],
  ['<b>a</b> [b](c) {{d}}', ['<b>a</b> [b](c) {{d}}']],
])('%j', (text, blocks) => {
  expect(getParsedTree(text, images).map(write)).toEqual(blocks);
});
