/**
 * Holds the words by which a search is widened, and brings Traditional Chinese into the simplified
 * form they are written in. `words` cuts a line into tokens and `under` files one list under
 * several keys. `getQueryTokens` looks a search up in both maps, and the tokens are then sought
 * anywhere in the text of an app. That text is lowered and simplified first, so keys and tokens
 * must be lower case and simplified too.
 */
const ANY_APP = words('应用 app featured lumekit app_ tool');
const PRODUCTIVITY = words(
  '效率 打卡 习惯 清单 待办 日程 日历 备忘 计划 番茄 专注 步数 健康 喝水 提醒 生活 task habit todo plan time focus productivity office checklist memo',
);
const PLAY = words(
  '交互 游戏 转盘 对决 棋 蛇 2048 抽奖 决策 消除 休闲 方块 合成 game play puzzle interactive arcade tool tide focus',
);
/**
 * "海报" is what lets "創作" find an app titled "海報設計", once both are simplified.
 */
const CREATION = words(
  '创作 生成 海报 剧场 故事 文案 设计 画 灵感 笑话 文稿 排版 视觉 创意 create story poster vision write draw creative creation',
);
const CODE = words(
  '代码 开发 计算 公式 算法 科学 单位 进制 code dev developer flow calc json api regex convert tool',
);
/**
 * Lists may overlap, as "提醒" here and in `PRODUCTIVITY`: the tokens of a search are gathered in a
 * set.
 */
const SOUND = words(
  '音乐 音频 声音 声波 电台 白噪 录音 语音 调音 节拍 提醒 播报 media audio sound voice music radio',
);
/**
 * A single character such as "账" matches inside longer words, so it finds "记账" and "账本" alike.
 */
const BUSINESS = words(
  '商业 汇率 货币 账 费用 分摊 房贷 财务 金融 出海 计算器 合同 投资 business venture money rate loan cost cash budget tax',
);
/**
 * "family tree" becomes two tokens here. Where the phrase has to stay whole, as under "genealogy",
 * it is added outside `words`.
 */
const LINEAGE = words(
  '族谱 家谱 世系 宗族 家系 谱系 血脉 亲属 family tree genealogy lineage 档案 树',
);

/** Words that mean any app at all. They widen a search only when they are all of it: "happy" holds "app". */
export const ANY_APP_WORDS: ReadonlyMap<string, readonly string[]> = new Map(
  ['应用', 'app', '微应用', 'featured'].map((key) => [key, ANY_APP]),
);

/** What else to look for, by what somebody searches for. */
export const QUERY_SYNONYMS: ReadonlyMap<string, readonly string[]> = new Map([
  ...under(['效率', 'productivity'], PRODUCTIVITY),
  ...under(['交互', '互动', 'interactive'], PLAY),
  ...under(['创作', 'creation', 'creative'], CREATION),
  ...under(['代码', '程式', 'dev', 'developer'], CODE),
  ...under(['音乐', 'audio'], SOUND),
  ...under(['商业', 'business'], BUSINESS),
  ...under(['族谱', '家谱'], LINEAGE),
  ...under(['谱'], words('族谱 家谱 世系 宗族 图谱 tree genealogy')),
  ...under(['family'], words('家庭 亲子 抚养 家务 族谱 家谱 family home child tree')),
  ...under(['家庭'], words('家庭 亲子 抚养 家务 族谱 家谱 family home child')),
  ...under(['亲子'], words('亲子 抚养 儿童 辅食 baby child family')),
  ...under(['genealogy'], [...words('族谱 家谱 世系 宗族 genealogy lineage'), 'family tree']),
  ...under(['tree'], words('族谱 家谱 世系 tree family')),
  ...under(['日程'], words('日程 日历 排班 时间 calendar schedule shift')),
  ...under(['提醒'], words('提醒 语音 倒计时 播报 闹钟 reminder voice alert')),
  ...under(['语音'], words('语音 提醒 声音 播报 voice sound audio')),
  ...under(['打卡'], words('打卡 习惯 日常 清单 habit streak check')),
  ...under(['习惯'], words('习惯 打卡 日常 连击 habit streak')),
  ...under(['记账'], words('记账 费用 账本 津贴 零花 分摊 支出 money split cash ledger')),
  ...under(['校友'], words('校友 聚会 班级 图谱 地图 alumni reunion cohort')),
  ...under(['地图'], words('地图 路线 坐标 网格 巡检 map route grid')),
  ...under(['健康'], words('健康 医疗 疫苗 门诊 宠物 medical clinic health pet')),
]);

/** The characters of these words as they are written in Traditional Chinese, each before its simplified form. */
const SIMPLIFIED: ReadonlyMap<string, string> = new Map(
  words(
    '應应 習习 慣惯 單单 辦办 曆历 備备 計计 劃划 專专 數数 遊游 戲戏 動动 轉转 盤盘 對对 決决 ' +
      '獎奖 閒闲 塊块 創创 報报 劇剧 場场 設设 畫画 靈灵 話话 視视 覺觉 碼码 開开 發发 學学 進进 ' +
      '樂乐 頻频 聲声 電电 錄录 語语 調调 節节 業业 匯汇 貨货 幣币 賬账 帳账 費费 攤摊 貸贷 財财 ' +
      '務务 資资 譜谱 脈脉 親亲 屬属 檔档 樹树 圖图 撫抚 養养 兒儿 輔辅 時时 間间 鬧闹 鐘钟 連连 ' +
      '擊击 記记 貼贴 會会 級级 線线 標标 網网 檢检 醫医 療疗 門门 診诊 寵宠',
  ).map((pair) => [pair.charAt(0), pair.charAt(1)]),
);

/** As the words above are written, for searches and apps in Traditional Chinese. */
export function inSimplified(text: string): string {
  // A character without a pair stays as it is: "海報設計" becomes "海报设计", with "海" untouched.
  return text.replace(/[\u4e00-\u9fff]/g, (char) => SIMPLIFIED.get(char) ?? char);
}

function words(text: string): readonly string[] {
  // Exactly one space may stand between words. A doubled one would give an empty token, which is
  // found in every text, and the search would match every app.
  return text.split(' ');
}

function under(keys: readonly string[], tokens: readonly string[]) {
  // `as const` makes each entry a pair, as `Map` needs it. If a key is filed twice, the later list
  // replaces the earlier one.
  return keys.map((key) => [key, tokens] as const);
}
