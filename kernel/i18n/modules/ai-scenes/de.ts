/*
 * Holds the German labels for the twelve AI task categories. A task id leads to an entry with a
 * name, a description and a badge, all plain strings with nothing to fill in at run time. The
 * English module is imported for its type alone, which gives the shape to follow without loading
 * its texts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { AI_SCENES_TEXTS } from './en';

/**
 * Keys must keep their exact spelling, since a lookup depends on them. The two hyphenated ids need
 * quotes here and brackets when read: aiScenes['video-gen'].badge gives 'Direkt gerendert', while
 * a dotted aiScenes.video-gen would be parsed as a subtraction. AI is rendered as "KI" in the
 * badges 'Bild-KI' and 'Sprach-KI', so a new badge should follow that form.
 */
export const aiScenes: TextsOf<typeof AI_SCENES_TEXTS> = {
  chat: {
    name: 'Allgemeiner Chat',
    description: 'Natürliche Gespräche in vielen Sprachen und Antworten auf alle Fragen',
    badge: 'Allrounder',
  },
  reasoning: {
    name: 'Gründlich nachdenken',
    description: 'Logik, Mathematik und Analysen Schritt für Schritt',
    badge: 'Schritt für Schritt',
  },
  code: {
    name: 'Programmieren',
    description: 'Apps, Algorithmen und Tests schreiben, Fehler finden',
    badge: 'Full-Stack',
  },
  script: {
    name: 'Storyboard',
    description: 'Storyboards, Drehbücher, Kamerafahrten und Ton für Kurzvideos',
    badge: 'Kinoreif',
  },
  article: {
    name: 'Fachartikel',
    description: 'Technikberichte, Branchenstudien, Pressetexte und Essays',
    badge: 'Tiefgang',
  },
  novel: {
    name: 'Romane & Geschichten',
    description: 'Lange Romane, packende Handlung, Figuren und ganze Welten',
    badge: 'Eigene Welten',
  },
  music: {
    name: 'Musik',
    description: 'Songs in vielen Stilen, Instrumentalstücke und MP3 in hoher Qualität',
    badge: 'Echter Klang',
  },
  'video-gen': {
    name: 'Videos erstellen',
    description: 'Aus Text wird Video, mit Kamerafahrten und als MP4',
    badge: 'Direkt gerendert',
  },
  'video-analysis': {
    name: 'Videos verstehen',
    description: 'Schlüsselbilder, Ereignisse und Inhalte von Videos erkennen',
    badge: 'Bild für Bild',
  },
  vision: {
    name: 'Bilder verstehen',
    description: 'Bilder erkennen, Oberflächen beurteilen, Diagramme auswerten',
    badge: 'Bild-KI',
  },
  creative: {
    name: 'Kreatives Marketing',
    description: 'Werbetexte, Markenauftritte und kreative Ideen',
    badge: 'Zündende Ideen',
  },
  audio: {
    name: 'Sprache & Audio',
    description: 'Gesprochenes mitschreiben, erkennen und über Sprachen hinweg verstehen',
    badge: 'Sprach-KI',
  },
};
