export function VGFAQScreen() {
  return null;
}
