/*
 * Supplies Hindi prompt pieces for rewriting a message as one request: a sentence of context, then
 * the instruction.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { REFINE_TEXTS } from './en';

/**
 * इसे in the instruction refers to the message named just before it; the trailing spaces separate
 * them.
 */
export const refine: TextsOf<typeof REFINE_TEXTS> = {
  createWithKind: 'यह संदेश “{kind}” तरह की रचना माँगता है। ',
  createDefault: 'यह संदेश कुछ बनाने को कहता है। ',
  noteChat: 'यह संदेश उपयोगकर्ता के एक नोट पर हो रही बातचीत का है। ',
  assistantChat: 'यह संदेश एक सहायक के लिए है। ',
  instruction:
    'इसे उसी भाषा में एक साफ़ और पूरे अनुरोध के रूप में फिर से लिखो। हर इच्छा, तथ्य, नाम, संख्या और लिंक रखो, अपनी ओर से कुछ न जोड़ो और इसे पूरा मत करो। 8000 से कम अक्षर रखो। केवल दोबारा लिखा अनुरोध भेजो, बिना उद्धरण चिह्न या टिप्पणी के।',
};
