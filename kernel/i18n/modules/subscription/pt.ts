/*
 * Portuguese texts for managing a store subscription and for the warning that account deletion
 * leaves it running.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SUBSCRIPTION_TEXTS } from './en';

export const subscription: TextsOf<typeof SUBSCRIPTION_TEXTS> = {
  manage: 'Gerenciar assinatura',
  manageHint: 'Altere ou cancele na loja',
  manageFailed: 'Sua assinatura não está na loja deste aparelho. Gerencie onde você a comprou',
  manageFailedCopied: 'A loja não abriu. O endereço foi copiado: abra em um navegador',
  // The text tells the user to go to the address, so it has to be one they can open.
  manageFailedAt: (address: string) => `A loja não abriu. Acesse ${address}`,
  cancelFirst: 'Cancelar a assinatura antes',
  deleteKeepsSubscription:
    'Excluir a conta não encerra a assinatura da loja. Cancele por lá, ou você continuará pagando.',
};
