/** Questions and answers about levels and challenges. */
export function FAQPage() {
  return null;
}
