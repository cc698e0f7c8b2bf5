/*
 * Holds the Spanish texts for browsing and ordering cloud services, from the sheet title to the
 * message after a failed order. The annotation on the object ties its keys to the English table at
 * compile time, and nothing of that table is loaded when the program runs.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * The 7-day length is written out, not filled in through a slot: it stands in period.days and in
 * both texts of spotlight_pin, so a new length means editing three strings together. The wording
 * addresses the reader as tú, which new strings should keep.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Servicios en la nube',
  availableBalance: 'Saldo disponible',
  discountTag: 'precio para miembros',
  btnOrder: 'Contratar',
  btnOrdering: 'Contratando…',
  confirmTitle: '¿Contratar este servicio?',
  confirmBody: '{service} para «{app}» cuesta {cost} créditos.',
  ordered: 'Has contratado {service}',
  orderFailed: 'No se pudo contratar. Inténtalo en un momento',
  period: {
    yearly: 'al año',
    monthly: 'al mes',
    days: 'por 7 días',
    per_use: 'cada vez',
  },
  services: {
    custom_domain: {
      title: 'Dominio propio y CDN',
      desc: 'Usa tu propio dominio, con certificado y entrega rápida',
    },
    vector_storage: {
      title: '100 MB más de conocimiento',
      desc: 'Más espacio para tus PDF y documentos de consulta',
    },
    dedicated_runtime: {
      title: 'Entorno dedicado prioritario',
      desc: 'Tu app arranca al momento, sin colas',
    },
    cloud_snapshot: {
      title: 'Copias en la nube y sincronización',
      desc: 'Copias cifradas en todos tus dispositivos, con vuelta atrás',
    },
    spotlight_pin: {
      title: 'Puesto destacado (7 días)',
      desc: 'Tu app en la portada del Centro de apps durante 7 días',
    },
    source_export: {
      title: 'Exportar código y contenedor',
      desc: 'Descarga todo el código web y el contenedor Docker',
    },
  },
};
