/*
 * Swedish sample requests for the assistant, a constant object with no logic, typed from the
 * English table of this module.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * Each value is a whole sentence with its own full stop, so it can stand alone as a message
 * without further punctuation being added.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Komponera en lugn låt för i kväll.',
    visual: 'Måla ett stilla landskap i soluppgången.',
    video: 'Gör en kort video med vågor på en strand.',
    coding: 'Bygg en liten app som delar en nota.',
    writing: 'Skriv ett kort tack till en vän.',
    analysis: 'Jämför att jobba hemifrån med att jobba på kontor.',
    options: 'Ge mig tre alternativ för i kväll.',
    card: 'Visa en idé för idag som ett kort.',
    miniapp: 'Föreslå en liten app för mig.',
  },
};
