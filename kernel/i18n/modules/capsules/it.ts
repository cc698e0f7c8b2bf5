/*
 * Holds the Italian wording for the capsule flow and for the request that results from it. A seed,
 * a mood and a shape contribute independent fragments, so any seed has to read well with any mood
 * and any shape. That independence is why the fragments carry their own articles and avoid
 * referring to one another's gender. The annotation ties the object to the English table without
 * loading it.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * The article belongs to the noun because it depends on the following sound: 'un’immagine', 'uno
 * storyboard', 'un corto'. A fixed article in the template could not serve all three. 'per' leaves
 * the article of a scene unchanged, as in 'per il compleanno di un amico'. Postcard, cool and
 * manga give: 'Crea uno storyboard per un’amica lontana: misurato e strutturato, senza aggettivi
 * di troppo. Contiene un luogo, un odore e una sorpresa.' The curly ’ in elisions also keeps the
 * single-quoted strings intact.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Capsule per ogni momento',
  sub: 'Scegli un momento: due tocchi e c’è un piano',
  flowSub: 'Due tocchi per il tono, poi si parte',
  stepMood: 'Umore',
  stepShape: 'Forma',
  stepReady: 'Via',
  moodTitle: 'Che umore?',
  shapeTitle: 'Che forma?',
  readyTitle: 'Il tuo piano è pronto',
  launch: 'Si parte',
  back: 'Indietro',
  restart: 'Ricomincia',
  prompt: 'Crea {noun} per {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'Ora di studio',
      hint: 'Concentrazione che non assilla',
      scene: 'un’ora di studio',
      brief: 'Mi aiuta a continuare e non chiede mai attenzione.',
    },
    commute: {
      label: 'In viaggio',
      hint: 'Dieci fermate, un’idea',
      scene: 'un tragitto verso il lavoro',
      brief: 'Sta in dieci minuti e in una mano.',
    },
    gift: {
      label: 'Un regalino',
      hint: 'Per qualcuno che ti piace',
      scene: 'il compleanno di un amico',
      brief: 'Dice una cosa vera su noi due.',
    },
    kickoff: {
      label: 'Si comincia',
      hint: 'Un gruppo si mette in moto',
      scene: 'il primo giorno di un progetto',
      brief: 'Dopo, tutti sanno perché ne vale la pena.',
    },
    postcard: {
      label: 'Cartolina',
      hint: 'Da dove sei',
      scene: 'un’amica lontana',
      brief: 'Contiene un luogo, un odore e una sorpresa.',
    },
    deepdive: {
      label: 'A fondo',
      hint: 'Una domanda, fino in fondo',
      scene: 'una domanda che non mi lascia',
      brief: 'Comincia semplice e finisce dove nessuno si aspetta.',
    },
  },
  moods: {
    tender: {
      label: 'Tenero',
      hint: 'Dettagli, non giudizi',
      line: 'una voce tenera, dettagli e non giudizi, frasi brevi ammesse',
    },
    cool: {
      label: 'Sobrio e chiaro',
      hint: 'Via gli aggettivi',
      line: 'misurato e strutturato, senza aggettivi di troppo',
    },
    bright: {
      label: 'Luminoso',
      hint: 'Un po’ d’assurdo va bene',
      line: 'luminoso e svelto, un po’ d’assurdo è benvenuto',
    },
  },
  shapes: {
    visual: {
      label: 'Un’immagine',
      hint: 'Ciò che si vede',
      noun: 'un’immagine',
    },
    music: {
      label: 'Un brano',
      hint: 'La versione da ascoltare',
      noun: 'un brano musicale',
    },
    manga: {
      label: 'Uno storyboard',
      hint: 'La versione da guardare',
      noun: 'uno storyboard',
    },
    video: {
      label: 'Un corto',
      hint: 'La versione che si muove',
      noun: 'un corto',
    },
    notes: {
      label: 'Un testo',
      hint: 'La versione da finire',
      noun: 'un testo',
    },
    coding: {
      label: 'Un prototipo',
      hint: 'La versione da aprire',
      noun: 'un prototipo di app',
    },
    assistant: {
      label: 'Una sintesi',
      hint: 'La versione da riusare',
      noun: 'una sintesi',
    },
  },
};
