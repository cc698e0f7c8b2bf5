/*
 * Italian texts of the about page, in the informal tu. The type import ties the keys to the
 * English table without loading it at runtime.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * Apostrophes inside the texts are typographic (’), so they don't end the single-quoted strings; a
 * straight one would need a backslash.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Informazioni',
  versionLabel: 'Versione',
  versionCopied: 'Versione copiata',
  updateLabel: 'Aggiornamento disponibile',
  updateHint: 'Trovi la nuova versione nello store',
  infoTitle: 'Buono a sapersi',
  infoCaption: 'Su questa app e i tuoi dati',
  openHint: 'Leggi',
  editionTitle: 'Questa edizione',
  editionBody:
    'Questa è l’app di Orvanta per telefoni. Le novità arrivano con gli aggiornamenti. Alcune si aprono un po’ alla volta, quindi la tua può essere un po’ diversa da quella di un amico.',
  dataTitle: 'I tuoi dati',
  dataBody:
    'Ricerche, bozze e app aperte di recente restano su questo dispositivo. Le tue creazioni, le note e i crediti appartengono al tuo account e li ritrovi ovunque accedi. Qui nelle impostazioni puoi cancellare ciò che conserva il dispositivo.',
};
