/*
 * Portuguese texts for the hosting choice, with one public plan and four private ones described by
 * who sees the creation and how much computing power it gets. The English table contributes its
 * type, not its strings.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { HOSTING_TEXTS } from './en';

/**
 * Dollar amounts written out here use "US$", in both recYearlyBadge and private_yearly, whereas
 * devCost leaves the whole amount to {usd}. Slot names stay in English because they are
 * identifiers, not words to translate.
 */
export const hosting: TextsOf<typeof HOSTING_TEXTS> = {
  devCost: 'Criar custa {credits} créditos (~{usd})',
  balance: 'Saldo: {balance}',
  title: 'Quem pode usar?',
  planFree: 'Grátis para sempre',
  planYearly: '1,000 créditos/ano',
  planMonthly: '{credits} créditos/mês',
  recFreeBadge: 'Recomendado',
  recYearlyBadge: 'Economize 90% · ~US$ 10/ano',
  plans: {
    shared_free: {
      name: 'Público',
      description:
        'Aberto a todos, grátis para você para sempre, e metade de cada venda é sua em créditos',
    },
    private_monthly_light: {
      name: 'Privado leve',
      description: 'Só você vê, com pouca capacidade de processamento',
    },
    private_monthly_standard: {
      name: 'Privado padrão',
      description: 'Só para você, rápido mesmo com muito uso',
    },
    private_monthly_pro: {
      name: 'Privado pro',
      description: 'Para empresas, com capacidade própria para IA',
    },
    private_yearly: {
      name: 'Privado exclusivo',
      description: 'Um ano só para você, 90% mais barato (~US$ 10/ano) e muito confiável',
    },
  },
};
