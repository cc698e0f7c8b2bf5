/** One of the app's schemes. Nothing stands between it and the path, in a development build either. */
const SCHEME = 'revididavu';

/** The address under which the system hands a path ("oauth/callback") back to this app. */
export function ownLink(path: string): string {
  return `${SCHEME}://${path}`;
}
