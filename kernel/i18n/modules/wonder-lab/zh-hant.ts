/*
 * Provides the Traditional Chinese texts for the activity section as a single typed constant. The
 * section's own strings sit at the top level, and each activity's strings sit under its id in
 * items, ending with an ordered list of three title and text pairs. The annotation ties the object
 * to the type of WONDER_LAB_TEXTS, so a structural change in './en' can surface here as a compile
 * error instead of a wrong lookup at run time. That check concerns shape, not meaning: a string
 * left in another language or put under the wrong activity would still compile.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Wording differs from the Simplified table by more than the character set, so converting
 * characters from zh.ts would lose regional vocabulary. Examples are 雷射 against 激光 for laser, 鳳梨
 * against 菠萝 for pineapple, 腳踏車 against 自行车 for bicycle, and 螢幕 against 屏幕 for screen. The paper
 * dragon takes the animal pronoun 牠 where the Simplified text has 它. Quoted speech also follows
 * its own convention: the liar's line uses corner brackets 「」, not curly quotes. An edit to either
 * Chinese table therefore needs its own wording in the other.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: '趣味實驗室',
  sub: '有空就來玩一下',
  hot: '熱門',
  relax: '放鬆',
  items: {
    'cat-battle': {
      title: '貓咪卡牌',
      body: '變異到無貓能敵',
      cta: '開玩',
      seed: '畫一張貓咪英雄的集換卡牌。',
      slices: [
        {
          title: '鬍鬚船長',
          text: '每場戰鬥都在打盹，卻總能贏',
        },
        {
          title: '雷射爪',
          text: '追著自己的紅點跑',
        },
        {
          title: '絨毛男爵',
          text: '用掉毛攻擊敵人',
        },
      ],
    },
    'wooden-fish': {
      title: '敲木魚',
      body: '敲一敲，靜一靜',
      cta: '敲一下',
      seed: '做一段有木魚聲的平靜循環音樂。',
      slices: [
        {
          title: '少一件煩心事',
          text: '為可以晚點再說的事敲一下',
        },
        {
          title: '安靜一分鐘',
          text: '什麼都不用做',
        },
        {
          title: '小小感謝',
          text: '為今天對你好的人敲一下',
        },
      ],
    },
    'dream-parser': {
      title: '解夢',
      body: '昨晚的夢是什麼意思？',
      cta: '解一解',
      seed: '畫一則關於夢的短漫畫。',
      slices: [
        {
          title: '飛起來',
          text: '有件事沒那麼沉了',
        },
        {
          title: '走不完的樓梯',
          text: '你想比實際更快抵達',
        },
        {
          title: '弄丟的鑰匙',
          text: '答案你知道，只是還不敢信',
        },
      ],
    },
    'meteor-shower': {
      title: '流星雨',
      body: '許個願吧',
      cta: '去看看',
      seed: '拍一段有流星的夜空短片。',
      slices: [
        {
          title: '第一顆星',
          text: '許一個明天就能開始的願',
        },
        {
          title: '同時兩顆',
          text: '一個給自己，一個給別人',
        },
        {
          title: '慢慢的那顆',
          text: '別急，它會等你。',
        },
      ],
    },
    'cyber-tarot': {
      title: '塔羅牌',
      body: '抽一張今日牌',
      cta: '抽牌',
      seed: '為一張塔羅牌寫一段簡短解讀。',
      slices: [
        {
          title: '燈',
          text: '有人正需要你已經知道的事',
        },
        {
          title: '橋',
          text: '先開口說第一句',
        },
        {
          title: '花園',
          text: '別再拔，它自己會長',
        },
      ],
    },
    'food-scan': {
      title: '美食辨識',
      body: '用眼睛嚐一道菜',
      cta: '嚐一嚐',
      seed: '為一道菜寫一張食譜卡。',
      slices: [
        {
          title: '番茄湯',
          text: '陽光、煙燻、一點蜂蜜',
        },
        {
          title: '味噌茄子',
          text: '鹹香、焦糖、暖暖的泥土味',
        },
        {
          title: '檸檬蛋糕',
          text: '酸、軟、奶香',
        },
      ],
    },
    'price-agent': {
      title: '比價助手',
      body: '學會看出好價',
      cta: '去比價',
      seed: '一步一步幫我找到合理的價格。',
      slices: [
        {
          title: '跑鞋',
          text: '去年的款式往往更便宜',
        },
        {
          title: '二手腳踏車',
          text: '問問最近修過哪裡',
        },
        {
          title: '耳機',
          text: '等下一代上市再買',
        },
      ],
    },
    'pixel-dungeon': {
      title: '像素地牢',
      body: '來一場小冒險',
      cta: '擲骰子',
      seed: '用像素畫風畫一間地牢。',
      slices: [
        {
          title: '苔蘚之門',
          text: '巨怪想聽一個謎語',
        },
        {
          title: '沉沒大廳',
          text: '水下有東西在哼唱',
        },
        {
          title: '紙龍',
          text: '牠只怕下雨',
        },
      ],
    },
    'paradox-crusher': {
      title: '悖論粉碎機',
      body: '想到它裂開為止',
      cta: '來拆解',
      seed: '寫一篇短文，拆解一個悖論。',
      slices: [
        {
          title: '那艘船',
          text: '木板全換了，還是同一艘船嗎？',
        },
        {
          title: '說謊者',
          text: '「我現在在說謊。」這是真的嗎？',
        },
        {
          title: '沙堆',
          text: '第幾粒沙才算一堆？',
        },
      ],
    },
    'cyber-debater': {
      title: '賽博辯手',
      body: '它專門唱反調',
      cta: '來辯論',
      seed: '站在我的對立面和我辯論，一次只說一點。',
      slices: [
        {
          title: '鳳梨披薩',
          text: '甜的就該配鹹的',
        },
        {
          title: '早起',
          text: '最好的點子都在午夜之後',
        },
        {
          title: '紙本書',
          text: '螢幕可沒有這種香味',
        },
      ],
    },
    'monochrome-svg': {
      title: '單色圖示',
      body: '用更少說更多',
      cta: '畫一個',
      seed: '用一種顏色畫一個簡單的圖示。',
      slices: [
        {
          title: '睡著的狐狸',
          text: '三條曲線就夠',
        },
        {
          title: '燈塔',
          text: '把光留白',
        },
        {
          title: '紙飛機',
          text: '只畫摺痕',
        },
      ],
    },
    'time-machine': {
      title: '時光機',
      body: '和另一個年份聊聊',
      cta: '出發',
      seed: '扮演來自另一個時代的友善嚮導，回答我的問題。',
      slices: [
        {
          title: '1900 年的巴黎',
          text: '博覽會第一天的麵包師',
        },
        {
          title: '2100 年',
          text: '城市屋頂上的園丁',
        },
        {
          title: '古埃及',
          text: '鼻子上沾著墨水的書記官',
        },
      ],
    },
    'dream-director': {
      title: '夢境導演',
      body: '四個鏡頭拍一個夢',
      cta: '開拍',
      seed: '拍一部四個鏡頭的短片。',
      slices: [
        {
          title: '末班車',
          text: '空座位，一顆紅氣球',
        },
        {
          title: '六月的雪',
          text: '只有一個孩子抬頭看',
        },
        {
          title: '顛倒的房子',
          text: '她把茶倒在天花板上',
        },
      ],
    },
    'retro-rpg': {
      title: '復古英雄',
      body: '你會是誰？',
      cta: '選一個',
      seed: '為一款老式角色扮演遊戲畫一位英雄。',
      slices: [
        {
          title: '偷地圖的賊',
          text: '哪條路都認得，除了回家的',
        },
        {
          title: '湯之法師',
          text: '用湯勺治病',
        },
        {
          title: '安靜的騎士',
          text: '靠傾聽取勝',
        },
      ],
    },
    zen_breath: {
      title: '呼吸空間',
      body: '吸氣，屏住，呼氣',
      cta: '呼吸',
      seed: '寫一段適合跟著呼吸的平靜文字。',
      slices: [
        {
          title: '港灣',
          text: '靜靜的水，一艘小船',
        },
        {
          title: '森林',
          text: '樹間漏下的光',
        },
        {
          title: '初雪',
          text: '每個聲音都很輕',
        },
      ],
    },
    cyber_lots: {
      title: '好運籤',
      body: '搖一搖看看',
      cta: '搖籤',
      seed: '寫一段簡短溫暖的運勢。',
      slices: [
        {
          title: '大吉',
          text: '今天答應第一個古怪的點子',
        },
        {
          title: '中吉',
          text: '打給你剛想到的那個人',
        },
        {
          title: '小吉',
          text: '走遠一點的路，風景更好。',
        },
      ],
    },
  },
};
