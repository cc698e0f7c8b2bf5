/*
 * Hindi texts for share dialogs and for the notices that follow a share or a copy.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * {name} opens both dialog titles since the verb comes last. "भी" (also) marks the Success texts;
 * the Fallback texts are otherwise worded the same, so edit them in pairs.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'क्लिपबोर्ड पर भी कॉपी हो गया',
  fallbackToast: 'क्लिपबोर्ड पर कॉपी हो गया',
  failedToast: 'शेयर और कॉपी नहीं हो सका। फिर से कोशिश करें',
  defaultReportTitle: 'विश्लेषण रिपोर्ट',
  exportReportDialog: 'रिपोर्ट शेयर करें',
  reportShareSuccess: 'रिपोर्ट कॉपी भी हो गई, अब पेस्ट कर सकते हैं',
  reportShareFallback: 'रिपोर्ट कॉपी हो गई, अब पेस्ट कर सकते हैं',
  shareAppDialog: '{name} शेयर करें',
  shareAppSuccess: 'ऐप की जानकारी कॉपी भी हो गई, अब पेस्ट कर सकते हैं',
  shareAppFallback: 'ऐप की जानकारी कॉपी हो गई, अब पेस्ट कर सकते हैं',
  shareWorkDialog: '{name} शेयर करें',
  shareWorkSuccess: 'टेक्स्ट और लिंक कॉपी भी हो गए, अब पेस्ट कर सकते हैं',
  shareWorkFallback: 'टेक्स्ट और लिंक कॉपी हो गए, अब पेस्ट कर सकते हैं',
};
