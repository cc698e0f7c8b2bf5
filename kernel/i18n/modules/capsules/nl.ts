/*
 * Contains the Dutch texts that lead from a chosen scene through mood and shape to a launchable
 * plan. Alongside the visible wording it stores the sentence fragments for the request, grouped by
 * the choice that supplies them. The template has the same slot order and punctuation as the
 * English one, so fragments can be compared one to one. Only types are imported, which keeps the
 * English texts out of this module's runtime dependencies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * 'een' serves nouns of either gender and does not change for the object, so most nouns are the
 * label in lowercase. Music and coding differ: 'Muziek' becomes 'een muziekstuk', and the
 * prototype becomes 'een app-prototype'. The accents in 'één idee' and 'één hand' mark the number
 * one; without them the word reads as the article. Deepdive, tender and notes give: 'Maak een
 * tekst voor een vraag die me niet loslaat: een tedere toon, detail boven oordeel, korte zinnen
 * mogen. Het begint simpel en eindigt waar niemand het verwacht.'
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Scènecapsules',
  sub: 'Kies een scène, in twee tikken een plan',
  flowSub: 'Twee tikken voor de toon, dan gaan',
  stepMood: 'Sfeer',
  stepShape: 'Vorm',
  stepReady: 'Start',
  moodTitle: 'Welke sfeer?',
  shapeTitle: 'Welke vorm?',
  readyTitle: 'Je plan is klaar',
  launch: 'Aan de slag',
  back: 'Terug',
  restart: 'Opnieuw kiezen',
  prompt: 'Maak {noun} voor {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'Studie-uur',
      hint: 'Focus die niet zeurt',
      scene: 'een uur studeren',
      brief: 'Het helpt me door te gaan en vraagt nooit aandacht.',
    },
    commute: {
      label: 'Onderweg',
      hint: 'Tien haltes, één idee',
      scene: 'een rit naar het werk',
      brief: 'Het past in tien minuten en één hand.',
    },
    gift: {
      label: 'Klein cadeau',
      hint: 'Voor iemand die je leuk vindt',
      scene: 'de verjaardag van een vriend',
      brief: 'Het zegt iets waars over ons tweeën.',
    },
    kickoff: {
      label: 'Aftrap',
      hint: 'Een team gaat op weg',
      scene: 'de eerste dag van een project',
      brief: 'Daarna weet iedereen waarom het de moeite waard is.',
    },
    postcard: {
      label: 'Ansichtkaart',
      hint: 'Van waar je bent',
      scene: 'een vriendin ver weg',
      brief: 'Er zit een plek in, een geur en een verrassing.',
    },
    deepdive: {
      label: 'De diepte in',
      hint: 'Eén vraag, tot op de bodem',
      scene: 'een vraag die me niet loslaat',
      brief: 'Het begint simpel en eindigt waar niemand het verwacht.',
    },
  },
  moods: {
    tender: {
      label: 'Teder',
      hint: 'Detail boven oordeel',
      line: 'een tedere toon, detail boven oordeel, korte zinnen mogen',
    },
    cool: {
      label: 'Koel en helder',
      hint: 'Weg met bijvoeglijke naamwoorden',
      line: 'ingetogen en gestructureerd, zonder overbodige woorden',
    },
    bright: {
      label: 'Licht',
      hint: 'Een beetje absurd mag',
      line: 'licht en vlot, een beetje absurditeit is welkom',
    },
  },
  shapes: {
    visual: {
      label: 'Een kunstwerk',
      hint: 'Wat je ziet',
      noun: 'een kunstwerk',
    },
    music: {
      label: 'Muziek',
      hint: 'De versie die je hoort',
      noun: 'een muziekstuk',
    },
    manga: {
      label: 'Een storyboard',
      hint: 'De versie die je bekijkt',
      noun: 'een storyboard',
    },
    video: {
      label: 'Een korte film',
      hint: 'De versie die beweegt',
      noun: 'een korte film',
    },
    notes: {
      label: 'Een tekst',
      hint: 'De versie die je afmaakt',
      noun: 'een tekst',
    },
    coding: {
      label: 'Een prototype',
      hint: 'De versie die je opent',
      noun: 'een app-prototype',
    },
    assistant: {
      label: 'Een briefing',
      hint: 'De versie die je hergebruikt',
      noun: 'een briefing',
    },
  },
};
