/*
 * Provides the Japanese strings of the game lab as static data, arranged as section labels
 * followed by a map from entry id to texts. The annotation on the exported object derives its
 * shape from the English table, so a structural change there is meant to surface here at
 * type-check time and not while the program runs. Type checking covers structure but can't judge
 * meaning: a string left in another language or placed under the wrong entry still satisfies a
 * plain string type. The object contains no fallback values, so what is written here is exactly
 * what a reader of it gets.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Register differs by field and should be kept when editing. The `seed` strings are polite
 * requests ending in ください, the `cta` strings are plain verbs such as 引く, and slice texts are
 * mostly short fragments. Numbers inside the wording belong to the content and not to the array:
 * 'dream-director' says 4カット in both `body` and `seed`, yet has three slices, because the four
 * counts shots in the requested video. Changing that figure means changing both strings together,
 * with no change to `slices`. The quoted sentence in 'paradox-crusher' uses 「」, which need no
 * escaping inside the literal.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: '遊びのラボ',
  sub: 'ちょっとした時間に試せるもの',
  hot: '人気',
  relax: '癒やし',
  items: {
    'cat-battle': {
      title: '猫カード',
      body: '変異させて最強に',
      cta: '遊ぶ',
      seed: '猫のヒーローのトレーディングカードを描いてください。',
      slices: [
        {
          title: 'ひげ船長',
          text: '毎回昼寝しながら勝つ',
        },
        {
          title: 'レーザー肉球',
          text: '自分の赤い点を追いかける',
        },
        {
          title: 'ふわふわ男爵',
          text: '抜け毛で敵を倒す',
        },
      ],
    },
    'wooden-fish': {
      title: '木魚',
      body: 'たたいて、息をして、手放す',
      cta: 'たたく',
      seed: '木魚の音が入った穏やかなループ曲を作ってください。',
      slices: [
        {
          title: '悩みをひとつ減らす',
          text: 'あとでいいことのために一打',
        },
        {
          title: '静かな1分',
          text: '何もしなくていい',
        },
        {
          title: '小さな感謝',
          text: '今日やさしくしてくれた人に',
        },
      ],
    },
    'dream-parser': {
      title: '夢占い',
      body: 'あの夢は何だった？',
      cta: '占う',
      seed: '夢をテーマに短いマンガを描いてください。',
      slices: [
        {
          title: '空を飛ぶ',
          text: '何かが前より軽くなった',
        },
        {
          title: '終わらない階段',
          text: '急ぎすぎているのかも',
        },
        {
          title: 'なくした鍵',
          text: '答えは知っている。まだ信じていないだけ',
        },
      ],
    },
    'meteor-shower': {
      title: '流星群',
      body: '願いごとをどうぞ',
      cta: '見る',
      seed: '流れ星の夜の短い動画を作ってください。',
      slices: [
        {
          title: '最初の星',
          text: '明日から始められることを願う',
        },
        {
          title: 'ふたつ同時',
          text: '自分にひとつ、誰かにひとつ',
        },
        {
          title: 'ゆっくりな星',
          text: '急がなくても待っています。',
        },
      ],
    },
    'cyber-tarot': {
      title: 'タロット',
      body: '今日の1枚',
      cta: '引く',
      seed: 'タロットカード1枚の短い解説を書いてください。',
      slices: [
        {
          title: 'ランプ',
          text: 'あなたの知っていることを誰かが必要としている',
        },
        {
          title: '橋',
          text: '最初のひとことを',
        },
        {
          title: '庭',
          text: '引っぱらなければ育つ',
        },
      ],
    },
    'food-scan': {
      title: 'フードスキャン',
      body: '目で味わうひと皿',
      cta: '味わう',
      seed: '料理ひとつのレシピカードを書いてください。',
      slices: [
        {
          title: 'トマトスープ',
          text: '太陽と燻製、はちみつ少し',
        },
        {
          title: 'なすの味噌焼き',
          text: '塩気、カラメル、土の温もり',
        },
        {
          title: 'レモンケーキ',
          text: 'きりっと、ふんわり、バター',
        },
      ],
    },
    'price-agent': {
      title: 'お得探し',
      body: 'いい値段の見分け方',
      cta: '探す',
      seed: '納得できる値段を見つけるのを、順を追って手伝ってください。',
      slices: [
        {
          title: 'ランニングシューズ',
          text: '去年のモデルは安いことが多い',
        },
        {
          title: '中古の自転車',
          text: '最後に直した所を聞く',
        },
        {
          title: 'ヘッドホン',
          text: '次の新作が出るまで待つ',
        },
      ],
    },
    'pixel-dungeon': {
      title: 'ピクセルダンジョン',
      body: '短い冒険',
      cta: 'サイコロを振る',
      seed: 'ドット絵でダンジョンの部屋を描いてください。',
      slices: [
        {
          title: '苔の門',
          text: 'トロルがなぞなぞを待っている',
        },
        {
          title: '沈んだ広間',
          text: '水の下で何かが鳴っている',
        },
        {
          title: '紙の竜',
          text: '怖いのは雨だけ',
        },
      ],
    },
    'paradox-crusher': {
      title: 'パラドックス崩し',
      body: '割れるまで考える',
      cta: '崩す',
      seed: 'パラドックスを解きほぐす短いエッセイを書いてください。',
      slices: [
        {
          title: '船',
          text: '板が全部新しい。同じ船？',
        },
        {
          title: 'うそつき',
          text: '「今うそをついている」これは本当？',
        },
        {
          title: '砂山',
          text: '何粒目から山になる？',
        },
      ],
    },
    'cyber-debater': {
      title: 'サイバー論客',
      body: 'いつも反対側に立つ',
      cta: '議論する',
      seed: '反対の立場で、ひとつずつ論点を出して議論してください。',
      slices: [
        {
          title: 'ピザにパイナップル',
          text: '甘いものは塩気と合う',
        },
        {
          title: '早起き',
          text: '名案は真夜中のあとに来る',
        },
        {
          title: '紙の本',
          text: 'こんなにいい香りの画面はない',
        },
      ],
    },
    'monochrome-svg': {
      title: '単色アイコン',
      body: '少ない線で多くを語る',
      cta: '描く',
      seed: '1色でシンプルなアイコンを描いてください。',
      slices: [
        {
          title: '眠るキツネ',
          text: '曲線3本で足りる',
        },
        {
          title: '灯台',
          text: '光は空けておく',
        },
        {
          title: '紙飛行機',
          text: '折り目だけ',
        },
      ],
    },
    'time-machine': {
      title: 'タイムマシン',
      body: '別の年と話す',
      cta: '出かける',
      seed: '別の時代から来た親切な案内人になって、質問に答えてください。',
      slices: [
        {
          title: '1900年のパリ',
          text: '万博初日のパン屋',
        },
        {
          title: '2100年',
          text: '街の屋上の庭師',
        },
        {
          title: '古代エジプト',
          text: '鼻にインクのついた書記',
        },
      ],
    },
    'dream-director': {
      title: '夢の監督',
      body: '4カットの夢',
      cta: '撮る',
      seed: '4カットの短い動画を作ってください。',
      slices: [
        {
          title: '終電',
          text: '空の座席と赤い風船',
        },
        {
          title: '6月の雪',
          text: '見上げるのは子どもひとり',
        },
        {
          title: '逆さまの家',
          text: '天井にお茶を注ぐ',
        },
      ],
    },
    'retro-rpg': {
      title: 'レトロ勇者',
      body: 'あなたは誰になる？',
      cta: '選ぶ',
      seed: '昔のRPGの主人公を描いてください。',
      slices: [
        {
          title: '地図泥棒',
          text: '帰り道だけ知らない',
        },
        {
          title: 'スープの魔導士',
          text: 'おたまで癒やす',
        },
        {
          title: '静かな騎士',
          text: '聞くことで勝つ',
        },
      ],
    },
    zen_breath: {
      title: 'ひと息の場所',
      body: '吸って、止めて、吐いて',
      cta: '呼吸する',
      seed: '呼吸に合わせて読める穏やかな文章を書いてください。',
      slices: [
        {
          title: '港',
          text: '静かな水に舟ひとつ',
        },
        {
          title: '森',
          text: '木々のあいだの光',
        },
        {
          title: '初雪',
          text: 'どの音もやわらかい',
        },
      ],
    },
    cyber_lots: {
      title: '運だめし',
      body: '振ってみる',
      cta: '振る',
      seed: '短くてやさしい占いを書いてください。',
      slices: [
        {
          title: '大吉',
          text: '今日最初の変な案に乗ってみる',
        },
        {
          title: '中吉',
          text: '今思い浮かんだ人に電話を',
        },
        {
          title: '小吉',
          text: '遠回りを。景色がいい。',
        },
      ],
    },
  },
};
