/** A wheel that may be spun once in each window of time. */
export function Spinwheel() {
  return null;
}
