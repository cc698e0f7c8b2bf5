/*
 * Hindi wording for suggested apps, from headings that name the basis of the list to reasons for
 * one entry, with short source tags and a reply for an empty result.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { APP_PICKS_TEXTS } from './en';

/**
 * Postpositions such as के साथ follow {app} as separate words, so the inserted name needs no
 * ending. {word} and {area} are quoted, {app} is not. The searchMatch label says recent search, so
 * it describes the user's searching rather than a match.
 */
export const appPicks: TextsOf<typeof APP_PICKS_TEXTS> = {
  labels: {
    featured: 'विशेष रूप से चयनित',
    searchMatch: 'हालिया खोज',
    frequentlyUsed: 'अक्सर प्रयुक्त',
    myCreation: 'मेरी रचना',
    defaultSubtitle: 'विशेष माइक्रोऐप',
  },
  featuredDefault: 'चुनिंदा ऐप, तुरंत इस्तेमाल के लिए तैयार',
  hotFeatured: 'यह भी देखने लायक है',
  promptSummary: 'आपके अनुरोध के लिए चुने गए:',
  searchSummary: 'आपकी हाल की खोजों के आधार पर:',
  recentsSummary: 'आपके ज़्यादा इस्तेमाल होने वाले ऐप के आधार पर:',
  featuredSummary: 'आज़माने लायक ऐप, खोलने के लिए तैयार:',
  empty: 'इसके लिए कोई ऐप नहीं मिला। बताइए आप क्या करना चाहते हैं, फिर से खोजते हैं।',
  header: 'आपके लिए ऐप',
  basisLabel: 'वजह',
  featureLabel: 'क्या करता है',
  tagActive: 'खुला ऐप',
  tagSearch: 'आपकी खोजें',
  tagRecents: 'हाल के ऐप',
  instantTip: 'ऐप तुरंत खोलने के लिए कार्ड पर टैप करें।',
  intentReason: 'आपके अनुरोध के “{word}” से मेल खाता है',
  activeSynergyReason: '{app} के साथ अच्छा चलता है',
  activeDomainReason: 'खुले ऐप की तरह “{area}” से जुड़ा',
  searchRecallReason: 'आपने “{word}” खोजा था',
  domainHabitReason: 'आप अक्सर “{area}” के ऐप इस्तेमाल करते हैं',
  domainSceneReason: 'आपके “{area}” वाले ऐप के साथ जँचता है',
  activeSynergySummary: 'ये {app} के साथ अच्छे चलते हैं:',
};
