/*
 * Hindi texts for following the creation of an app, from its steps and timer to opening it or
 * hearing that it failed.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { NATIVE_DEV_TEXTS } from './en';

/**
 * The abbreviation for seconds appears both inside the total and alone as the unit, so a change to
 * one belongs in the other.
 */
export const nativeDev: TextsOf<typeof NATIVE_DEV_TEXTS> = {
  fallbackTitle: 'आपका नया ऐप',
  statusDeveloping: 'बन रहा है',
  statusReady: 'तैयार',
  statusFailed: 'पूरा नहीं हुआ',
  cloudDeploying: 'आपका ऐप बनाया जा रहा है',
  readyPulling: 'आपका ऐप खुलने के लिए तैयार है',
  failedHint: 'यह ऐप पूरा नहीं हो सका। इसे फिर से बनाकर देखें।',
  step1: 'डिज़ाइन',
  step2: 'कोड लिखना',
  step3: 'जाँच',
  step4: 'प्रकाशन',
  deployDoneTitle: 'सब हो गया',
  stopwatchLiveTitle: 'अब तक का समय',
  stopwatchDoneTitle: 'लगा समय',
  stopwatchDoneTotal: 'कुल {sec} से॰',
  secondsUnit: 'से॰',
  deployPendingDesc: 'ज़्यादातर काम अपने आप होता है',
  deployDoneDesc: 'बना, जाँचा और अपनी जगह पर',
  launchBtnReady: 'ऐप खोलें',
  launchTipReadyPrompt: 'थोड़ी देर में यह अपने आप भी खुल जाएगा',
  launchWaitingHint: 'आप यह स्क्रीन छोड़ सकते हैं। आपका ऐप बनता रहेगा।',
  btnBackHistory: 'वापस',
  btnExplore: 'एक्सप्लोर',
};
