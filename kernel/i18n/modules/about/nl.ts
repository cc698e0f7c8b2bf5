/*
 * Dutch texts of the about page, in the informal je. The English table supplies the type here, not
 * fallback wording.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * editionBody explains that some functions open step by step, which is why two people with the app
 * may see different things; it names no function, so it needn't follow each release.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Over de app',
  versionLabel: 'Versie',
  versionCopied: 'Versie gekopieerd',
  updateLabel: 'Update beschikbaar',
  updateHint: 'Bekijk de nieuwe versie in de store',
  infoTitle: 'Goed om te weten',
  infoCaption: 'Over deze app en je gegevens',
  openHint: 'Lezen',
  editionTitle: 'Deze editie',
  editionBody:
    'Dit is de Orvanta-app voor telefoons. Nieuwe functies komen met updates. Sommige gaan stap voor stap open, dus die van jou kan er iets anders uitzien dan die van een vriend.',
  dataTitle: 'Je gegevens',
  dataBody:
    'Zoekopdrachten, concepten en onlangs geopende apps blijven op dit apparaat. Je werken, notities en credits horen bij je account en staan klaar waar je ook inlogt. Hier in de instellingen kun je wissen wat het apparaat bewaart.',
};
