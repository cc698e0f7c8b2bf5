import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PLAY_TEXTS } from '@/kernel/i18n/english/wonder-play';
import { canSeedComposer } from '@/kernel/surfaces/links/create-links';

export type ModifierId = keyof TextsOf<typeof WONDER_PLAY_TEXTS>['alchemy']['chips'];

/** What each touch adds to a prompt, in the language in which the image models know it. */
export const MODIFIER_CHIPS: readonly { id: ModifierId; promptSuffix: string }[] = [
  {
    id: 'film-grain',
    promptSuffix: ', 8K cinematic resolution, 35mm film grain, analog texture',
  },
  {
    id: 'tyndall',
    promptSuffix: ', cinematic tyndall effect, volumetric god rays, soft haze',
  },
  {
    id: 'cyber-contrast',
    promptSuffix: ', high contrast, stark neon rim highlights, deep dramatic shadows',
  },
  {
    id: 'zen-space',
    promptSuffix: ', ample negative space, clean minimalism, breathing composition',
  },
  {
    id: 'holographic',
    promptSuffix: ', holographic depth of field, shallow optical bokeh, chromatic aberration',
  },
];

/** In the order in which the user has chosen them. */
export function synthesizeAlchemyPrompt(prompt: string, chosen: readonly ModifierId[]): string {
  const suffixes = chosen.map((id) => MODIFIER_CHIPS.find((chip) => chip.id === id)?.promptSuffix);
  return prompt + suffixes.join('');
}

/** One more or one less. What the composer could no longer hold is not taken. */
export function toggleModifier(
  prompt: string,
  chosen: readonly ModifierId[],
  id: ModifierId,
): readonly ModifierId[] {
  if (chosen.includes(id)) return chosen.filter((other) => other !== id);
  const more = [...chosen, id];
  return canSeedComposer(synthesizeAlchemyPrompt(prompt, more)) ? more : chosen;
}
