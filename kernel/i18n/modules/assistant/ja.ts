/*
 * Supplies the Japanese assistant texts, split between instructions to the assistant and wording
 * for the user. Both are in the polite style, and the keys come from the English type, which is
 * needed at compile time alone.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ASSISTANT_TEXTS } from './en';

/**
 * The blocks text ends in a full-width colon and refers to “次の JSON”, the JSON that follows, so
 * nothing else should be placed between the two. 「再試行」 quotes a button label and must match it.
 * The two aboutBody entries are separate sentences in the same order as the English ones.
 */
export const assistant: TextsOf<typeof ASSISTANT_TEXTS> = {
  chat: {
    prompt: {
      persona:
        'あなたは Orvanta のアシスタントです。Orvanta は、チャットをし、画像・音楽・動画・小さなアプリを作り、メモや ToDo を残せるアプリです。親しみやすく、わかりやすく、簡潔に、ユーザーの言語で答えてください。',
      thread: {
        chat: '質問に答え、計画や制作を手伝ってください。依頼がはっきりしないときは、短い質問を一つだけしてください。',
        improve:
          'このスレッドは Orvanta をよくするためのものです。要望を明確な提案と次のステップにまとめ、すでに変更されたとは決して言わないでください。',
        notifs:
          'このスレッドは通知とリマインダーについてのものです。意味と、次にすることを説明してください。',
        swarm:
          '質問を複数の視点から、それぞれの専門家の名前で検討し、最後に共通の提案を一つ示してください。',
      },
      blocks:
        'Markdown で書いてください。ボタンやカードのほうが言葉より役立つときは、コードブロックを使わず、必要なブロックだけを入れた次の JSON だけで答えてください。アプリは id が示されているときだけ挙げてください：',
    },
    resendNotice:
      'このメッセージにはまだ回答がありません。「再試行」をタップすると、もう一度送信します。',
  },
  conversation: {
    title: 'チャット',
    pickTitle: 'チャットが見つかりません',
    pickBody: 'このリンクに対応するチャットはありません。チャットはすべてアシスタントにあります。',
    pickAction: 'アシスタントを開く',
    pickActionReading: 'すべてのチャットがあるアシスタントを開く',
  },
  send: {
    stillReplying: '回答を書いています。少しお待ちください',
    warmingUp: 'アシスタントを準備中です。少し待ってからお試しください',
  },
  sections: {
    railLabel: 'チャットとツール',
    label: { history: '履歴', feedback: 'フィードバック', more: 'その他' },
  },
  historySection: {
    listA11y: 'これまでのチャット',
    blankTitle: 'チャットはまだありません',
    blankBody: 'メッセージを送ると、ここに表示されます。',
    backLabel: 'すべてのチャット',
    detailA11y: 'このチャットの全文',
  },
  moreSection: {
    prefsTitle: '設定',
    fabLabel: 'アシスタントボタン',
    fabHint: 'どの画面からもすぐに開けます',
    hapticLabel: '触覚フィードバック',
    hapticHint: '押したときに軽く振動します',
    aboutTitle: 'アシスタントについて',
    aboutBody: [
      'アシスタントは間違えることがあります。大切なことは確認してください。',
      'チャットはあなたのアカウントだけに保存されます。',
    ],
  },
};
