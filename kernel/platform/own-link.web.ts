/** The address under which a browser comes back to a path ("oauth/callback") of this app. */
export function ownLink(path: string): string {
  return `${location.origin}/${path}`;
}
