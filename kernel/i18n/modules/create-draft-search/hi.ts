/*
 * Hindi wording for the draft search, its no-match state and the recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_DRAFT_SEARCH_TEXTS } from './en';

/**
 * In emptySearchAll {q} comes first, because Hindi puts the verb last.
 */
export const createDraftSearch: TextsOf<typeof CREATE_DRAFT_SEARCH_TEXTS> = {
  placeholder: 'अपने ड्राफ़्ट में खोजें',
  emptyTitle: 'कोई ड्राफ़्ट मेल नहीं खाता',
  emptyBody: '“{q}” से मेल खाता कुछ नहीं है। दूसरे शब्द आज़माएँ या खोज हटाएँ।',
  emptyAction: 'खोज हटाएँ',
  emptySearchAll: '“{q}” को हर जगह खोजें',
  recentTitle: 'हाल की खोजें',
  recentClear: 'हटाएँ',
};
