// Words that tell what a note or a prompt is about. A blank separates two patterns. Those in Latin letters match whole
// words and their plurals, so that "therapy" doesn't count as "rap".

export const MUSIC_WORDS = anyOf(String.raw`
  兄弟歌 学生的歌 毕业歌 婚礼歌 生日歌 治愈音乐 霓虹夜曲 纯音乐 轻音乐 说唱 伴奏 作曲 作词 编曲
  填词 写歌词 吉他谱 钢琴谱 lo-?fi 和弦 音乐制作 创作音乐 写歌 作歌 写一首歌 作一首歌 写首民谣
  作首曲子 写首歌 一首歌 一首音乐 歌词 旋律 五线谱 唱片 网易云 电音 古风歌 民谣 摇滚 儿歌 校歌
  厂歌 军歌 赞歌 rap bgm beats? compose\s+(?:a\s+)?(?:song|music|track)
  write\s+(?:a\s+)?(?:song|lyrics) make\s+(?:a\s+)?(?:beat|track|song) audio\s+track
`);

/**
 * Also tested apart from the rules, to turn a video or a visual into a comic. 角色立绘 and 动漫角色 stand
 * in VISUAL_WORDS too, but count as comic since this list is tested earlier.
 */
export const COMIC_WORDS = anyOf(String.raw`
  四格漫画 条漫 日漫 国漫 美漫 连环画 绘本 漫改 二次元角色 二次元头像 角色立绘 动漫插画 动漫角色
  漫画创作 漫画分镜 番剧分镜 漫画 comic\s+strip draw\s+(?:a\s+)?(?:manga|comic|anime)
  manga\s+character webtoon
`);

/**
 * Tested before CODING_WORDS, so "做一个视频工具" is a video and not an app. 视频 is enough by itself,
 * while the English "video" needs a neighbour such as "make" or "clip".
 */
export const VIDEO_WORDS = anyOf(String.raw`
  短视频 宣传片 短片 视频剪辑 视频制作 视频生成 视频创作 生成一个视频 制作一个视频 生成一段视频
  制作一段视频 渲染视频 数字人视频 口播视频 特效视频 数字人短片 数字人播报 运镜 转场效果 片头 片尾
  mv视频 mv制作 影视片段 影视创作 短视频分镜 短视频脚本 视频脚本 视频 generate\s+(?:a\s+)?video
  make\s+(?:a\s+)?video video\s+clip video\s+storyboard short\s+video animation\s+clip
`);

export const READS_WORDS = anyOf(String.raw`
  读书笔记 书摘 摘抄 摘录自 摘录 札记 随笔 阅读记录 好句摘录 文献摘录 读书摘句 金句摘抄 精读摘录
  reading\s+notes book\s+excerpt
`);

/**
 * Gives no kind by itself: a match keeps classifyTaskIntent from settling on "visual" early, so
 * that CODING_WORDS gets its turn. "开发一个贪吃蛇，还要 logo" has a visual word, but 贪吃蛇 is listed here and
 * the text becomes coding. This template is not raw, so a "\s" added to it would turn into a plain
 * "s".
 */
export const APP_BUILD_WORDS = anyOf(`
  写代码 代码编写 写程序 写脚本 写算法 前端开发 后端开发 小程序开发 全栈开发 代码重构 bug修复 源码
  工具功能需求 功能需求 微应用需求 应用开发需求 做(?:一个|个|款)?(?:.*?)工具
  开发(?:一个|个|款)?(?:.*?)工具 做(?:一个|个|款)?(?:.*?)应用 开发(?:一个|个|款)?(?:.*?)应用
  做(?:一个|个|款)?(?:.*?)游戏 开发(?:一个|个|款)?(?:.*?)游戏 做(?:一个|个|款)?(?:.*?)小游戏
  开发(?:一个|个|款)?(?:.*?)小游戏 游戏开发 小游戏开发 制作游戏 开发应用 微应用 连连看 消消乐
  贪吃蛇 2048 俄罗斯方块 扫雷 五子棋 打砖块 code coding developer algorithm game
`);

/**
 * The dot in .*? stops at a line break, and classifyTaskIntent puts one between title and body. So
 * 做一个 in the title and 工具 in the body don't add up to an app, while both on one line do.
 */
