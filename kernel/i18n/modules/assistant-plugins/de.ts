/*
 * German example requests that a user could put to the assistant, one per kind of task.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * They address the assistant with informal imperatives such as "Mach" and "Bau". Each is a
 * complete sentence without placeholders.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Komponiere ein ruhiges Lied für heute Abend.',
    visual: 'Male eine stille Landschaft bei Sonnenaufgang.',
    video: 'Mach ein kurzes Video von Wellen am Strand.',
    coding: 'Bau mir eine kleine App, die eine Rechnung aufteilt.',
    writing: 'Schreib einen kurzen Dank an einen Freund.',
    analysis: 'Vergleiche die Arbeit zu Hause mit der im Büro.',
    options: 'Gib mir drei Möglichkeiten für heute Abend.',
    card: 'Zeig mir eine Idee für heute als Karte.',
    miniapp: 'Schlag mir eine kleine App vor.',
  },
};
