/*
 * Gives the six wonder quests in German, each naming the kind of work in its badge and the task in
 * its description.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * The moon description says "er" because "Mond" is masculine; a different noun in the title would
 * need a different pronoun. The reader is addressed informally throughout, as in "Zeichne", "deine
 * Pflanzen" and "dich".
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Bild',
    title: 'Eine Tür für die Maus',
    description: 'Zeichne die kleinste Tür der Stadt und deute an, wer dahinter wohnt',
  },
  kettle: {
    badge: 'Musik',
    title: 'Kessel-Ouvertüre',
    description: 'Dreißig Sekunden Musik, die mit einem pfeifenden Wasserkessel beginnen',
  },
  sock: {
    badge: 'Film',
    title: 'Wohin die Socken gehen',
    description: 'Ein Zehn-Sekunden-Film über das große Abenteuer einer verlorenen Socke',
  },
  bus: {
    badge: 'Comic',
    title: 'Der Held aus Bus neun',
    description: 'Vier Bilder über jemanden, der mit einem übrigen Ticket den Morgen rettet',
  },
  moon: {
    badge: 'Text',
    title: 'Ein Brief an den Mond',
    description: 'Fünf Zeilen darüber, was er hier unten zuletzt verpasst hat',
  },
  plant: {
    badge: 'App',
    title: 'Ein Radio für Pflanzen',
    description: 'Eine kleine App, die deine Pflanzen grüßt und dich ans Gießen erinnert',
  },
};
