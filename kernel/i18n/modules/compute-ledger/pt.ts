/*
 * Portuguese labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * 'Movimentação' covers credits moving either way, which keeps the heading, the empty state and
 * defaultTitle neutral. Only the two kind labels state a direction.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Movimentação recente de créditos',
  loading: 'Carregando…',
  empty: 'Nenhuma movimentação ainda',
  sceneImage: 'Criação de imagem',
  sceneMusic: 'Criação de música',
  sceneComic: 'Criação de quadrinhos',
  sceneChat: 'Chat com o assistente',
  sceneRecharge: 'Recarga',
  sceneVipBonus: 'Bônus de assinatura',
  kindDebit: 'Créditos usados',
  kindCredit: 'Créditos adicionados',
  defaultTitle: 'Movimentação de créditos',
  pointsUnit: 'créditos',
};
