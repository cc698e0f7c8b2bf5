/*
 * Builds the system prompt for rewording from a hint that depends on the scene and an instruction
 * shared by all scenes.
 */
import { activeLocale } from '@/kernel/i18n/active-locale';
import { PROMPTS_TEXTS } from '@/kernel/i18n/english/prompts';
import { textsIn } from '@/kernel/i18n/texts';
import { interpolate } from '@/kernel/i18n/translate';
import type { RefineContext } from './refine-context';

/** What the model is told to do with the request. */
export function refineSystemPrompt({ scene, kind, locale }: RefineContext): string {
  const texts = textsIn(locale ?? activeLocale(), PROMPTS_TEXTS).refine;
  // A kind made of spaces counts as none, so the default hint is used.
  const wanted = kind?.trim();
  const create = wanted ? interpolate(texts.createWithKind, { kind: wanted }) : texts.createDefault;
  const hints = { create, 'note-chat': texts.noteChat, assistant: texts.assistantChat };
  return hints[scene] + texts.instruction;
}
