/*
 * Gives the Italian wording for the cloud services sheet, including the button text while an order
 * is running and the messages for success and failure. Its shape comes from the English table by
 * type alone, so a new text starts there and is then translated here under the same key.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * The success message puts {service} after a colon, "Ordinato: Dominio personale e CDN", so the
 * sentence need not agree in gender or number with the title. Titles are inserted into other
 * sentences as well, and therefore have to read well as bare noun phrases.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Servizi cloud',
  availableBalance: 'Saldo disponibile',
  discountTag: 'prezzo abbonati',
  btnOrder: 'Ordina',
  btnOrdering: 'Ordine in corso…',
  confirmTitle: 'Ordinare questo servizio?',
  confirmBody: '{service} per “{app}” costa {cost} crediti.',
  ordered: 'Ordinato: {service}',
  orderFailed: 'L’ordine non è riuscito. Riprova tra poco',
  period: {
    yearly: 'all’anno',
    monthly: 'al mese',
    days: 'per 7 giorni',
    per_use: 'a uso',
  },
  services: {
    custom_domain: {
      title: 'Dominio personale e CDN',
      desc: 'Il tuo dominio, con certificato e consegna veloce',
    },
    vector_storage: {
      title: '100 MB in più per le conoscenze',
      desc: 'Più spazio per PDF e documenti da consultare',
    },
    dedicated_runtime: {
      title: 'Ambiente dedicato prioritario',
      desc: 'La tua app parte subito, senza coda',
    },
    cloud_snapshot: {
      title: 'Copie nel cloud e sincronizzazione',
      desc: 'Copie cifrate su tutti i dispositivi, ripristinabili in ogni momento',
    },
    spotlight_pin: {
      title: 'Posto in evidenza (7 giorni)',
      desc: 'La tua app in cima al Centro app per 7 giorni',
    },
    source_export: {
      title: 'Esporta codice e container',
      desc: 'Tutto il codice web e il pacchetto Docker',
    },
  },
};
