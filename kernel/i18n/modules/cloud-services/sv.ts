/*
 * Contains the Swedish texts for the cloud services sheet, both the fixed labels and the sentences
 * completed with a service, an app and a cost. It runs no code beyond creating the object, and its
 * keys are bound to the English table at compile time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * Swedish uses the same mark ” on both sides of a quotation, so the pair around {app} is
 * intentional typography to preserve. With app "Anteckningar" and cost 50, confirmBody ends in
 * "för ”Anteckningar” kostar 50 krediter."
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Molntjänster',
  availableBalance: 'Tillgängligt',
  discountTag: 'medlemspris',
  btnOrder: 'Beställ',
  btnOrdering: 'Beställer…',
  confirmTitle: 'Beställa tjänsten?',
  confirmBody: '{service} för ”{app}” kostar {cost} krediter.',
  ordered: 'Beställt: {service}',
  orderFailed: 'Beställningen gick inte igenom. Försök igen om en stund',
  period: {
    yearly: 'per år',
    monthly: 'per månad',
    days: 'i 7 dagar',
    per_use: 'per gång',
  },
  services: {
    custom_domain: {
      title: 'Egen domän och CDN',
      desc: 'Din egen adress, med certifikat och snabb leverans',
    },
    vector_storage: {
      title: '100 MB mer kunskapsutrymme',
      desc: 'Mer plats för pdf:er och dokument att slå upp i',
    },
    dedicated_runtime: {
      title: 'Egen snabb körmiljö',
      desc: 'Appen startar direkt, utan kö',
    },
    cloud_snapshot: {
      title: 'Molnkopior och synk',
      desc: 'Krypterade kopior på alla enheter som går att återställa',
    },
    spotlight_pin: {
      title: 'Utvald plats (7 dagar)',
      desc: 'Din app överst i Appcenter i 7 dagar',
    },
    source_export: {
      title: 'Export av kod och container',
      desc: 'All webbkod och Docker-paketet',
    },
  },
};
