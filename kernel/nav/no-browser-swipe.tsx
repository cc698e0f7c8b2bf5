/** Phones leave sideways swipes to the app. */
export function NoBrowserSwipe() {
  return null;
}
