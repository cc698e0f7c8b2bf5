/*
 * Supplies the Norwegian texts for the cloud services sheet and its order dialogue. The type-only
 * imports give the object the key structure of the English table without a runtime dependency, so
 * this wording can be edited freely as long as keys and slots stay put.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * The service title lands after a colon in the success message, giving "Bestilt: Eget domene og
 * CDN", which spares the participle from agreeing with it. The app name sits between guillemets
 * that belong to this string, so the inserted value needs no quotes.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Skytjenester',
  availableBalance: 'Tilgjengelig',
  discountTag: 'medlemspris',
  btnOrder: 'Bestill',
  btnOrdering: 'Bestiller…',
  confirmTitle: 'Bestille denne tjenesten?',
  confirmBody: '{service} for «{app}» koster {cost} kreditter.',
  ordered: 'Bestilt: {service}',
  orderFailed: 'Bestillingen gikk ikke gjennom. Prøv igjen om litt',
  period: {
    yearly: 'per år',
    monthly: 'per måned',
    days: 'i 7 dager',
    per_use: 'per gang',
  },
  services: {
    custom_domain: {
      title: 'Eget domene og CDN',
      desc: 'Din egen adresse, med sertifikat og rask levering',
    },
    vector_storage: {
      title: '100 MB mer kunnskapsplass',
      desc: 'Mer plass til PDF-er og dokumenter å slå opp i',
    },
    dedicated_runtime: {
      title: 'Eget raskt kjøremiljø',
      desc: 'Appen starter med en gang, uten kø',
    },
    cloud_snapshot: {
      title: 'Skykopier og synkronisering',
      desc: 'Krypterte kopier på alle enheter som kan gjenopprettes',
    },
    spotlight_pin: {
      title: 'Fremhevet plass (7 dager)',
      desc: 'Appen din øverst i Appsenter i 7 dager',
    },
    source_export: {
      title: 'Eksport av kode og container',
      desc: 'All nettkode og Docker-pakken',
    },
  },
};
