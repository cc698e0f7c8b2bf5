/*
 * Supplies the Traditional Chinese wording for the payment panel, with fixed strings for prompts
 * and states and functions where a number or name is inserted. The restore group joins items with
 * the enumeration comma '、' in a plain string whose {first} and {last} marks are left for the
 * caller to fill. Tier features state each limit twice, as dollars and as ZELK, for example $2.00
 * beside 200 ZELK, so both figures need editing together.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Callback parameters take their types from the matching English entries.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: '登入後查看算力',
    guestBody: '算力餘額和會員等級跟著帳號走。價格對所有人公開，登入後這裡就是你自己的餘額。',
    guestAction: '登入',
    elsewhereTitle: '請在商店版 App 中完成',
    elsewhereBody:
      '請在 App Store 或 Google Play 版 App 中付款，權益會進到同一個帳號，會員等級和算力也會同步。',
  },
  hold: {
    current: '目前方案',
    holding: '已是此方案',
    signIn: '登入後繼續',
    webPayPrefix: '開啟安全付款',
    webOpening: '正在準備安全付款…',
    webOpened: '付款頁面已開啟，付款後回到這裡確認',
    webVerify: '我已付款 · 確認',
    webVerifying: '確認中…',
    webPending: '尚未入帳，請完成付款後再確認',
    storePending: '商店已受理，正在確認，入帳後會給你收據',
    webOpenFailed: '付款頁面沒有開啟，請再按一次',
    paidVia: (channel) => `透過 ${channel} 付款`,
    close: '關閉',
    closeSettling: '關閉面板，付款會繼續',
    settlingOnClose: '付款仍在進行，入帳後會給你收據',
    settlingHold: '付款進行中，完成後即可使用',
  },
  restore: {
    // The measure word '筆' follows any number, so no singular case exists.
    done: (count) => `已恢復 ${count} 筆購買`,
    // No space separates the verb from the names, as is usual in Chinese text.
    doneNamed: (names) => `已恢復${names}`,
    doneNotYours: (count) => `已將 ${count} 筆購買恢復到你先前登入的帳號`,
    // The '將' construction puts the names before the verb, leaving the earlier account at the end.
    doneNamedNotYours: (names) => `已將${names}恢復到你先前登入的帳號`,
    membership: (tier) => `${tier} 會員`,
    packs: (count) => `${count} 個算力包`,
    others: (count) => `另外 ${count} 筆購買`,
    and: '{first}、{last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru AI 深度推理與即時生圖',
    '多模態 AI 代理協作與自動化流程',
    '支援 4K/8K 素材匯出與超長上下文',
    '算力永不過期，即時入帳',
  ],
  tiers: {
    free: {
      name: '免費',
      features: ['Zodoru Diduru 基本功能', 'AI 即時智慧筆記', '標準雲端即時同步'],
    },
    plus: {
      badge: '入門',
      features: [
        '免費使用 ≤ $2.00 的小程式（200 ZELK）',
        '年繳雙倍贈送 +4,800 ZELK 算力',
        'Zodoru Diduru 全平台原生使用',
        '標準雲端即時同步',
      ],
    },
    pro: {
      badge: '🔥 熱門',
      features: [
        '免費使用 ≤ $5.00 的小程式（500 ZELK）',
        '年繳雙倍贈送 +14,400 ZELK 算力',
        'Zodoru Diduru 不限次數匯出',
        '優先排隊與 1,200+ 情境',
      ],
    },
    max: {
      badge: '👑 旗艦',
      features: [
        '免費使用 ≤ $50.00 的小程式（5,000 ZELK）',
        '年繳雙倍贈送 +48,000 ZELK 算力',
        '解鎖團隊協作看板與 AI 訊息',
        '專屬高優先算力節點',
      ],
    },
    ultra: {
      badge: '⚡ 至尊',
      features: [
        '免費使用 ≤ $100.00 的小程式（10,000 ZELK）',
        '⚡ 年繳雙倍贈送 +96,000 ZELK 算力',
        '支援客製私有節點部署',
        '一對一專屬客戶經理',
      ],
    },
  },
};
