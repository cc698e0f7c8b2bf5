/*
 * Turkish sample requests for the assistant, one for each kind of task, with the English table
 * serving only as the source of the type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * The sentences end in bare imperatives such as "bestele" and "öner", the informal way to address
 * the assistant; keep new prompts in the same form.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Bu akşam için sakin bir şarkı bestele.',
    visual: 'Gün doğumunda sakin bir manzara çiz.',
    video: 'Kumsaldaki dalgaların kısa bir videosunu yap.',
    coding: 'Hesabı bölüşen küçük bir uygulama yap.',
    writing: 'Bir arkadaşıma kısa bir teşekkür notu yaz.',
    analysis: 'Evden çalışmayı ofiste çalışmayla karşılaştır.',
    options: 'Bu akşam için bana üç seçenek sun.',
    card: 'Bugün için bir fikri kart olarak göster.',
    miniapp: 'Bana küçük bir uygulama öner.',
  },
};
