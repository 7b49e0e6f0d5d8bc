export function FAQ() {
  return null;
}
