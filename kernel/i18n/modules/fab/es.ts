/*
 * Spanish texts for an app's assistant: option labels and matching prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAB_TEXTS } from './en';

/**
 * "Mejorarla" is feminine to agree with "la app". Prompts use the informal "tú" forms, as in
 * "Ayúdame".
 */
export const fab: TextsOf<typeof FAB_TEXTS> = {
  currentApp: 'esta app',
  copilotTitle: 'Asistente',
  optGuide: '¿Cómo se usa?',
  optAnalyze: '¿Para qué sirve?',
  optRefine: 'Mejorarla',
  promptGuide: 'Enséñame a usar {title} (ID de la app: {id}).',
  promptAnalyze: 'Mira {title} con detalle: ¿para qué sirve y qué le falta?',
  promptRefine: 'Ayúdame a mejorar {title}. ¿Qué cambiarías primero?',
  refineApp: 'Mejorar app',
  openAssistant: 'Ayuda con esta app',
};
