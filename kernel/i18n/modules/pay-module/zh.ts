/*
 * Supplies the Simplified Chinese wording for the payment panel: guest prompts, payment progress,
 * restore results and tier cards. Its vocabulary is kept apart from the Traditional file, with
 * '账号' for account and '项' as the counter for purchases, so converting characters alone would not
 * turn one into the other. During payment the texts distinguish a page that failed to open, which
 * asks for another tap, from money that has not arrived, which asks for another check.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * The annotation ties this object to the English structure and types its callbacks.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: '登录后查看算力',
    guestBody: '算力余额和会员等级跟随账号。价格对所有人公开，登录后这里就是你自己的余额。',
    guestAction: '登录',
    elsewhereTitle: '请在商店版应用中完成',
    elsewhereBody:
      '请在 App Store 或 Google Play 版应用中支付，权益会到账同一账号，会员等级和算力随账号同步。',
  },
  hold: {
    current: '当前方案',
    holding: '已是该方案',
    signIn: '登录后继续',
    webPayPrefix: '打开安全支付',
    webOpening: '正在准备安全支付…',
    webOpened: '支付页已打开，付款后回到这里核实',
    webVerify: '我已付款 · 核实',
    webVerifying: '核实中…',
    webPending: '还没到账，请完成付款后再核实',
    storePending: '商店已受理，正在确认，到账后会给你收据',
    webOpenFailed: '支付页没有打开，请再点一次',
    // Spaces around the channel set a Latin name off from the Chinese characters.
    paidVia: (channel) => `通过 ${channel} 支付`,
    close: '关闭',
    closeSettling: '关闭面板，支付继续进行',
    settlingOnClose: '支付仍在进行，到账后会给你收据',
    settlingHold: '支付进行中，完成后即可使用',
  },
  restore: {
    // One form covers each count, for example '已恢复 3 项购买'.
    done: (count) => `已恢复 ${count} 项购买`,
    doneNamed: (names) => `已恢复${names}`,
    // States that the items went to the account signed in to earlier.
    doneNotYours: (count) => `已将 ${count} 项购买恢复到你之前登录的账号`,
    doneNamedNotYours: (names) => `已将${names}恢复到你之前登录的账号`,
    membership: (tier) => `${tier} 会员`,
    // Packs take the counter '个', unlike purchases with '项'.
    packs: (count) => `${count} 个算力包`,
    others: (count) => `另外 ${count} 项购买`,
    and: '{first}、{last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru AI 深度推理与即时生图',
    '多模态智能体协作与自动化流程',
    '支持 4K/8K 素材导出与超长上下文',
    '算力永不过期，即时到账',
  ],
  tiers: {
    free: {
      name: '免费',
      features: ['Zodoru Diduru 基础功能', 'AI 即时智能笔记', '标准云端实时同步'],
    },
    plus: {
      badge: '入门',
      features: [
        '免费使用 ≤ $2.00 的微应用（200 ZELK）',
        '年付双倍赠送 +4,800 ZELK 算力',
        'Zodoru Diduru 全平台可用',
        '标准云端实时同步',
      ],
    },
    pro: {
      badge: '🔥 热门',
      features: [
        '免费使用 ≤ $5.00 的微应用（500 ZELK）',
        '年付双倍赠送 +14,400 ZELK 算力',
        'Zodoru Diduru 不限次数导出',
        '优先排队与 1,200+ 场景',
      ],
    },
    max: {
      badge: '👑 旗舰',
      features: [
        '免费使用 ≤ $50.00 的微应用（5,000 ZELK）',
        '年付双倍赠送 +48,000 ZELK 算力',
        '解锁团队协作看板与 AI 消息',
        '专属高优先级算力节点',
      ],
    },
    ultra: {
      badge: '⚡ 至尊',
      features: [
        '免费使用 ≤ $100.00 的微应用（10,000 ZELK）',
        '⚡ 年付双倍赠送 +96,000 ZELK 算力',
        '支持定制私有节点部署',
        '一对一专属客户经理',
      ],
    },
  },
};
