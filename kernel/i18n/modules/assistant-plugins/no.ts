/*
 * Norwegian sample requests that a user could send to the assistant, static data checked at
 * compile time against the type of the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * A key added to or renamed in the English table has to be carried over here by hand, since
 * nothing in this object is derived at runtime.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Komponer en rolig sang til i kveld.',
    visual: 'Mal et stille landskap ved soloppgang.',
    video: 'Lag en kort video av bølger på en strand.',
    coding: 'Lag en liten app som deler en regning.',
    writing: 'Skriv en kort takk til en venn.',
    analysis: 'Sammenlign hjemmekontor med arbeid på kontoret.',
    options: 'Gi meg tre alternativer for i kveld.',
    card: 'Vis en idé for i dag som et kort.',
    miniapp: 'Foreslå en liten app for meg.',
  },
};
