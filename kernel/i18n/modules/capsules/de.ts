/*
 * Holds the German texts for choosing an occasion, a mood and a form and turning them into one
 * written request. Labels and hints are worded to stand alone, whereas scene, brief, line and noun
 * are pieces of a sentence. The prompt template fixes the case those pieces must be in, which
 * makes them the delicate part of the table. The English table is imported purely for its type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPSULES_TEXTS } from './en';

/**
 * Both {noun} and {scene} need the accusative, the first as object of 'Mach', the second after
 * 'für'. That is why the label 'Ein Kurzfilm' becomes 'einen Kurzfilm', and why scenes read 'den
 * Weg zur Arbeit' or 'den ersten Tag'. Commute, cool and video give: 'Mach einen Kurzfilm für den
 * Weg zur Arbeit: zurückhaltend und klar gebaut, ohne überflüssige Adjektive. Es passt in zehn
 * Minuten und eine Hand.' Neuter and feminine nouns look the same in both cases, so only masculine
 * ones reveal a mistake.
 */
export const capsules: TextsOf<typeof CAPSULES_TEXTS> = {
  title: 'Kapseln für jeden Anlass',
  sub: 'Anlass wählen, zweimal tippen, Plan fertig',
  flowSub: 'Zweimal tippen für den Ton, dann los',
  stepMood: 'Stimmung',
  stepShape: 'Form',
  stepReady: 'Los',
  moodTitle: 'Welche Stimmung?',
  shapeTitle: 'Welche Form?',
  readyTitle: 'Dein Plan steht',
  launch: 'Los geht’s',
  back: 'Zurück',
  restart: 'Neu wählen',
  prompt: 'Mach {noun} für {scene}: {line}. {brief}',
  seeds: {
    study: {
      label: 'Lernstunde',
      hint: 'Konzentration, die nicht nervt',
      scene: 'eine Stunde Lernen',
      brief: 'Es hilft mir dranzubleiben und drängt sich nie auf.',
    },
    commute: {
      label: 'Unterwegs',
      hint: 'Zehn Haltestellen, eine Idee',
      scene: 'den Weg zur Arbeit',
      brief: 'Es passt in zehn Minuten und eine Hand.',
    },
    gift: {
      label: 'Kleines Geschenk',
      hint: 'Für jemanden, den du magst',
      scene: 'den Geburtstag eines Freundes',
      brief: 'Es sagt etwas Wahres über uns beide.',
    },
    kickoff: {
      label: 'Auftakt',
      hint: 'Ein Team legt los',
      scene: 'den ersten Tag eines neuen Projekts',
      brief: 'Danach wissen alle, warum es sich lohnt.',
    },
    postcard: {
      label: 'Postkarte',
      hint: 'Von da, wo du bist',
      scene: 'eine Freundin in der Ferne',
      brief: 'Darin stecken ein Ort, ein Geruch und eine Überraschung.',
    },
    deepdive: {
      label: 'In die Tiefe',
      hint: 'Eine Frage, bis auf den Grund',
      scene: 'eine Frage, die mich nicht loslässt',
      brief: 'Es beginnt einfach und endet unerwartet.',
    },
  },
  moods: {
    tender: {
      label: 'Zart',
      hint: 'Details statt Urteile',
      line: 'in zartem Ton, mit Details statt Urteilen, kurze Sätze erlaubt',
    },
    cool: {
      label: 'Kühl und klar',
      hint: 'Weg mit den Adjektiven',
      line: 'zurückhaltend und klar gebaut, ohne überflüssige Adjektive',
    },
    bright: {
      label: 'Hell',
      hint: 'Ein bisschen absurd ist gut',
      line: 'hell und flott, ein wenig Absurdes ist willkommen',
    },
  },
  shapes: {
    visual: {
      label: 'Ein Bild',
      hint: 'Was man sieht',
      noun: 'ein Bild',
    },
    music: {
      label: 'Musik',
      hint: 'Zum Hören',
      noun: 'ein Musikstück',
    },
    manga: {
      label: 'Ein Storyboard',
      hint: 'Zum Anschauen',
      noun: 'ein Storyboard',
    },
    video: {
      label: 'Ein Kurzfilm',
      hint: 'Mit Bewegung',
      noun: 'einen Kurzfilm',
    },
    notes: {
      label: 'Ein Text',
      hint: 'Zum Fertigschreiben',
      noun: 'einen Text',
    },
    coding: {
      label: 'Ein Prototyp',
      hint: 'Zum Öffnen',
      noun: 'einen App-Prototyp',
    },
    assistant: {
      label: 'Ein Briefing',
      hint: 'Zum Wiederverwenden',
      noun: 'ein Briefing',
    },
  },
};