export const CODING_WORDS = anyOf(String.raw`
  编程 写代码 代码编写 写程序 写脚本 写爬虫 爬虫 小程序开发 网页开发 前端开发 后端开发 全栈开发
  写算法 算法实现 算法设计 算法题 leetcode 代码重构 bug修复 接口开发 组件开发 写一个工具 开发工具
  代码项目 源码 vue react next\.?js python typescript javascript html css sql api开发 flutter
  golang rust 开发应用 微应用 应用开发 一键开发 工具功能需求 功能需求 微应用需求 应用开发需求
  开发需求 需求开发 定制微应用 微应用定制 游戏开发 小游戏开发 制作游戏 开发小游戏 开发游戏 h5游戏
  h5小游戏 连连看 消消乐 贪吃蛇 2048 俄罗斯方块 扫雷 五子棋 打砖块 井字棋 翻牌对对碰 华容道
  休闲益智
  做(?:一个|个|款)?(?:.*?)(?:工具|应用|app|软件|系统|游戏|小游戏|计算器|打卡|计时器|看板|记账|备忘录|追踪器|插件|程序)
  开发(?:一个|个|款)?(?:.*?)(?:工具|应用|app|软件|系统|游戏|小游戏|计算器|打卡|计时器|看板|记账|备忘录|追踪器|插件|程序)
  制作(?:一个|个|款)?(?:.*?)(?:工具|应用|app|软件|系统|游戏|小游戏|计算器|打卡|计时器|看板|记账|备忘录|追踪器|插件|程序)
  写(?:一个|个|款)?(?:.*?)(?:工具|应用|app|软件|系统|游戏|小游戏|计算器|打卡|计时器|看板|记账|备忘录|追踪器|插件|程序)
  build\s+(?:an?\s+)?(?:app|tool|website|scraper|crawler|bot|game|mini\s*game|calculator|tracker)
  develop\s+(?:an?\s+)?(?:app|tool|script|game|mini\s*game|calculator|tracker)
  make\s+(?:an?\s+)?(?:game|mini\s*game|app|tool)
  write\s+(?:code|a\s+script|a\s+python|a\s+game|an\s+app)
`);

/**
 * Though these come before VISUAL_WORDS in the rules, a visual word beside them wins unless
 * APP_BUILD_WORDS matches too: "小说封面图" is visual.
 */
export const WRITING_WORDS = anyOf(String.raw`
  商业计划书 bp大纲 商业计划 文本写作 公众号文章 文案撰写 公文写作 小说创作 故事大纲 科幻悬疑 小说
  剧本 论文 演讲稿 发言稿 新闻稿 读后感 心得体会 申论 公文 周报 月报 年终总结 工作总结 推文 文案
  散文 诗歌 大纲 润色 翻译
  write\s+(?:an?\s+)?(?:article|essay|story|novel|summary|report|speech|poem) business\s+plan
`);

export const VISUAL_WORDS = anyOf(String.raw`
  视觉设计 ui设计 平面设计 修图 海报设计 icon设计 原画设计 壁纸生成 logo图标 logo设计 插画设计
  插画海报 高清壁纸 设计图 渲染图 封面图 效果图 原画 壁纸 插画 海报 logo banner icon 图标 画一个
  画一张 画幅 画作 绘制 生图 做图 作图 配图 形象设计 角色设计 角色立绘 外形设计 概念图 设计一个
  设计一款 设计一套 设计一张 设计一幅 画出 替我画 帮我画 画一只 画条 画个 画幅画 超级玛丽 马里奥
  皮卡丘 高达 宝可梦 奥特曼 机器猫 哆啦A梦 行星 星球 外星人 飞船 赛博朋克 卡通人物 肖像 头像
  动漫角色 游戏角色 立绘 design\s+(?:an?\s+)? draw\s+(?:an?\s+)?
  generate\s+(?:an?\s+)?(?:image|picture|photo|illustration)
`);

export const ANALYSIS_WORDS = anyOf(String.raw`
  调研 行业分析 竞品分析 数据分析 市场研究 商业模式 swot分析 可行性报告 用户研究 趋势洞察 数据洞察
  战略分析 研报 财报拆解 行业调研 竞品调研 competitor\s+analysis market\s+research
  industry\s+analysis swot\s+analysis
`);

/**
 * The engine has no branch for voice, so suggestIntentBranch returns null for such a prompt.
 */
export const VOICE_WORDS = anyOf(String.raw`
  录音 语音速记 语音纪要 会议纪要 听音辨字 录音整理 会议录音 voice\s+memo transcribe
  audio\s+recording
`);

export const TASKS_WORDS = anyOf(String.raw`
  待办清单 待办任务 任务清单 todo 日程安排 提醒我 待办拆分 整理今日三件事 今日待办 待办
  todo\s+list task\s+list
`);

/**
 * Without the flag "g" the expression keeps no position between calls of test(), so one constant
 * can serve many texts.
 */
function anyOf(patterns: string): RegExp {
  // The lists begin and end with a line break. Without trim() the split would yield empty
  // patterns, and an empty alternative matches every text.
  return new RegExp(patterns.trim().split(/\s+/).map(wholeWords).join('|'), 'i');
}

/**
 * The boundaries are glued to the ends of the pattern, so alternatives must stay inside a group:
 * in a bare "a|b" each end would bind one side only.
 */
function wholeWords(pattern: string): string {
  // Between two Chinese characters there is no \b, so 视频 with boundaries would not be found in
  // "一个视频". One such character is enough to leave a pattern as it is, as in "logo设计".
  if (!/^[\x20-\x7E]+$/.test(pattern)) return pattern;
  // A pattern such as "design a …" ends before the thing to design, so no plural can follow.
  return pattern.endsWith('\\s+)?') ? `\\b${pattern}` : `\\b${pattern}(?:e?s)?\\b`;
}
