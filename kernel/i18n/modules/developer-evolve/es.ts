/*
 * Spanish texts for choosing an app, viewing its versions and saying what should change.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * 'Última' is feminine because it describes 'versión', so the two labels belong together. In
 * launchingToast, {ver} comes before {id}: 'v3' and 'abc' would give 'Abriendo v3: abc'.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Elige una app, mira sus versiones y di qué debe cambiar.',
  idLabel: 'ID de la app',
  versionLabel: 'Versión',
  openVersion: 'Abrir versión',
  promptLabel: '¿Qué debe cambiar?',
  promptPlaceholder: 'Un resumen semanal y botones más grandes',
  evolveAction: 'Pedir la mejora',
  invalidIdToast: 'Primero elige una app o escribe su ID',
  latestLabel: 'Última',
  launchingToast: 'Abriendo {ver}: {id}',
  appTitleVer: 'Vista previa, {ver}',
  copiedToast: 'Enlace a {ver} copiado',
  copyFailedToast: 'No se pudo copiar el enlace',
  evolveInstructionPrompt: 'Mejora la app {id}: {prompt}',
  evolvePromptLoadedToast: 'Tu petición está lista para enviar',
  emptyPromptToast: 'Di primero qué debe cambiar',
};
