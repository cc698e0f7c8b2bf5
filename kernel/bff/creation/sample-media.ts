import { buildSettings } from '@/kernel/env/build-settings';
import type { CreationKind } from './creation-job';

const PREVIEW_SCHEME = /^orvanta-preview:/i;

const SAMPLES: Partial<Record<CreationKind, string>> = {
  music: buildSettings.sampleAudioUrl,
  podcast: buildSettings.sampleAudioUrl,
  video: buildSettings.sampleVideoUrl,
};

/** What stands in for the media of a work that is only shown. There are no sample pictures. */
export function showcaseMediaUrl(kind: CreationKind): string | undefined {
  return SAMPLES[kind];
}

/** Only holds the place of a medium, and is never played itself. */
export function isPreviewSchemeUrl(url: string): boolean {
  return PREVIEW_SCHEME.test(url.trim());
}

/** A sample stays one with another query. */
export function isSampleMediaUrl(url: string): boolean {
  const file = withoutQuery(url.trim());
  return (
    isPreviewSchemeUrl(url) ||
    Object.values(SAMPLES).some((sample) => sample !== '' && withoutQuery(sample) === file)
  );
}

export function withoutQuery(url: string): string {
  return url.replace(/#.*$/s, '').replace(/\?.*$/s, '');
}
