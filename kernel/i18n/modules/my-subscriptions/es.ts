/*
 * Spanish labels for the list of bought apps and cloud services, with brace tokens where values
 * belong.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { MY_SUBSCRIPTIONS_TEXTS } from './en';

/**
 * The day count follows its label, so 1 gives Días restantes: 1 with no change of wording. The
 * date comes after "el", which suits a calendar date but not a phrase such as "tomorrow".
 */
export const mySubscriptions: TextsOf<typeof MY_SUBSCRIPTIONS_TEXTS> = {
  sheetTitle: 'Mis suscripciones',
  subscriptionsBtn: 'Suscripciones',
  emptyTitle: 'Aún no has comprado apps ni servicios',
  emptyHint:
    'Compra apps o servicios en la nube con créditos en el Centro de apps y aparecerán aquí',
  daysRemaining: 'Días restantes: {days}',
  expiresAt: 'Vence el {date}',
  paidAmount: 'Pagado: {credits} créditos',
  openApp: 'Abrir app',
  serviceLabels: {
    annual: 'Licencia anual',
    customDomain: 'Dominio propio y CDN',
    vectorStorage: 'Más espacio de conocimiento',
    dedicatedRuntime: 'Entorno dedicado',
    cloudSnapshot: 'Copias en la nube',
    spotlightPin: 'Puesto destacado',
    sourceExport: 'Exportación del código',
    defaultService: 'Servicio en la nube',
  },
};
