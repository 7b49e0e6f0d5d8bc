/**
 * Shapes words for display; a count of 1 or less, zero included, leaves the word in the singular.
 */
export function getFormattedPluralString(count: number, word: string, suffix = 's'): string {
  return count > 1 ? word + suffix : word;
}

/**
 * Lowers the rest too: "zubi BLUE" becomes "Zubi blue".
 */
export function capitalize(text: string): string {
  return text.charAt(0).toLocaleUpperCase() + text.slice(1).toLocaleLowerCase();
}

export function pluralAndCapitalize(text: string): string {
  return capitalize(`${text}s`);
}
