import type { DynamicSpark } from '@/kernel/bff/sparks/dynamic-spark';
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import type { WonderSpark } from './sparks/wonder-spark';

type PickTexts = TextsOf<typeof WONDER_TEXTS>['picks'];

/**
 * Ideas to start a satchel with. Their ids don't depend on the language, so a kept one is recognized in all of them.
 */
export function wonderSatchelPicks({ kicker, ...texts }: PickTexts): WonderSpark[] {
  const common = { lane: 'satchel', kicker, route: 'create' } as const;
  return [
    {
      ...common,
      ...texts.signature,
      id: 'satchel.picked.signature',
      icon: 'bolt',
      tone: 'violet',
      category: 'music',
    },
    {
      ...common,
      ...texts.threeframe,
      id: 'satchel.picked.threeframe',
      icon: 'photo',
      tone: 'cyan',
      category: 'manga',
    },
    {
      ...common,
      ...texts.dossier,
      id: 'satchel.picked.dossier',
      icon: 'doc',
      tone: 'teal',
      category: 'notes',
    },
  ];
}

/** For a pool of collisions, while the platform has none. @public */
export function getColliderFallbackItems(texts: PickTexts, kicker: string): DynamicSpark[] {
  return [
    {
      ...texts.collision,
      id: 'collider-seed-1',
      kicker,
      icon: 'layers',
      tone: 'violet',
      category: 'notes',
    },
  ];
}
