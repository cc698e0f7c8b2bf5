/*
 * Hindi wording for the works history: state labels, the end-of-list line, and a search with its
 * no-match state.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_HISTORY_TEXTS } from './en';

/**
 * The failed label literally says "incomplete", softer than an error, like the English "Did not
 * finish".
 */
export const createHistory: TextsOf<typeof CREATE_HISTORY_TEXTS> = {
  all: 'सभी',
  running: 'जारी',
  done: 'पूरे',
  failed: 'अधूरे',
  allLoaded: 'सभी {count} रचनाएँ दिख रही हैं',
  searchPlaceholder: 'अपनी रचनाएँ खोजें',
  searchEmptyTitle: 'कोई रचना नहीं मिली',
  searchEmptyBody: '“{q}” से मेल खाता कुछ नहीं है। दूसरे शब्द आज़माएँ या खोज हटाएँ।',
  searchEmptyAction: 'खोज हटाएँ',
  searchEverywhere: '“{q}” को हर जगह खोजें',
  recentTitle: 'हाल की खोजें',
  recentClear: 'हटाएँ',
};
