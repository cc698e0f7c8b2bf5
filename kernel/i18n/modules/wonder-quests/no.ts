/*
 * Holds the Norwegian wonder quests, six tasks in different media from picture to app.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * The accent in "én tapt sokk" marks the number one rather than the article. "den" in the moon
 * description points back to "månen" in the title, so the two strings depend on each other
 * although they are separate fields.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Bilde',
    title: 'En dør for musa',
    description: 'Tegn byens minste dør og antyd hvem som bor bak den',
  },
  kettle: {
    badge: 'Musikk',
    title: 'Ouverture for kjele',
    description: 'Tretti sekunder musikk som begynner med en plystrende kjele',
  },
  sock: {
    badge: 'Film',
    title: 'Der sokkene går',
    description: 'En ti sekunders film om det store eventyret til én tapt sokk',
  },
  bus: {
    badge: 'Tegneserie',
    title: 'Helten på buss ni',
    description: 'Fire ruter om en som redder morgenen med en billett til overs',
  },
  moon: {
    badge: 'Tekst',
    title: 'Et brev til månen',
    description: 'Fem linjer om hva den har gått glipp av her nede i det siste',
  },
  plant: {
    badge: 'App',
    title: 'En radio for planter',
    description: 'En liten app som hilser på plantene dine og minner deg på å vanne',
  },
};
