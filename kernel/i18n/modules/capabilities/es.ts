/*
 * Spanish texts for quick actions and device features: outcomes of habits, focus, tasks and notes,
 * plus prompts and error messages.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * noteFailed and noteSynced both name the cloud, because they report on the upload and not on
 * whether the note was written. describeImage is a complete instruction to analyse a picture, so
 * shortening it to a label would lose what it asks for.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Ya lo has marcado hoy',
  habitCheckinSuccess: 'Hábito marcado',
  focusSuccess: 'Tiempo de concentración registrado',
  taskSuccess: 'Tarea terminada',
  noteFailed: 'No se pudo guardar la nota en la nube',
  noteSynced: 'Nota guardada en la nube',
  confirm: 'Aceptar',
  cancel: 'Cancelar',
  pleaseSelect: 'Elige una opción',
  biometricPrompt: 'Confirma que eres tú',
  biometricFallback: 'Usar el bloqueo de pantalla',
  signInRequired: 'Inicia sesión para continuar',
  actionSubmitFailed: 'No se pudo enviar. Inténtalo de nuevo',
  serverFormatError: 'Algo ha fallado por nuestra parte. Inténtalo más tarde',
  networkNotConnected: 'Estás sin conexión. Revisa tu red',
  noteTitle: 'Nota rápida',
  describeImage:
    'Analiza y describe en detalle la información clave, los sujetos y la escena de esta imagen.',
  alarms: 'Recordatorios',
  silentAlarms: 'Recordatorios silenciosos',
  saveImage: 'Guardar imagen',
};
