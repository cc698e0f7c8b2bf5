/*
 * Hindi texts for searching one's own publications, with filter and refresh labels.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * `{q}` opens the sentence in `emptySearchAll`, unlike in English: the marker may move with the
 * word order, but not change.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'अपने प्रकाशन खोजें',
  emptyTitle: 'यहाँ कुछ मेल नहीं खाता',
  emptyBody: 'आपके प्रकाशनों में “{q}” से मेल खाता कुछ नहीं है। दूसरे शब्द आज़माएँ, या सब देखने के लिए खोज मिटाएँ।',
  emptyAction: 'खोज हटाएँ',
  emptySearchAll: '“{q}” को हर जगह खोजें',
  recentTitle: 'हाल की खोजें',
  recentClear: 'साफ़ करें',
  all: 'सभी',
  queued: 'जल्द दिखेंगी',
  live: 'प्रकाशित',
  shelved: 'प्रकाशन रोका गया',
  refresh: 'रीफ़्रेश करें',
  refreshing: 'रीफ़्रेश हो रहा है',
};
