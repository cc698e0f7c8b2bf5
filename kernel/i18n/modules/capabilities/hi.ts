/*
 * Hindi texts for quick actions and device features, giving short results, prompts and error
 * advice.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CAPABILITIES_TEXTS } from './en';

/**
 * Two-sentence messages use the danda between sentences but leave it off at the end, whereas
 * describeImage closes with one because it is a full request to analyse a picture. A second
 * check-in on the same day gets its own message instead of the success text.
 */
export const capabilities: TextsOf<typeof CAPABILITIES_TEXTS> = {
  habitAlreadyDone: 'आप आज पहले ही चेक-इन कर चुके हैं',
  habitCheckinSuccess: 'चेक-इन हो गया',
  focusSuccess: 'फ़ोकस समय दर्ज हो गया',
  taskSuccess: 'काम पूरा हुआ',
  noteFailed: 'नोट क्लाउड में सेव नहीं हो सका',
  noteSynced: 'नोट क्लाउड में सेव हो गया',
  confirm: 'ठीक है',
  cancel: 'रद्द करें',
  pleaseSelect: 'एक विकल्प चुनें',
  biometricPrompt: 'पुष्टि करें कि यह आप हैं',
  biometricFallback: 'स्क्रीन लॉक इस्तेमाल करें',
  signInRequired: 'जारी रखने के लिए साइन इन करें',
  actionSubmitFailed: 'भेजा नहीं जा सका। फिर कोशिश करें',
  serverFormatError: 'हमारी ओर से कुछ गड़बड़ हुई। बाद में फिर कोशिश करें',
  networkNotConnected: 'आप ऑफ़लाइन हैं। कनेक्शन जाँचें',
  noteTitle: 'त्वरित नोट',
  describeImage: 'कृपया इस इमेज की मुख्य जानकारी, विषयों और दृश्य का विस्तार से विश्लेषण और वर्णन करें।',
  alarms: 'रिमाइंडर',
  silentAlarms: 'साइलेंट रिमाइंडर',
  saveImage: 'इमेज सेव करें',
};
