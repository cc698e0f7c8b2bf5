/*
 * Supplies the Brazilian Portuguese wording for the console that edits REZA parameters by
 * category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * "Alterado e salvo" agrees with the masculine "Parâmetro", so a new noun there may need new
 * endings. The fixed count 26 occurs in subtitle and categories.all.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'Console econômico REZA',
  subtitle: 'Ajuste dos parâmetros REZA em tempo real (26 controles)',
  categories: {
    all: 'Todos os parâmetros (26)',
    dev_fee: 'Criação e preços',
    creator_share: 'Divisão da receita',
    cloud_service: 'Serviços na nuvem',
    lifecycle: 'Duração e validade',
    vip_privilege: 'Vantagens VIP',
  },
  enterNewValue: 'Digite um novo valor…',
  cancel: 'Cancelar',
  save: 'Salvar',
  tune: 'Ajustar',
  toastInvalidNumber: 'Digite um número válido',
  toastInvalidJson: 'Formato JSON inválido',
  toastSuccess: 'Parâmetro alterado e salvo',
  toastFailed: 'Não foi possível alterar',
};
