/*
 * Supplies the German wording of the cloud services sheet: its labels, the order confirmation and
 * result messages, the price periods, and a title and description per service. It is plain data
 * without logic, and both imports are type-only, so loading it does not pull in the English table
 * at runtime.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * Names in braces are slots and stay untranslated. With the dedicated_runtime title, an app called
 * Notizen and a cost of 50, confirmBody becomes "Eigene schnelle Laufumgebung für „Notizen“ kostet
 * 50 Credits."
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Cloud-Dienste',
  availableBalance: 'Verfügbar',
  discountTag: 'Mitgliederpreis',
  btnOrder: 'Bestellen',
  btnOrdering: 'Wird bestellt…',
  confirmTitle: 'Diesen Dienst bestellen?',
  confirmBody: '{service} für „{app}“ kostet {cost} Credits.',
  ordered: 'Bestellt: {service}',
  orderFailed: 'Die Bestellung hat nicht geklappt. Versuche es gleich noch einmal',
  period: {
    yearly: 'im Jahr',
    monthly: 'im Monat',
    days: 'für 7 Tage',
    per_use: 'pro Mal',
  },
  services: {
    custom_domain: {
      title: 'Eigene Domain und CDN',
      desc: 'Deine eigene Adresse, mit Zertifikat und schneller Auslieferung',
    },
    vector_storage: {
      title: '100 MB mehr Platz für Wissen',
      desc: 'Mehr Platz für PDFs und Dokumente, in denen die App nachschlägt',
    },
    dedicated_runtime: {
      title: 'Eigene schnelle Laufumgebung',
      desc: 'Deine App startet sofort, ohne Warteschlange',
    },
    cloud_snapshot: {
      title: 'Cloud-Sicherungen und Abgleich',
      desc: 'Verschlüsselte Sicherungen auf allen Geräten, jederzeit wiederherstellbar',
    },
    spotlight_pin: {
      title: 'Empfohlener Platz (7 Tage)',
      desc: 'Deine App steht 7 Tage oben im App-Center',
    },
    source_export: {
      title: 'Export von Code und Container',
      desc: 'Der ganze Web-Quellcode und das Docker-Paket',
    },
  },
};
