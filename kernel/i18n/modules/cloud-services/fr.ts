/*
 * Carries the French texts of the cloud services sheet, covering the order flow, the price periods
 * and the service descriptions. The keys follow the English table through a type-only import, so a
 * change of shape there shows up here when compiling and not while running.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'Services cloud',
  availableBalance: 'Solde disponible',
  discountTag: 'tarif abonné',
  btnOrder: 'Commander',
  btnOrdering: 'Commande…',
  confirmTitle: 'Commander ce service\u00a0?',
  confirmBody: '{service} pour «\u00a0{app}\u00a0» coûte {cost} crédits.',
  ordered: 'Commandé\u00a0: {service}',
  orderFailed: 'La commande n’a pas abouti. Réessayez dans un instant',
  period: {
    yearly: 'par an',
    monthly: 'par mois',
    days: 'pour 7 jours',
    per_use: 'par usage',
  },
  services: {
    custom_domain: {
      title: 'Domaine personnalisé et CDN',
      desc: 'Votre propre domaine, avec certificat et diffusion rapide',
    },
    vector_storage: {
      title: '100 Mo de connaissances en plus',
      desc: 'Plus de place pour vos PDF et documents de référence',
    },
    dedicated_runtime: {
      title: 'Environnement dédié prioritaire',
      desc: 'Votre app démarre tout de suite, sans attente',
    },
    cloud_snapshot: {
      title: 'Sauvegardes cloud et synchro',
      desc: 'Sauvegardes chiffrées sur tous vos appareils, avec retour en arrière',
    },
    spotlight_pin: {
      title: 'Mise en avant (7 jours)',
      desc: 'Votre app en tête de l’Espace apps pendant 7 jours',
    },
    source_export: {
      title: 'Export du code et du conteneur',
      desc: 'Tout le code web et le conteneur Docker',
    },
  },
};
