/*
 * Spanish texts for approving an assistant's step in an app, then showing what it is doing and how
 * it ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Ongoing steps use the gerund ("Escribiendo…"), and the user is addressed as "tú", as in "tu
 * permiso".
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: '¿Permitir este paso?',
  confirmDesc: 'El asistente necesita tu permiso para continuar en esta app.',
  deletesDesc: 'Esto elimina algo en la app.',
  confirmBtn: 'Permitir',
  cancelBtn: 'No permitir',
  autoRunning: 'Empezando…',
  inputting: 'Escribiendo…',
  finalizing: 'Tocando…',
  sensing: 'Esperando a la app…',
  scrolling: 'Desplazando…',
  verifying: 'Comprobando…',
  processing: 'Trabajando…',
  completed: 'Listo',
  switchedManual: 'Ahora tienes el control',
  cancelled: 'Detenido',
  smoothFinish: 'No se pudo terminar',
  cannotStart: 'No se pudo empezar',
};
