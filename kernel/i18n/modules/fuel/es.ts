/*
 * Spanish labels for a balance, what a use costs and how many remain.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * The adjective carries the number: "disponibles" with a count, "disponible" for one.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'Detalle de {unit}',
  subtitle: 'Precio y usos disponibles de cada tipo',
  currentBalance: 'Saldo actual de {unit}',
  costPerRun: '{cost} {unit} por uso',
  runsAvailable: '{count} disponibles',
  signInToCreate: 'Inicia sesión para crear',
  runAvailable: '1 disponible',
  left: 'Saldo {count}',
  more: 'Alcanza para {count}',
};
