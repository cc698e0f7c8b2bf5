/*
 * Provides the Dutch wonder quests, matched key for key with the English definition by type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * "één kwijte sok" carries accents to stress that a single sock is meant; without them it reads as
 * "a lost sock". The moon description uses "ze" for "de maan", and "Strip" is the comic-strip
 * badge, the counterpart of "Comic" in English.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Afbeelding',
    title: 'Een deur voor de muis',
    description: 'Teken de kleinste deur van de stad en laat raden wie erachter woont',
  },
  kettle: {
    badge: 'Muziek',
    title: 'Ouverture voor fluitketel',
    description: 'Dertig seconden muziek die beginnen met een fluitketel',
  },
  sock: {
    badge: 'Film',
    title: 'Waar de sokken heen gaan',
    description: 'Een film van tien seconden over het grote avontuur van één kwijte sok',
  },
  bus: {
    badge: 'Strip',
    title: 'De held van bus negen',
    description: 'Vier plaatjes over iemand die de ochtend redt met een kaartje te veel',
  },
  moon: {
    badge: 'Tekst',
    title: 'Een brief aan de maan',
    description: 'Vijf regels over wat ze hier beneden de laatste tijd heeft gemist',
  },
  plant: {
    badge: 'App',
    title: 'Een radio voor planten',
    description: 'Een kleine app die je planten groet en je aan water geven herinnert',
  },
};
