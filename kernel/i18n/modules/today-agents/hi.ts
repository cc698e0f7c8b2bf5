/*
 * Hindi texts for progress counts, helper names and roles, a request about one task, and suggested
 * steps by kind of task. They are typed from the English texts. Word order differs from English,
 * so the slots in braces have to be matched by name and not by position.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * `{all}` comes before `{done}` here: with `done` 2 and `all` 5 the text reads "5 में से 2 पूरे".
 * Swapping the slots to follow the English order would reverse the meaning. `footer` and
 * `pendingTag` share "बाकी" for an open step, so change them together.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{all} में से {done} पूरे',
    tasksMeta: '{all} में से {done} पूरे',
    stepTasks: 'काम',
    stepTovraneActive: '{count} की योजना बनी',
    stepAgentAnalysis: 'किसी काम की योजना बनाएँ',
    stepSecondBrain: 'रिपोर्ट लिखें',
  },
  team: {
    visual: {
      name: 'चित्रकार',
      role: 'विचारों को तस्वीर बनाता है',
    },
    aesthetic: {
      name: 'डिज़ाइन सलाहकार',
      role: 'रूप और शैली का ध्यान रखता है',
    },
    dev: {
      name: 'ऐप बनाने वाला',
      role: 'योजना को ऐप में बदलता है',
    },
    writer: {
      name: 'लेखक',
      role: 'सही शब्द ढूँढता है',
    },
    analyst: {
      name: 'शोधकर्ता',
      role: 'तुलना, जाँच और सार करता है',
    },
    general: {
      name: 'आयोजक',
      role: 'काम आगे बढ़ाता रहता है',
    },
  },
  seed: {
    header: 'यह काम पूरा करने में मेरी मदद करें।',
    taskName: 'काम: {title}',
    taskDetail: 'विवरण: {body}',
    assignedAgent: 'एजेंट: {agent}',
    planSection: 'योजना:\n{plan}',
    footer: 'पहले बाकी चरण से शुरू करें, और जो चाहिए वह मुझसे पूछें।',
    doneTag: 'पूरा',
    pendingTag: 'बाकी',
    noSteps: 'अभी कोई योजना नहीं है। पहले कुछ चरण सुझाएँ।',
  },
  steps: {
    visual: ['पसंद की तीन तस्वीरें जुटाएँ', 'रंग और आकार चुनें', '“बनाएँ” में पहला ड्राफ़्ट बनाएँ'],
    aesthetic: ['दो अच्छे उदाहरण देखें', 'लिखें कि वे अच्छे क्यों हैं', 'अपने डिज़ाइन पर आज़माएँ'],
    collaboration: ['लिखें कौन-कौन शामिल है', 'तारीखें तय करें', 'सबको छोटा सार भेजें'],
    reads: ['अध्याय चुनें', 'फ़ोन के बिना पढ़ें', 'तीन विचार लिखें'],
    coding: ['लिखें कि इसे क्या करना चाहिए', 'सबसे छोटा रूप बनाएँ', 'आज़माएँ और गलतियाँ ठीक करें'],
    general: ['लिखें “{title}” के लिए क्या चाहिए', 'सबसे छोटे हिस्से से शुरू करें', 'देखें क्या बाकी है'],
  },
};
