/*
 * Supplies the Hindi wording for note search, list controls, AI labels, categories and length
 * errors, leaving "AI" in Latin letters.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Hindi places its case words after the noun, so से and को follow the closing quote and the query
 * itself is left unaltered. Sentences end with the danda । instead of a full stop. A count of 4
 * turns listMore into "4 और दिखाएँ".
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'अपने नोट्स में खोजें',
    emptyTitle: 'इससे मिलता कोई नोट नहीं',
    emptyBody: '“{q}” से मेल खाता कुछ नहीं मिला। दूसरे शब्द आज़माएँ या खोज हटाएँ।',
    emptyAction: 'खोज हटाएँ',
    emptySearchAll: '“{q}” को हर जगह खोजें',
    recentTitle: 'हाल की खोजें',
    recentClear: 'हटाएँ',
  },
  listMore: '{count} और दिखाएँ',
  listFold: 'समेटें',
  removeTag: 'टैग हटाएँ',
  highlights: '{name} · मुख्य बातें',
  keyNote: 'AI का अहम नोट',
  aiSuggestions: 'AI के सुझाव',
  noteChatAiTitle: 'नोट चैट · AI के सुझाव',
  categories: {
    ideas: 'विचार',
    analysis: 'विश्लेषण',
    coding: 'कोड',
    writing: 'लेखन',
    tasks: 'काम',
    reads: 'पठन',
  },
  chatHint: 'नए विचार, सारांश या अगला कदम पूछें।',
  tooLong: {
    note: 'सेव नहीं हो सका: नोट में ज़्यादा से ज़्यादा {most} अक्षर हो सकते हैं',
    task: 'सेव नहीं हो सका: काम में ज़्यादा से ज़्यादा {most} अक्षर हो सकते हैं',
    title: 'सेव नहीं हो सका: शीर्षक में ज़्यादा से ज़्यादा {most} अक्षर हो सकते हैं',
  },
};
