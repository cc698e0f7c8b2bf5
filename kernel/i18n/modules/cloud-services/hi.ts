/*
 * Provides the Hindi texts for the cloud services sheet as one constant object, with nested groups
 * for price periods and for services. The groups keep the English keys, because the type of the
 * object is derived from the English table; translation touches the values alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * Slots are matched by name and not by position, so confirmBody can open with {app} where English
 * opens with {service}. With app "Notes" and cost 50, the sentence starts with “Notes” and ends
 * with 50 and the word for credits.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'क्लाउड सेवाएँ',
  availableBalance: 'उपलब्ध राशि',
  discountTag: 'सदस्य मूल्य',
  btnOrder: 'ऑर्डर करें',
  btnOrdering: 'ऑर्डर हो रहा है…',
  confirmTitle: 'यह सेवा ऑर्डर करें?',
  confirmBody: '“{app}” के लिए {service}: {cost} क्रेडिट लगेंगे।',
  ordered: '{service} ऑर्डर हो गया',
  orderFailed: 'ऑर्डर नहीं हो सका। थोड़ी देर में फिर कोशिश करें',
  period: {
    yearly: 'प्रति साल',
    monthly: 'प्रति महीना',
    days: '7 दिन के लिए',
    per_use: 'हर बार',
  },
  services: {
    custom_domain: {
      title: 'अपना डोमेन और CDN',
      desc: 'अपना डोमेन जोड़ें, सुरक्षा प्रमाणपत्र और तेज़ डिलीवरी के साथ',
    },
    vector_storage: {
      title: 'नॉलेज बेस के लिए 100 MB और',
      desc: 'PDF और दस्तावेज़ों के लिए ज़्यादा जगह',
    },
    dedicated_runtime: {
      title: 'ऐप के लिए अपना तेज़ सर्वर',
      desc: 'आपका ऐप बिना इंतज़ार तुरंत खुलता है',
    },
    cloud_snapshot: {
      title: 'क्लाउड बैकअप और सिंक',
      desc: 'सभी डिवाइस पर एन्क्रिप्टेड बैकअप, कभी भी वापस लाएँ',
    },
    spotlight_pin: {
      title: 'चुनिंदा जगह (7 दिन)',
      desc: 'आपका ऐप 7 दिन ऐप सेंटर में सबसे ऊपर',
    },
    source_export: {
      title: 'कोड और कंटेनर एक्सपोर्ट',
      desc: 'पूरा वेब सोर्स कोड और Docker पैकेज',
    },
  },
};
