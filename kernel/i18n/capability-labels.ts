import { activeLocale } from './active-locale';
import { CAPABILITY_LABELS_TEXTS } from './english/capability-labels';
import { normalizeSupportedLocale } from './locale';
import { textsIn } from './texts';

/** Names that apps have in their descriptions for what is registered under another id. */
const OTHER_NAMES: Readonly<Record<string, string>> = {
  'ai.image.generate': 'system.ai.image.generate',
  'ai.vision.analyze': 'system.ai.image.describe',
  'ai.video.generate': 'system.ai.video.generate',
  'ai.code.generate': 'system.ai.code.generate',
};

/** What a capability is called in a language. One that has no name here brings its own, in Chinese or in English. */
export function resolveCapabilityLabel(
  id: string,
  label?: string,
  labelEn?: string,
  locale: string = activeLocale(),
): string {
  const labels: Readonly<Record<string, string>> = textsIn(locale, CAPABILITY_LABELS_TEXTS);
  const known = Object.hasOwn(OTHER_NAMES, id) ? (OTHER_NAMES[id] ?? id) : id;
  if (Object.hasOwn(labels, known)) return labels[known] ?? id;
  const isChinese = normalizeSupportedLocale(locale).startsWith('zh');
  return (isChinese ? label || labelEn : labelEn || label) || id;
}

/** The name by which hosts know it. @public */
export const resolveCapabilityLabelI18n = resolveCapabilityLabel;
