import type { JobMedia } from '@/kernel/bff/creation/creation-job';

const MEDIA = ['mediaUrl', 'audioUrl', 'videoUrl', 'imageUrl', 'coverUrl'] as const;

/** The record without media that stand inside of their address: a few of them fill a device's store. */
export function withoutInlineMedia<T extends JobMedia>(record: T): T {
  const light = { ...record };
  for (const field of MEDIA) {
    if (light[field]?.startsWith('data:')) delete light[field];
  }
  return light;
}
