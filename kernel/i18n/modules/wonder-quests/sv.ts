/*
 * Stores the Swedish wonder quests under the same keys as the English definition.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_QUESTS_TEXTS } from './en';

/**
 * "Serie" is the comic badge, not a series of films or episodes. The film length is fused into the
 * compound "tiosekundersfilm", so a search for a separate number or for "sekunder" as a whole word
 * won't find it when the limit changes.
 */
export const wonderQuests: TextsOf<typeof WONDER_QUESTS_TEXTS> = {
  door: {
    badge: 'Bild',
    title: 'En dörr för musen',
    description: 'Rita stadens minsta dörr och antyd vem som bor bakom den',
  },
  kettle: {
    badge: 'Musik',
    title: 'Uvertyr för vattenkokare',
    description: 'Trettio sekunder musik som börjar med en visslande kittel',
  },
  sock: {
    badge: 'Film',
    title: 'Dit strumporna går',
    description: 'En tiosekundersfilm om en borttappad strumpas stora äventyr',
  },
  bus: {
    badge: 'Serie',
    title: 'Hjälten på buss nio',
    description: 'Fyra rutor om någon som räddar morgonen med en biljett över',
  },
  moon: {
    badge: 'Text',
    title: 'Ett brev till månen',
    description: 'Fem rader om vad den har missat här nere på sistone',
  },
  plant: {
    badge: 'App',
    title: 'En radio för växter',
    description: 'En liten app som hälsar på dina växter och påminner dig om att vattna',
  },
};
