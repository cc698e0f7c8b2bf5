/*
 * Spanish showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * The two toasts differ in tense on purpose of meaning: toastChart reports a finished update
 * ("actualizado"), toastExport an export still running ("Exportando"). Keep that contrast when
 * rewording.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: {
    holiday: 'Agenda de vacaciones',
    ledger: 'Libro de cuentas',
    todo: 'Gestor de tareas',
    current: 'App actual',
  },
  domains: {
    finance: 'Finanzas y presupuesto',
    focus: 'Gestión del tiempo y concentración',
    tasks: 'Tareas y notas',
    music: 'Música y sonido',
    art: 'Inspiración y arte visual',
    calc: 'Cálculo y herramientas científicas',
  },
  evolution: {
    defaultRequirement: 'Mejorar las funciones y el uso de la app',
    defaultMemoItem: 'Comprar alimentos frescos y fruta',
    toastChart: 'Panel de estadísticas actualizado',
    toastExport: 'Exportando el informe CSV…',
    daysUnit: 'días',
  },
};
