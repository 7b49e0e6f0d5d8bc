export function Challenges() {
  return null;
}
