/*
 * Supplies the German wording for fourteen creative suggestions, as one constant object with no
 * functions or state. Each entry pairs three short lines (kicker, title, body) with a longer
 * prompt that reads as a ready-made request to a generator. The object's type is computed by
 * TextsOf from the English ALMANAC_TEXTS, so the key structure is governed there and the German
 * wording is decided here. Both imports are type-only and vanish when compiled, so loading this
 * module does not load the English one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ALMANAC_TEXTS } from './en';

/**
 * Keys are identifiers and stay untranslated. Several do not describe their text: prototype holds
 * a night-city poster, overture a wake-up piece and fold a tree through the seasons, so translate
 * by content and not by key. Numbers recur inside an entry and must move together: fold says zehn
 * Sekunden in title and prompt, and manual says sieben in body and prompt. Some limits stand in
 * the prompt alone, such as the 5-minute break, the 160 beats per minute and the poster's ban on
 * lettering. Prompts use informal imperatives like Baue and Zeichne.
 */
export const almanac: TextsOf<typeof ALMANAC_TEXTS> = {
  timer: {
    kicker: 'Fokus',
    title: 'Ein Timer, der atmet',
    body: '25 Minuten Arbeit, dann tief durchatmen',
    prompt:
      'Baue einen Fokus-Timer: 25 Minuten Arbeit, 5 Minuten Pause und ein Kreis, der wie ein ruhiger Atem größer und kleiner wird.',
  },
  prototype: {
    kicker: 'Poster',
    title: 'Eine stille Stadt bei Nacht',
    body: 'Ein helles Fenster, sanftes Blau, viel Himmel',
    prompt:
      'Zeichne ein Poster einer stillen Stadt bei Nacht: ein erleuchtetes Fenster, sanfte Blautöne, viel leerer Himmel, keine Schrift.',
  },
  split: {
    kicker: 'Freunde',
    title: 'Wer schuldet wem was?',
    body: 'Beträge eintragen, fertig abgerechnet',
    prompt:
      'Baue eine kleine App, die Rechnungen unter Freunden aufteilt: Namen und Beträge eingeben, und sie zeigt mit möglichst wenigen Zahlungen, wer wem was gibt.',
  },
  overture: {
    kicker: 'Morgens',
    title: 'Musik zum Aufwachen',
    body: 'Beginnt leise, endet hell',
    prompt:
      'Komponiere ein einminütiges Stück zum Aufwachen: Klavier und sanfte Streicher, erst leise, am Ende hell.',
  },
  street: {
    kicker: 'Comic',
    title: 'Die Katze im Eckladen',
    body: 'Vier Bilder und eine Überraschung',
    prompt:
      'Zeichne einen Comic in vier Bildern über eine Katze, die einen Eckladen führt. Das letzte Bild bringt eine Überraschung.',
  },
  frequency: {
    kicker: 'Laufen',
    title: 'Ein Beat für den letzten Kilometer',
    body: 'Schnell, gleichmäßig, ohne Gesang',
    prompt:
      'Komponiere einen Beat zum Laufen: 160 Schläge pro Minute, gleichmäßiges Schlagzeug, warmer Bass, kein Gesang.',
  },
  manual: {
    kicker: 'Anleitung',
    title: 'Anleitung für Regensonntage',
    body: 'In sieben Schritten zum guten Tag',
    prompt:
      'Schreibe eine verspielte Anleitung für einen verregneten Sonntag zu Hause, in sieben kurzen Schritten.',
  },
  silent: {
    kicker: 'Kurzfilm',
    title: 'Ein Film ohne Worte',
    body: 'Zwei Fremde, ein Regenschirm',
    prompt:
      'Mach einen kurzen Stummfilm: Zwei Fremde teilen sich im Regen einen Schirm. Warmes Licht, ruhige Kamera.',
  },
  parallel: {
    kicker: 'Was wäre, wenn',
    title: 'Der andere Zug',
    body: 'Eine kleine Wahl, ein anderes Leben',
    prompt:
      'Schreibe eine kurze Geschichte über das Leben, das ich hätte, wenn ich damals den anderen Zug genommen hätte.',
  },
  echo: {
    kicker: 'Neuigkeiten',
    title: 'Die Woche in fünf Zeilen',
    body: 'Was neu ist, einfach erklärt',
    prompt:
      'Fasse in fünf einfachen Sätzen zusammen, was es diese Woche Neues in der Technik gibt, und warum es wichtig ist.',
  },
  stranger: {
    kicker: 'Ein Brief',
    title: 'Brief an eine fremde Person',
    body: 'Nette Worte für jemanden im Bus',
    prompt:
      'Schreibe einen kurzen, netten Brief an die fremde Person, die mir im Bus gegenübersitzt.',
  },
  fold: {
    kicker: 'Jahreszeiten',
    title: 'Ein Jahr in zehn Sekunden',
    body: 'Ein Baum, vier Jahreszeiten',
    prompt:
      'Mach ein zehn Sekunden langes Video von einem Baum in allen vier Jahreszeiten, immer vom selben Platz aus gesehen.',
  },
  roam: {
    kicker: 'Draußen',
    title: 'Spaziergang mit Aufgabe',
    body: 'Zehn kleine Dinge zum Entdecken',
    prompt:
      'Schreibe eine Liste mit zehn kleinen Dingen, auf die man beim Spaziergang durch jede Stadt achten kann.',
  },
  galaxy: {
    kicker: 'Nachthimmel',
    title: 'Namen für neue Sterne',
    body: 'Zwölf Namen, zwölf Geschichten',
    prompt:
      'Erfinde Namen für zwölf neue Sterne und erzähle in je einer Zeile, wie sie zu ihrem Namen kamen.',
  },
};
