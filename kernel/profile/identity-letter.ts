/** Stands where a picture of the person would. */
export function identityLetter(name: string): string {
  // A whole character: an emoji is more than one unit long.
  const [first = 'A'] = name.trim();
  return first.toUpperCase();
}
