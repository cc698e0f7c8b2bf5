const ENDINGS = {
  picture: /\.(?:png|jpe?g|gif|webp|avif|svg)(?:[?#]|$)/i,
  sound: /\.(?:mp3|wav|m4a|aac|ogg|flac|opus)(?:[?#]|$)/i,
  film: /\.(?:mp4|webm|mov|m4v)(?:[?#]|$)/i,
};
type MediaKind = keyof typeof ENDINGS;

/** What the file is, as far as its address tells: the cover of a song may be the song itself. */
export function mediaKindOf(address: string | null | undefined): MediaKind | null {
  const kinds = Object.keys(ENDINGS) as MediaKind[];
  return kinds.find((kind) => ENDINGS[kind].test(address ?? '')) ?? null;
}

/** The address when it can be drawn. Many pictures don't say that they are one. */
export function drawableCover(address: string | null | undefined): string | undefined {
  const kind = mediaKindOf(address);
  return address && (kind === null || kind === 'picture') ? address : undefined;
}
