/*
 * Supplies the Brazilian Portuguese wording for the screen where a user picks an app, opens one of
 * its versions and asks for a change.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * Names in braces are slots and must stay untranslated. With id "notas" and prompt "botões
 * maiores", evolveInstructionPrompt reads "Melhore o app notas: botões maiores".
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'Escolha um app, veja as versões e diga o que deve mudar.',
  idLabel: 'ID do app',
  versionLabel: 'Versão',
  openVersion: 'Abrir versão',
  promptLabel: 'O que deve mudar?',
  promptPlaceholder: 'Um resumo da semana e botões maiores',
  evolveAction: 'Pedir a melhoria',
  invalidIdToast: 'Primeiro escolha um app ou digite o ID dele',
  latestLabel: 'Última',
  launchingToast: 'Abrindo {ver}: {id}',
  appTitleVer: 'Prévia, {ver}',
  copiedToast: 'Link para {ver} copiado',
  copyFailedToast: 'Não foi possível copiar o link',
  evolveInstructionPrompt: 'Melhore o app {id}: {prompt}',
  evolvePromptLoadedToast: 'Seu pedido está pronto para enviar',
  emptyPromptToast: 'Diga primeiro o que deve mudar',
};
