/** What is wrong with a text that was typed. Blanks alone are nothing: they don't get sent. */
export function checkText(
  translate: (key: string) => string,
  text: string,
  name: string,
  pattern?: RegExp,
): string | undefined {
  const say = (key: string) => translate(key).replace('%value%', () => name);
  if (!text.trim()) return say('enter_name');
  return pattern?.test(text.trim()) === false ? say('enter_valid_name') : undefined;
}
