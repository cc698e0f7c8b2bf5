/*
 * Contains the Simplified Chinese texts for the activity section, stored as data with no logic. It
 * exports the same constant name, wonderLab, as the Turkish, Vietnamese and Traditional Chinese
 * modules, so the module path is what tells the languages apart and importing two of them into one
 * scope needs an alias. Inside, the strings for the whole section come first, followed by one
 * record per activity id. The short fields and slices describe an activity to the reader, while
 * its seed is a self-contained instruction that makes sense without the surrounding title or body.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { WONDER_LAB_TEXTS } from './en';

/**
 * Punctuation follows a pattern worth keeping. Seeds are full sentences and end with 。, while
 * titles and cta strings have no closing mark. Bodies and slice texts also go without one unless
 * they ask a question, apart from two slices that read as small sentences: the slow star in
 * meteor-shower and 小吉 in cyber_lots. Some phrases carry a play on words: 变异到无猫能敌 puts 猫, cat,
 * where the set phrase 无人能敌, unrivalled, has 人, person, so a literal correction would remove the
 * joke. The cyber-debater seed limits each turn to one point with 一次只说一点.
 */
export const wonderLab: TextsOf<typeof WONDER_LAB_TEXTS> = {
  title: '趣味实验室',
  sub: '有空就来玩一会儿',
  hot: '热门',
  relax: '放松',
  items: {
    'cat-battle': {
      title: '猫咪卡牌',
      body: '变异到无猫能敌',
      cta: '开玩',
      seed: '画一张猫咪英雄的集换卡牌。',
      slices: [
        {
          title: '胡须船长',
          text: '每场战斗都在打盹，却总能赢',
        },
        {
          title: '激光爪',
          text: '追着自己的红点跑',
        },
        {
          title: '绒毛男爵',
          text: '用掉毛攻击敌人',
        },
      ],
    },
    'wooden-fish': {
      title: '敲木鱼',
      body: '敲一敲，静一静',
      cta: '敲一下',
      seed: '做一段有木鱼声的平静循环音乐。',
      slices: [
        {
          title: '少一件烦心事',
          text: '为可以晚点再说的事敲一下',
        },
        {
          title: '安静一分钟',
          text: '什么都不用做',
        },
        {
          title: '小小感谢',
          text: '为今天对你好的人敲一下',
        },
      ],
    },
    'dream-parser': {
      title: '解梦',
      body: '昨晚的梦是什么意思？',
      cta: '解一解',
      seed: '画一则关于梦的短漫画。',
      slices: [
        {
          title: '飞起来',
          text: '有件事没那么沉了',
        },
        {
          title: '走不完的楼梯',
          text: '你想比实际更快到达',
        },
        {
          title: '丢了的钥匙',
          text: '答案你知道，只是还不敢信',
        },
      ],
    },
    'meteor-shower': {
      title: '流星雨',
      body: '许个愿吧',
      cta: '去看看',
      seed: '拍一段有流星的夜空短片。',
      slices: [
        {
          title: '第一颗星',
          text: '许一个明天就能开始的愿',
        },
        {
          title: '同时两颗',
          text: '一个给自己，一个给别人',
        },
        {
          title: '慢慢的那颗',
          text: '别急，它会等你。',
        },
      ],
    },
    'cyber-tarot': {
      title: '塔罗牌',
      body: '抽一张今日牌',
      cta: '抽牌',
      seed: '为一张塔罗牌写一段简短解读。',
      slices: [
        {
          title: '灯',
          text: '有人正需要你已经知道的事',
        },
        {
          title: '桥',
          text: '先开口说第一句',
        },
        {
          title: '花园',
          text: '别再拔，它自己会长',
        },
      ],
    },
    'food-scan': {
      title: '美食识别',
      body: '用眼睛尝一道菜',
      cta: '尝一尝',
      seed: '为一道菜写一张食谱卡。',
      slices: [
        {
          title: '番茄汤',
          text: '阳光、烟熏、一点蜂蜜',
        },
        {
          title: '味噌茄子',
          text: '咸香、焦糖、暖暖的泥土味',
        },
        {
          title: '柠檬蛋糕',
          text: '酸、软、奶香',
        },
      ],
    },
    'price-agent': {
      title: '比价助手',
      body: '学会看出好价',
      cta: '去比价',
      seed: '一步一步帮我找到合理的价格。',
      slices: [
        {
          title: '跑鞋',
          text: '去年的款式往往更便宜',
        },
        {
          title: '二手自行车',
          text: '问问最近修过哪里',
        },
        {
          title: '耳机',
          text: '等下一代上市再买',
        },
      ],
    },
    'pixel-dungeon': {
      title: '像素地牢',
      body: '来一场小冒险',
      cta: '掷骰子',
      seed: '用像素画风画一间地牢。',
      slices: [
        {
          title: '苔藓之门',
          text: '巨怪想听一个谜语',
        },
        {
          title: '沉没大厅',
          text: '水下有东西在哼唱',
        },
        {
          title: '纸龙',
          text: '它只怕下雨',
        },
      ],
    },
    'paradox-crusher': {
      title: '悖论粉碎机',
      body: '想到它裂开为止',
      cta: '来拆解',
      seed: '写一篇短文，拆解一个悖论。',
      slices: [
        {
          title: '那艘船',
          text: '木板全换了，还是同一艘船吗？',
        },
        {
          title: '说谎者',
          text: '“我现在在说谎。”这是真的吗？',
        },
        {
          title: '沙堆',
          text: '第几粒沙才算一堆？',
        },
      ],
    },
    'cyber-debater': {
      title: '赛博辩手',
      body: '它专门唱反调',
      cta: '来辩论',
      seed: '站在我的对立面和我辩论，一次只说一点。',
      slices: [
        {
          title: '菠萝披萨',
          text: '甜的就该配咸的',
        },
        {
          title: '早起',
          text: '最好的点子都在午夜之后',
        },
        {
          title: '纸质书',
          text: '屏幕可没有这种香味',
        },
      ],
    },
    'monochrome-svg': {
      title: '单色图标',
      body: '用更少说更多',
      cta: '画一个',
      seed: '用一种颜色画一个简单的图标。',
      slices: [
        {
          title: '睡着的狐狸',
          text: '三条曲线就够',
        },
        {
          title: '灯塔',
          text: '把光留白',
        },
        {
          title: '纸飞机',
          text: '只画折痕',
        },
      ],
    },
    'time-machine': {
      title: '时光机',
      body: '和另一个年份聊聊',
      cta: '出发',
      seed: '扮演来自另一个时代的友善向导，回答我的问题。',
      slices: [
        {
          title: '1900 年的巴黎',
          text: '博览会第一天的面包师',
        },
        {
          title: '2100 年',
          text: '城市屋顶上的园丁',
        },
        {
          title: '古埃及',
          text: '鼻子上沾着墨水的书记官',
        },
      ],
    },
    'dream-director': {
      title: '梦境导演',
      body: '四个镜头拍一个梦',
      cta: '开拍',
      seed: '拍一部四个镜头的短片。',
      slices: [
        {
          title: '末班车',
          text: '空座位，一只红气球',
        },
        {
          title: '六月的雪',
          text: '只有一个孩子抬头看',
        },
        {
          title: '倒过来的房子',
          text: '她把茶倒在天花板上',
        },
      ],
    },
    'retro-rpg': {
      title: '复古英雄',
      body: '你会是谁？',
      cta: '选一个',
      seed: '为一款老式角色扮演游戏画一位英雄。',
      slices: [
        {
          title: '偷地图的贼',
          text: '哪条路都认得，除了回家的',
        },
        {
          title: '汤之法师',
          text: '用汤勺治病',
        },
        {
          title: '安静的骑士',
          text: '靠倾听取胜',
        },
      ],
    },
    zen_breath: {
      title: '呼吸空间',
      body: '吸气，屏住，呼气',
      cta: '呼吸',
      seed: '写一段适合跟着呼吸的平静文字。',
      slices: [
        {
          title: '港湾',
          text: '静静的水，一只小船',
        },
        {
          title: '森林',
          text: '树间漏下的光',
        },
        {
          title: '初雪',
          text: '每个声音都很轻',
        },
      ],
    },
    cyber_lots: {
      title: '好运签',
      body: '摇一摇看看',
      cta: '摇签',
      seed: '写一段简短温暖的运势。',
      slices: [
        {
          title: '大吉',
          text: '今天答应第一个古怪的点子',
        },
        {
          title: '中吉',
          text: '打给你刚想到的那个人',
        },
        {
          title: '小吉',
          text: '走远一点的路，风景更好。',
        },
      ],
    },
  },
};
