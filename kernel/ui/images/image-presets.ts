/** For `cachePolicy` and `transitionMs`: thumbnails in lists, and large previews. @public */
export const LIST_CACHE_POLICY = 'memory-disk';
/** For large previews. @public */
export const PREVIEW_CACHE_POLICY = 'disk';
/** For thumbnails in lists. @public */
export const LIST_TRANSITION_MS = 120;
/** For large previews. @public */
export const PREVIEW_TRANSITION_MS = 180;

export interface ImageHashes {
  thumbhash?: string | null;
  blurhash?: string | null;
}

/** The one hash to show while a picture loads. */
export function hashPlaceholder({
  thumbhash,
  blurhash,
}: ImageHashes): { thumbhash: string } | { blurhash: string } | undefined {
  const thumb = thumbhash?.trim();
  if (thumb) return { thumbhash: thumb };
  const blur = blurhash?.trim();
  return blur ? { blurhash: blur } : undefined;
}
