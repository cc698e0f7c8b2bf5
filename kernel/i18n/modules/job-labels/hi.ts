/*
 * Hindi job names in two groups, category labels and titles for new work, as constant strings.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * The adjective follows gender, नई with इमेज and नया with गाना, so check it whenever a noun
 * changes.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'ऐप',
    visual: 'विज़ुअल डिज़ाइन',
    music: 'संगीत',
    video: 'वीडियो',
    manga: 'कॉमिक',
    writing: 'लेखन',
    podcast: 'पॉडकास्ट',
    assistant: 'असिस्टेंट',
    analysis: 'विश्लेषण',
    notes: 'नोट्स',
    creation: 'रचना',
  },
  titles: {
    visual: 'नई इमेज',
    music: 'नया गाना',
    video: 'नया वीडियो',
    manga: 'नई कॉमिक',
    podcast: 'नया पॉडकास्ट',
    text: 'नया लेख',
    app: 'नया ऐप',
    analysis: 'नया विश्लेषण',
    notes: 'नया नोट',
    creation: 'नई रचना',
  },
};
