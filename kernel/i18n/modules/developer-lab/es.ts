/*
 * Supplies the Spanish wording for the area where users create, improve and test apps.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_LAB_TEXTS } from './en';

/**
 * Uses the informal "tú" and treats "app" as feminine, hence "la describes" and "la creamos". New
 * strings should keep both choices so the screen speaks in one voice.
 */
export const developerLab: TextsOf<typeof DEVELOPER_LAB_TEXTS> = {
  bannerTitle: 'Crea tu propia app',
  bannerBody: 'Tú la describes, nosotros la hacemos',
  draftBadge: 'Borrador',
  tabCreate: 'Nueva app',
  tabEvolve: 'Mejorar',
  tabTest: 'Probar',
  testHint:
    'Mira la página de una app como la verán los demás. Elige una app o escribe una dirección.',
  inputA11y: 'Dirección de la página',
  launchApp: 'Abrir página',
  enterUrlToast: 'Escribe primero una dirección',
  defaultAppTitle: 'Página de prueba',
  economicConsoleBtn: 'Consola económica',
  windowLead: 'Di qué debe hacer y la creamos. Ganas créditos cuando otros la compran.',
};
