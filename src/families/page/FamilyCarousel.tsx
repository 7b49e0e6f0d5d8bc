/** The banners of a family. */
export function FamilyCarousel() {
  return null;
}
