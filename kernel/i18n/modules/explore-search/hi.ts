/*
 * Hindi texts for searching within an explore channel, its empty state and recent searches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { EXPLORE_SEARCH_TEXTS } from './en';

/**
 * The plural "नतीजे" heads {count}, while resultOne uses the singular "नतीजा".
 */
export const exploreSearch: TextsOf<typeof EXPLORE_SEARCH_TEXTS> = {
  placeholder: 'इस चैनल में खोजें',
  emptyTitle: 'इस चैनल में कुछ नहीं मिला',
  emptyBody: '“{q}” से मेल खाता कुछ नहीं है। दूसरे शब्द आज़माएँ या खोज साफ़ करके पूरा चैनल देखें।',
  emptyAction: 'खोज हटाएँ',
  resultSub: 'नतीजे: {count}',
  recentTitle: 'हाल की खोजें',
  recentClear: 'साफ़ करें',
  emptyAllContent: 'हर जगह “{q}” खोजें',
  resultOne: '1 नतीजा',
};
