/*
 * Portuguese labels for a balance, the price of a use and the uses left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * Number shows in the adjective: "disponíveis" with a count, "disponível" for one.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'Detalhes de {unit}',
  subtitle: 'Preço e usos disponíveis de cada tipo',
  currentBalance: 'Saldo atual de {unit}',
  costPerRun: '{cost} {unit} por uso',
  runsAvailable: '{count} disponíveis',
  signInToCreate: 'Entre para criar',
  runAvailable: '1 disponível',
  left: 'Saldo {count}',
  more: 'Dá para {count}',
};
