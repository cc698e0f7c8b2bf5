/*
 * Hindi texts of the about page, in the polite आप form, typed from the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * dataBody names searches, drafts and recently opened apps as kept on the device, and works, notes
 * and credits as the account's; keep it in step with where they are stored.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'ऐप के बारे में',
  versionLabel: 'वर्शन',
  versionCopied: 'वर्शन कॉपी हो गया',
  updateLabel: 'अपडेट उपलब्ध है',
  updateHint: 'नया वर्शन स्टोर में देखें',
  infoTitle: 'काम की जानकारी',
  infoCaption: 'इस ऐप और आपके डेटा के बारे में',
  openHint: 'पढ़ें',
  editionTitle: 'यह वर्शन',
  editionBody:
    'यह फ़ोन के लिए Orvanta ऐप है। नई सुविधाएँ अपडेट के साथ आती हैं। कुछ धीरे-धीरे खुलती हैं, इसलिए आपका ऐप किसी दोस्त के ऐप से थोड़ा अलग दिख सकता है।',
  dataTitle: 'आपका डेटा',
  dataBody:
    'खोजें, ड्राफ़्ट और हाल में खोले गए ऐप इस डिवाइस पर रहते हैं। आपकी रचनाएँ, नोट और क्रेडिट आपके खाते के हैं और जहाँ भी साइन इन करें, वहाँ मिलते हैं। डिवाइस पर रखी चीज़ें आप यहीं सेटिंग में हटा सकते हैं।',
};
