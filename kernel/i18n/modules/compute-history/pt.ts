/*
 * Portuguese strings for the credit usage list, with its filter, time labels, empty state and
 * clearing prompts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_HISTORY_TEXTS } from './en';

/**
 * Elapsed time opens with 'há', so {count} sits mid-string and 5 gives 'há 5 min'. That is why the
 * whole phrase is one string and not a number plus a suffix.
 */
export const computeHistory: TextsOf<typeof COMPUTE_HISTORY_TEXTS> = {
  title: 'Uso de créditos',
  allApps: 'Todos os apps',
  filter: 'Ver só um app',
  defaultApp: 'App',
  appRefine: 'Melhoria de app',
  payPerUse: 'Pague por uso',
  credits: 'créditos',
  credit: 'crédito',
  promptPrefix: 'Seu pedido:',
  justNow: 'Agora mesmo',
  minutesAgo: 'há {count} min',
  hoursAgo: 'há {count} h',
  expired: 'Expirado',
  validUntil: 'Até {date} ({days} dias)',
  spent: 'Créditos usados',
  refines: 'Melhorias',
  apps: 'Apps',
  emptyTitle: 'Nenhum crédito usado ainda',
  emptyBody: 'Tudo em que você gasta créditos aparece aqui.',
  clear: 'Limpar',
  clearTitle: 'Limpar a lista toda?',
  clearOneTitle: 'Limpar a lista de {name}?',
  clearBody: 'Ela some deste aparelho. Seu saldo continua igual.',
  prices: 'Pague por uso · Ver preços',
};
