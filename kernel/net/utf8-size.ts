/** The bytes of a text as it is sent. */
export function utf8Size(text: string): number {
  return new TextEncoder().encode(text).length;
}
