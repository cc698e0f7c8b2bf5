/*
 * Portuguese texts for quick actions and device features, speaking to the user as você.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * The imperatives, from “Escolha” to “Tente”, follow the você form, and describeImage does too
 * with “Analise e descreva”. That string is a request to describe a picture in detail, while
 * noteTitle is a short heading, so the two need different lengths and tone.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'Você já marcou este hábito hoje',
  habitCheckinSuccess: 'Hábito marcado',
  focusSuccess: 'Tempo de foco registrado',
  taskSuccess: 'Tarefa concluída',
  noteFailed: 'Não foi possível salvar a nota na nuvem',
  noteSynced: 'Nota salva na nuvem',
  confirm: 'OK',
  cancel: 'Cancelar',
  pleaseSelect: 'Escolha uma opção',
  biometricPrompt: 'Confirme que é você',
  biometricFallback: 'Usar o bloqueio de tela',
  signInRequired: 'Entre para continuar',
  actionSubmitFailed: 'Não foi possível enviar. Tente de novo',
  serverFormatError: 'Algo deu errado do nosso lado. Tente mais tarde',
  networkNotConnected: 'Você está sem conexão. Verifique sua rede',
  noteTitle: 'Nota rápida',
  describeImage:
    'Analise e descreva em detalhes as informações principais, os elementos e a cena desta imagem.',
  alarms: 'Lembretes',
  silentAlarms: 'Lembretes silenciosos',
  saveImage: 'Salvar imagem',
};
