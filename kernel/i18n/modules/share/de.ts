/*
 * German texts for share dialogs and for the notices that follow a share or a copy.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * {name} stands first because the German infinitive goes last: "{name} teilen". "Auch" in the
 * Success texts says the copy came on top of the share; Fallback texts speak of the copy alone.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Auch in die Zwischenablage kopiert',
  fallbackToast: 'In die Zwischenablage kopiert',
  failedToast: 'Teilen und Kopieren hat nicht geklappt. Bitte noch einmal versuchen',
  defaultReportTitle: 'Analysebericht',
  exportReportDialog: 'Bericht teilen',
  reportShareSuccess: 'Bericht auch kopiert, bereit zum Einfügen',
  reportShareFallback: 'Bericht kopiert, bereit zum Einfügen',
  shareAppDialog: '{name} teilen',
  shareAppSuccess: 'App-Infos auch kopiert, bereit zum Einfügen',
  shareAppFallback: 'App-Infos kopiert, bereit zum Einfügen',
  shareWorkDialog: '{name} teilen',
  shareWorkSuccess: 'Text und Link auch kopiert, bereit zum Einfügen',
  shareWorkFallback: 'Text und Link kopiert, bereit zum Einfügen',
};
