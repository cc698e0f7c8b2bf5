/*
 * Hindi starter requests for the assistant, one per kind of task, typed against the English table
 * of the same module so that both share one set of keys.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_PLUGINS_TEXTS } from './en';

/**
 * Each prompt is a complete sentence in the informal imperative, closed with a danda, so it reads
 * as something the user says to the assistant.
 */
export const assistantPlugins: TextsOf<typeof ASSISTANT_PLUGINS_TEXTS> = {
  prompts: {
    music: 'आज शाम के लिए एक शांत गाना बनाओ।',
    visual: 'सूर्योदय का एक शांत दृश्य बनाओ।',
    video: 'समुद्र तट की लहरों का छोटा वीडियो बनाओ।',
    coding: 'बिल बाँटने वाला एक छोटा ऐप बनाओ।',
    writing: 'एक दोस्त के लिए छोटा धन्यवाद संदेश लिखो।',
    analysis: 'घर से काम और दफ़्तर में काम की तुलना करो।',
    options: 'आज रात के लिए मुझे तीन विकल्प दो।',
    card: 'आज के लिए एक आइडिया कार्ड में दिखाओ।',
    miniapp: 'मुझे एक छोटा ऐप सुझाओ।',
  },
};
