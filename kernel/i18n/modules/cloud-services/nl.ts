/*
 * Keeps the Dutch texts for the cloud services sheet, from the balance label to the two lines that
 * describe each service. The object is static and is checked against the type of the English
 * table, which makes that table the place to look for the full set of keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * Braced names have to stay exactly as they are, since a translated slot would no longer match its
 * value. Filled with "Eigen domein en CDN", "Notities" and 50, confirmBody reads "Eigen domein en
 * CDN voor ‘Notities’ kost 50 credits."
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Clouddiensten',
  availableBalance: 'Beschikbaar',
  discountTag: 'ledenprijs',
  btnOrder: 'Bestellen',
  btnOrdering: 'Bestellen…',
  confirmTitle: 'Deze dienst bestellen?',
  confirmBody: '{service} voor ‘{app}’ kost {cost} credits.',
  ordered: 'Besteld: {service}',
  orderFailed: 'De bestelling is niet gelukt. Probeer het zo opnieuw',
  period: {
    yearly: 'per jaar',
    monthly: 'per maand',
    days: 'voor 7 dagen',
    per_use: 'per keer',
  },
  services: {
    custom_domain: {
      title: 'Eigen domein en CDN',
      desc: 'Je eigen domein, met certificaat en snelle levering',
    },
    vector_storage: {
      title: '100 MB extra kennisruimte',
      desc: 'Meer ruimte voor pdf’s en documenten om in op te zoeken',
    },
    dedicated_runtime: {
      title: 'Eigen snelle omgeving',
      desc: 'Je app start meteen, zonder wachtrij',
    },
    cloud_snapshot: {
      title: 'Cloudback-ups en synchronisatie',
      desc: 'Versleutelde back-ups op al je apparaten, altijd terug te zetten',
    },
    spotlight_pin: {
      title: 'Uitgelichte plek (7 dagen)',
      desc: 'Je app staat 7 dagen bovenaan in het Appcentrum',
    },
    source_export: {
      title: 'Code en container exporteren',
      desc: 'Alle webcode en het Docker-pakket',
    },
  },
};
