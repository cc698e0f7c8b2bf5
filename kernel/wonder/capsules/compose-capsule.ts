/*
 * Turns a capsule, a mood and a shape into one spark without storing anything. In English, study
 * with tender and music becomes capsule.study.tender.music, titled "Study hour · A score".
 */
import type { LocaleCode } from '@/kernel/i18n/locale';
import { interpolate } from '@/kernel/i18n/translate';
import type { WonderSpark } from '@/kernel/wonder/sparks/wonder-spark';
import type { CapsuleMood, CapsuleShape, CapsuleTexts, WonderCapsule } from './capsules';

/** The same choice always gets the same id, so that the satchel recognizes it in every language. */
export function composeCapsuleSpark(
  { prompt }: CapsuleTexts,
  locale: LocaleCode,
  { id, icon, tone, label, hint, scene, brief }: WonderCapsule,
  mood: CapsuleMood,
  shape: CapsuleShape,
): WonderSpark {
  // Both Chinese locales join the title without spaces around the dot. The body keeps its spaces
  // in every language.
  const dot = locale === 'zh' || locale === 'zh-Hant' ? '·' : ' · ';
  return {
    id: `capsule.${id}.${mood.id}.${shape.id}`,
    lane: 'capsule',
    kicker: mood.label,
    title: `${label}${dot}${shape.label}`,
    body: `${shape.hint} · ${hint}`,
    prompt: interpolate(prompt, { noun: shape.noun, scene, line: mood.line, brief }),
    icon,
    tone,
    category: shape.id,
    route: 'create',
  };
}
