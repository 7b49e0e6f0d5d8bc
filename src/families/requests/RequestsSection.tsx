/** Who asks the owner to join. */
export function RequestsSection() {
  return null;
}
