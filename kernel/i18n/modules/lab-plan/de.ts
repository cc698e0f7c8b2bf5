/*
 * German wording for short plans, grouped by type of work and split into numbered steps. Each
 * group starts by noting the requirements, then moves to the work itself, and some end with a
 * check or a hand-back.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Analysis, writing and coding stop at s2, so code that walks the steps can't count on s3. Steps
 * are phrased as infinitives, and the shared s3 of music, visual and video should stay identical.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Stil und Aufbau festhalten',
    s2: 'Musik erstellen',
    s3: 'Plan zurück in den Chat holen',
  },
  visual: {
    s1: 'Motiv, Stil und Format festhalten',
    s2: 'Bild erstellen',
    s3: 'Plan zurück in den Chat holen',
  },
  video: {
    s1: 'Länge, Szenen und Sprechertext festhalten',
    s2: 'Video erstellen',
    s3: 'Plan zurück in den Chat holen',
  },
  app: {
    s1: 'Ziel und drei Funktionen der App festhalten',
    s2: 'Eine App aus dem App-Center öffnen',
    s3: 'Entscheiden, ob die App weitergebaut wird',
  },
  research: {
    s1: 'Fragen und offene Punkte festhalten',
    s2: 'Im Chat recherchieren',
    s3: 'Prüfen, ob die Ergebnisse reichen',
  },
  analysis: {
    s1: 'Rahmen der Analyse festhalten',
    s2: 'Im Chat analysieren',
  },
  writing: {
    s1: 'Textart und Zielgruppe festhalten',
    s2: 'Entwurf im Chat schreiben',
  },
  coding: {
    s1: 'Technische Vorgaben festhalten',
    s2: 'Plan oder Code im Chat schreiben',
  },
  general: {
    s1: 'Ziel und Grenzen festhalten',
    s2: 'Den Weg dorthin im Chat ausarbeiten',
    s3: 'Vor Kostenpflichtigem und Aktionen in anderen Apps bestätigen',
  },
};
