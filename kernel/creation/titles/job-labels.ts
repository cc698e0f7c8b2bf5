import { createJobStatusLabel } from '@/kernel/creation/jobs/job-copy';
import { activeLocale } from '@/kernel/i18n/active-locale';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { textsIn } from '@/kernel/i18n/texts';

type KindLabel = keyof TextsOf<typeof CREATION_TEXTS>['labels']['kinds'];

const MICROAPP_KINDS = ['coding', 'code', 'app', 'lumekit', 'microapp'];

/** Jobs, works and notes name the same kinds in their own words. */
const KIND_LABELS = new Map<string, KindLabel>([
  ['visual', 'visual'],
  ['image', 'visual'],
  ['music', 'music'],
  ['audio', 'music'],
  ['video', 'video'],
  ['manga', 'manga'],
  ['comic', 'manga'],
  ['writing', 'writing'],
  ['text', 'writing'],
  ['podcast', 'podcast'],
  ['assistant', 'assistant'],
  ['analysis', 'analysis'],
  ['notes', 'notes'],
]);

/** For a kind that nobody knows, the first that its words speak of. */
const HINTS: readonly (readonly [RegExp, KindLabel])[] = [
  [/微应用|小程序|\b(?:app|microapp)\b/i, 'app'],
  [/图|画|壁纸|海报/, 'visual'],
  [/音乐|歌|曲|旋律/, 'music'],
  [/视频|动画|影片/, 'video'],
];

export function isMicroappKind(kind: string | null | undefined): boolean {
  return MICROAPP_KINDS.includes(kind ?? '');
}

/** Views hand in their locale, or the label keeps the old language. */
export function friendlyKindLabel(
  kind: string | null | undefined,
  locale: string = activeLocale(),
  hint = '',
): string {
  const known = isMicroappKind(kind) ? 'app' : KIND_LABELS.get(kind ?? '');
  const guessed = known ?? HINTS.find(([words]) => words.test(hint))?.[1];
  return textsIn(locale, CREATION_TEXTS).labels.kinds[guessed ?? 'creation'];
}

/** A job that doesn't tell is taken for one at work. */
export function friendlyStatusLabel(
  status: string | null | undefined,
  locale: string = activeLocale(),
): string {
  return createJobStatusLabel(status || 'running', locale);
}
