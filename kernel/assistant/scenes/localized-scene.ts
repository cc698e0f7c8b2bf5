/** For lists of scenes to choose from. @public */

import { type AiSceneId, getSceneMeta } from '@/kernel/assistant/prompts/scene-catalog';
import { activeLocale } from '@/kernel/i18n/active-locale';
import { PROMPTS_TEXTS } from '@/kernel/i18n/english/prompts';
import type { LocaleCode } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';

interface SceneTexts {
  name: string;
  description: string;
  badge: string;
}

export interface LocalizedSceneMeta extends SceneTexts {
  scene: string;
  recommendedModel: string;
  defaultMaxTokens: number;
}

/** In English unless a language is named, whatever the app speaks. */
export function getLocalizedSceneMeta(
  scene: string,
  locale: LocaleCode = 'en',
): LocalizedSceneMeta {
  const meta = getSceneMeta(scene);
  return {
    scene: meta.scene,
    name: meta.englishName,
    description: meta.descriptionEn,
    badge: meta.badgeEn,
    ...resolveSceneMetaI18n(scene, locale),
    recommendedModel: meta.recommendedModel,
    defaultMaxTokens: meta.defaultMaxTokens,
  };
}

/** Empty for a scene that the catalog lacks. */
export function resolveSceneMetaI18n(scene: string, locale?: string): Partial<SceneTexts> {
  const texts = textsIn(locale || activeLocale(), PROMPTS_TEXTS).scenes;
  return Object.hasOwn(texts, scene) ? texts[scene as AiSceneId] : {};
}
