/*
 * Hindi wording for the app creation form: its fields, the cost, the progress and result messages,
 * and a set of starter ideas. Each idea pairs a short name with a prompt that describes a whole
 * app. The keys follow the type of the English table.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { DEVELOPER_CREATE_TEXTS } from './en';

/**
 * In the credit toast, {extra} comes after the verb चाहिए and before the closing danda, not right
 * after {needed} as in English. With needed 120 and hosting 20, it ends 120 चाहिए, इनमें से 20
 * होस्टिंग के लिए। The fragment therefore starts with a comma and carries no danda.
 */
export const developerCreate: TextsOf<typeof DEVELOPER_CREATE_TEXTS> = {
  templatesLabel: 'किसी आइडिया से शुरू करें',
  selectTemplate: 'आइडिया “{name}” लें',
  nameLabel: 'नाम',
  namePlaceholder: 'चाय टाइमर',
  promptLabel: 'वह क्या करे?',
  promptPlaceholder: 'हर तरह की चाय के लिए टाइमर, अंत में घंटी के साथ',
  emptyPromptToast: 'पहले अपने ऐप के बारे में बताएँ',
  promptLoadedToast: 'आपका विवरण भेजने के लिए तैयार है',
  customApp: 'मेरा ऐप',
  launchingToast: '{name} खुल रहा है…',
  createAction: '{cost} क्रेडिट में ऐप बनाएँ',
  studioAction: '“बनाएँ” में खोलें',
  previewAction: 'झलक',
  hostingCostExtra: ', इनमें से {cost} होस्टिंग के लिए',
  insufficientCreditsToast: 'आपके पास {current} क्रेडिट हैं। {needed} चाहिए{extra}।',
  creatingHint: 'आपका ऐप बन रहा है। इसमें एक मिनट लग सकता है। आप जा सकते हैं, ऐप फिर भी बनेगा।',
  deploySuccessToast: 'आपका ऐप तैयार है',
  deployFailedToast: 'आपका ऐप नहीं बन सका। उसकी जगह एक झलक खुलेगी।',
  templates: {
    focusTimer: {
      name: 'फ़ोकस टाइमर',
      prompt: '25 मिनट ध्यान से काम और 5 मिनट आराम का टाइमर, घंटी और आज के राउंड की गिनती के साथ।',
    },
    habits: {
      name: 'आदतें',
      prompt: 'रोज़ की आदतों की सूची जिन पर निशान लगाएँ, हर आदत के लगातार दिन और महीने के कैलेंडर के साथ।',
    },
    tripMoney: {
      name: 'यात्रा का खर्च',
      prompt: 'साथ घूमने वाले दोस्त लिखते हैं कि किसने क्या चुकाया। अंत में दिखता है कि किसे किसको कितना देना है।',
    },
    checklist: {
      name: 'चेकलिस्ट',
      prompt: 'हर सुबह के लिए चेकलिस्ट जो रोज़ नए सिरे से शुरू हो, बड़े खानों और सब पूरा होने पर शाबाशी के साथ।',
    },
    familyTree: {
      name: 'वंश वृक्ष',
      prompt: 'नाम, जन्मदिन और हर व्यक्ति की छोटी कहानी वाला वंश वृक्ष, खोज के साथ।',
    },
    gifts: {
      name: 'तोहफ़े',
      prompt: 'हर व्यक्ति के लिए कीमत और लिंक के साथ तोहफ़े के आइडिया, और पहले क्या दिया जा चुका है।',
    },
  },
};
