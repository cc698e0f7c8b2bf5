import { normalizeCreationMediaUrl } from '@/kernel/env/media-address';
import type { CreationWork } from './creation-work';
import { workMediaKind } from './work-kinds';

const SOUNDS_AND_FILMS = /^(?:mp3|wav|m4a|aac|ogg|flac|opus|mp4|webm|mov|m4v)$/;
const PICTURES = /^(?:png|jpg|jpeg|gif|webp|avif|svg)$/;
const PICTURE_FOLDER = /\/(?:images?|covers?|thumbs?|posters?)\//i;

/** The address of a picture that can stand for the work; empty when it has none. */
export function resolveWorkCover({
  kind,
  coverUrl,
  imageUrl,
  mediaUrl,
}: Pick<CreationWork, 'kind' | 'coverUrl' | 'imageUrl' | 'mediaUrl'>): string {
  const isPicture = workMediaKind(kind) === 'image';
  const cover =
    [coverUrl, imageUrl].find((url) => url && mayBePicture(url, true)) ??
    (mediaUrl && mayBePicture(mediaUrl, isPicture) ? mediaUrl : '');
  return cover && normalizeCreationMediaUrl(cover.trim());
}

/** Many addresses don't tell what they lead to. For those `whenUntold` decides. */
function mayBePicture(url: string, whenUntold: boolean): boolean {
  if (/^data:/i.test(url)) return /^data:image\//i.test(url);
  const file = url.trim().replace(/[#?].*$/s, '');
  const ending = /\.([^.]*)$/.exec(file)?.[1]?.toLowerCase() ?? '';
  if (SOUNDS_AND_FILMS.test(ending)) return false;
  if (PICTURES.test(ending) || PICTURE_FOLDER.test(url)) return true;
  // A slash after the last dot means that the dot belongs to the path, and the file has no extension.
  return whenUntold && (ending === '' || ending.includes('/'));
}
