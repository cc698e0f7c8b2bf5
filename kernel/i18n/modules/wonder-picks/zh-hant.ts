/*
 * Holds the wonder picks in Traditional Chinese.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_PICKS_TEXTS } from './en';

/**
 * Not a character-by-character conversion of the Simplified text: distributed networks are 分散式網路
 * here and 分布式网络 there, so edit the wording of each by hand.
 */
export const wonderPicks: TextsOf<typeof WONDER_PICKS_TEXTS> = {
  kicker: '精選',
  signature: {
    title: '做一個專屬聲音',
    body: '兩秒鐘，為你的每件作品開場',
    prompt:
      '為我的作品做一個兩秒鐘的專屬聲音：一個動機，一次呼吸，安靜又好認，放在任何作品開頭都合適。',
  },
  threeframe: {
    title: '把你的口頭禪畫成三格',
    body: '你總說的那句話，本來就是個故事',
    prompt: '用三格漫畫畫出我總說的一句話：說之前，說出口的那一刻，說完後的安靜。',
  },
  dossier: {
    title: '為一個長問題建檔案',
    body: '想到時加一行，不急著下結論',
    prompt: '為我總會想起的一個問題建一份檔案：寫清問題，三件已知的事，兩點疑問，結論留空。',
  },
  collision: {
    title: '樂隊指揮 × 分散式共識',
    body: '把拜占庭容錯寫成多聲部的樂章',
    prompt: '寫一篇跨界短文，用樂隊指揮來解釋分散式網路。',
  },
};
