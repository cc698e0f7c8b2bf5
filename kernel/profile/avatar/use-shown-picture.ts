import { useState } from 'react';

/** The address of a picture until it turns out that it can't be shown; null then. */
export function useShownPicture(uri: string | null) {
  const [failed, setFailed] = useState<string | null>(null);
  return { picture: uri === failed ? null : uri, noteFailure: () => setFailed(uri) };
}
