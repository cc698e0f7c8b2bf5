/** The sample pictures of the stand-in backend. */
export function cover(file: string): string {
  return `${process.env.EXPO_PUBLIC_CDN_BASE_URL ?? ''}/covers/${file}`;
}
