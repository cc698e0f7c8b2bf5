/*
 * Hindi texts for looking through an app's versions and asking for an improvement.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_EVOLVE_TEXTS } from './en';

/**
 * {ver} opens both launchingToast and copiedToast, since Hindi places the verb at the end. With
 * 'v3', copiedToast becomes 'v3 का लिंक कॉपी हुआ'.
 */
export const developerEvolve: TextsOf<typeof DEVELOPER_EVOLVE_TEXTS> = {
  lead: 'ऐप चुनें, उसके वर्शन देखें और बताएँ कि क्या बदलना है।',
  idLabel: 'ऐप ID',
  versionLabel: 'वर्शन',
  openVersion: 'वर्शन खोलें',
  promptLabel: 'क्या बदलना है?',
  promptPlaceholder: 'हफ़्ते की झलक और बड़े बटन',
  evolveAction: 'बेहतर करवाएँ',
  invalidIdToast: 'पहले कोई ऐप चुनें या उसका ID डालें',
  latestLabel: 'सबसे नया',
  launchingToast: '{ver} खुल रहा है: {id}',
  appTitleVer: 'झलक, {ver}',
  copiedToast: '{ver} का लिंक कॉपी हुआ',
  copyFailedToast: 'लिंक कॉपी नहीं हो सका',
  evolveInstructionPrompt: 'ऐप {id} को बेहतर करें: {prompt}',
  evolvePromptLoadedToast: 'आपका अनुरोध भेजने के लिए तैयार है',
  emptyPromptToast: 'पहले बताएँ कि क्या बदलना है',
};
