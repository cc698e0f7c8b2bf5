/*
 * Supplies the Norwegian wording for a capsule picker in which a scene, a mood and a shape are
 * combined into one request. The flat strings label the steps and buttons, while the three nested
 * groups hold the choices, each with a label and hint to display plus fragments meant for the
 * prompt template. The object is typed from the English texts, and both imports are type-only, so
 * this module loads nothing at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * The placeholders in prompt carry the same names as the fields that fit them: scene and brief
 * from a seed, line from a mood, noun from a shape. Study, tender and visual give "Lag et
 * kunstverk til en times lesing: en øm stemme, detaljer før dommer, korte setninger er lov. Det
 * hjelper meg å fortsette og krever aldri oppmerksomhet." Keep line without a final full stop,
 * since the template adds it, and keep the one that ends brief. Placeholder names must stay
 * untranslated.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Scenekapsler',
  sub: 'Velg en scene, to trykk til en plan',
  flowSub: 'To trykk for tonen, så er vi i gang',
  stepMood: 'Stemning',
  stepShape: 'Form',
  stepReady: 'Start',
  moodTitle: 'Hvilken stemning?',
  shapeTitle: 'Hvilken form?',
  readyTitle: 'Planen din er klar',
  launch: 'Sett i gang',
  back: 'Tilbake',
  restart: 'Velg på nytt',
  prompt: 'Lag {noun} til {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'Lesetime',
      hint: 'Fokus som ikke maser',
      scene: 'en times lesing',
      brief: 'Det hjelper meg å fortsette og krever aldri oppmerksomhet.',
    },
    commute: {
      label: 'På vei',
      hint: 'Ti stopp, én idé',
      scene: 'reisen til jobb',
      brief: 'Det passer i ti minutter og én hånd.',
    },
    gift: {
      label: 'En liten gave',
      hint: 'Til noen du liker',
      scene: 'en venns bursdag',
      brief: 'Det sier noe sant om oss to.',
    },
    kickoff: {
      label: 'Oppstart',
      hint: 'Et team setter i gang',
      scene: 'første dag i et nytt prosjekt',
      brief: 'Etterpå vet alle hvorfor det er verdt det.',
    },
    postcard: {
      label: 'Postkort',
      hint: 'Fra der du er',
      scene: 'en venn langt borte',
      brief: 'Det rommer et sted, en lukt og en overraskelse.',
    },
    deepdive: {
      label: 'Dypdykk',
      hint: 'Ett spørsmål, helt til bunns',
      scene: 'et spørsmål som ikke slipper meg',
      brief: 'Det begynner enkelt og slutter der ingen venter det.',
    },
  },
  moods: {
    tender: {
      label: 'Ømt',
      hint: 'Detaljer før dommer',
      line: 'en øm stemme, detaljer før dommer, korte setninger er lov',
    },
    cool: {
      label: 'Kjølig og klart',
      hint: 'Bort med adjektivene',
      line: 'behersket og strukturert, uten overflødige adjektiver',
    },
    bright: {
      label: 'Lyst',
      hint: 'Litt absurd er fint',
      line: 'lyst og raskt, litt absurditet er velkommen',
    },
  },
  shapes: {
    visual: {
      label: 'Et kunstverk',
      hint: 'Det man ser',
      noun: 'et kunstverk',
    },
    music: {
      label: 'Musikk',
      hint: 'Versjonen man hører',
      noun: 'et musikkstykke',
    },
    manga: {
      label: 'Et storyboard',
      hint: 'Versjonen man ser på',
      noun: 'et storyboard',
    },
    video: {
      label: 'En kortfilm',
      hint: 'Versjonen som beveger seg',
      noun: 'en kortfilm',
    },
    notes: {
      label: 'En tekst',
      hint: 'Versjonen man skriver ferdig',
      noun: 'en tekst',
    },
    coding: {
      label: 'En prototype',
      hint: 'Versjonen man kan åpne',
      noun: 'en app-prototype',
    },
    assistant: {
      label: 'En brief',
      hint: 'Versjonen man bruker igjen',
      noun: 'en brief',
    },
  },
};
