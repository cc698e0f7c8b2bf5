/*
 * Supplies the Japanese wording for sign-in, payment progress, restored purchases and tier perks.
 * Value-dependent texts are arrow functions that place the argument where Japanese word order
 * needs it, often at the start. They share no state, and the caller decides which message applies.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PAY_MODULE_TEXTS } from './en';

/**
 * Miniapp limits are written twice, in dollars and in ZELK at 100 to the dollar ('$2.00' with '200
 * ZELK'), so both must change together.
 */
export const payModule: TextsOf<typeof PAY_MODULE_TEXTS> = {
  guest: {
    guestTitle: 'ログインしてクレジットを確認',
    guestBody:
      'クレジット残高と会員プランはアカウントに紐づきます。料金は誰でも見られます。ログインすると、ここに自分の残高が表示されます。',
    guestAction: 'ログイン',
    elsewhereTitle: 'この購入はストア版アプリで',
    elsewhereBody:
      'App Store 版または Google Play 版でお支払いください。購入内容は同じアカウントに反映され、会員プランとクレジットも引き継がれます。',
  },
  hold: {
    current: '現在のプラン',
    holding: 'すでにこのプランです',
    signIn: 'ログインして続ける',
    webPayPrefix: '安全なお支払いページを開く',
    webOpening: 'お支払いページを準備中…',
    webOpened: 'お支払いページを開きました。支払い後、ここに戻って確認してください',
    webVerify: '支払い済み · 確認する',
    webVerifying: '確認中…',
    webPending: 'まだ反映されていません。支払いを終えてから、もう一度確認してください',
    storePending: 'ストアが確認中です。反映されたら領収書をお送りします',
    webOpenFailed: 'お支払いページを開けませんでした。もう一度押してください',
    // The channel comes first because the particle 'で' has to follow it.
    paidVia: (channel) => `${channel} でお支払い`,
    close: '閉じる',
    closeSettling: 'パネルを閉じる（支払いは続きます）',
    settlingOnClose: '支払いはまだ処理中です。反映されたら領収書をお送りします',
    settlingHold: '支払いを処理中です。完了すると使えます',
  },
  restore: {
    // The counter '件' works for any number, so 1 and 8 share one template.
    done: (count) => `${count} 件の購入を復元しました`,
    // The names open the sentence and take the particle 'を' directly: 'Pro 会員' gives 'Pro
    // 会員を復元しました'.
    doneNamed: (names) => `${names}を復元しました`,
    doneNotYours: (count) => `${count} 件の購入を、前にログインしていたアカウントに復元しました`,
    doneNamedNotYours: (names) => `${names}を、前にログインしていたアカウントに復元しました`,
    membership: (tier) => `${tier} 会員`,
    // Here the number follows the noun with the counter '個': 2 gives 'クレジットパック 2 個'.
    packs: (count) => `クレジットパック ${count} 個`,
    // 'ほか' marks a remainder, so this belongs after named items.
    others: (count) => `ほか ${count} 件の購入`,
    and: '{first}、{last}',
  },
  powerUsagePerks: [
    'Zodoru Diduru AI の深い推論と即時の画像生成',
    'マルチモーダルなエージェント連携と自動化',
    '4K/8K 書き出しと超長文コンテキスト',
    'クレジットは無期限、すぐに反映',
  ],
  tiers: {
    free: {
      name: '無料',
      features: ['Zodoru Diduru の基本機能', 'AI スマートメモ', '標準クラウド同期'],
    },
    plus: {
      badge: 'スターター',
      features: [
        '$2.00 以下のミニアプリが無料（200 ZELK）',
        '年払いで 2 倍ボーナス +4,800 ZELK',
        'Zodoru Diduru をどの端末でも',
        '標準クラウド同期',
      ],
    },
    pro: {
      badge: '🔥 人気',
      features: [
        '$5.00 以下のミニアプリが無料（500 ZELK）',
        '年払いで 2 倍ボーナス +14,400 ZELK',
        'Zodoru Diduru の書き出し無制限',
        '優先処理と 1,200 以上のシーン',
      ],
    },
    max: {
      badge: '👑 フラッグシップ',
      features: [
        '$50.00 以下のミニアプリが無料（5,000 ZELK）',
        '年払いで 2 倍ボーナス +48,000 ZELK',
        'チームボードと AI メッセージ',
        '専用の高優先ノード',
      ],
    },
    ultra: {
      badge: '⚡ 最上位',
      features: [
        '$100.00 以下のミニアプリが無料（10,000 ZELK）',
        '⚡ 年払いで 2 倍ボーナス +96,000 ZELK',
        '専用ノードの構築サポート',
        '専任担当者による 1 対 1 サポート',
      ],
    },
  },
};
