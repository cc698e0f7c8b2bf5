import type { JobMedia } from '@/kernel/bff/creation/creation-job';
import { normalizeCreationMediaUrl } from '@/kernel/env/media-address';

/** What a job has made, at the addresses where it is served today. */
export function placedMedia({
  mediaUrl,
  audioUrl,
  videoUrl,
  imageUrl,
  coverUrl,
}: JobMedia): JobMedia {
  const place = (url: string | undefined) => url && normalizeCreationMediaUrl(url);
  return {
    mediaUrl: place(mediaUrl),
    audioUrl: place(audioUrl),
    videoUrl: place(videoUrl),
    imageUrl: place(imageUrl),
    coverUrl: place(coverUrl),
  };
}
