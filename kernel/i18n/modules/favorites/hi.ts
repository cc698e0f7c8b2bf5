/*
 * Hindi wording for a searchable favourites view, with messages for searches without a match and
 * for lists that are still empty.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FAVORITES_TEXTS } from './en';

/**
 * emptyBody and emptySearchAll both carry {q}; for the search "notes" the latter becomes “notes”
 * को हर जगह खोजें once filled in.
 */
export const favorites: TextsOf<typeof FAVORITES_TEXTS> = {
  placeholder: 'अपने पसंदीदा में खोजें',
  emptyTitle: 'इस शब्द से कुछ मेल नहीं खाता',
  emptyBody: 'यहाँ “{q}” से कुछ मेल नहीं खाता। दूसरे शब्द आज़माएँ, या सब देखने के लिए खोज हटाएँ।',
  emptyAction: 'खोज हटाएँ',
  emptySearchAll: '“{q}” को हर जगह खोजें',
  recentTitle: 'हाल की खोजें',
  recentClear: 'साफ़ करें',
  goDiscover: '“एक्सप्लोर” पर जाएँ',
  starsEmptyTitle: 'अभी कुछ सेव नहीं किया',
  starsEmptyBody: 'जो ऐप और रचनाएँ आप सेव करेंगे, वे यहाँ दिखेंगी।',
  recentEmptyTitle: 'अभी कोई ऐप नहीं खोला',
  recentEmptyBody: 'जो ऐप आप खोलेंगे, वे यहाँ दिखेंगे।',
  backToStars: 'पसंदीदा देखें',
  worksEmptyTitle: 'अभी कोई पसंदीदा रचना नहीं',
  worksEmptyBody: 'किसी रचना को पसंदीदा में जोड़ें और वह यहाँ दिखेगी।',
  goWorks: 'अपनी रचनाएँ देखें',
  onlyOwnWorks: 'अभी तक आपने सिर्फ़ अपनी रचनाएँ सेव की हैं',
};
