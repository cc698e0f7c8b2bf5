/*
 * Spanish example requests for the assistant, grouped under prompts by kind of task.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * Informal imperatives such as "Haz" and "Dame" speak to the assistant, not to the user. A
 * rewording should keep that direction.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'Compón una canción tranquila para esta noche.',
    visual: 'Pinta un paisaje sereno al amanecer.',
    video: 'Haz un vídeo corto de olas en la playa.',
    coding: 'Hazme una pequeña app para dividir la cuenta.',
    writing: 'Escribe una breve nota de agradecimiento para un amigo.',
    analysis: 'Compara trabajar en casa con trabajar en una oficina.',
    options: 'Dame tres opciones para esta noche.',
    card: 'Muéstrame una idea para hoy en una tarjeta.',
    miniapp: 'Recomiéndame una app pequeña.',
  },
};
