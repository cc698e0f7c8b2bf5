/** Words for a picture that was asked for, as prompts put it. */
export const IMAGE_WORDS = [
  ...['画面', '原画', '立绘', '海报', '插画', '壁纸', '设计图', '渲染图', '效果图'],
  ...['画一个', '画一只', '画一张', '画个', '画幅', '视觉', '头像', '做图', '生图', '配图'],
  ...['图集', '照相', '拍照', '摄影'],
  ...['photo', 'image', 'picture', 'wallpaper', 'poster', 'illustration'],
];

/** An app that is to be written may well speak of pictures. */
export const CODING_WORDS = [
  ...['写代码', '写程序', '代码实现', '写算法', '开发微应用', '开发小游戏', '开发应用'],
  ...['做微应用', '做小程序', '一键开发', '开发一款', '开发一个'],
];

export const VIDEO_WORDS = [
  ...['短视界', '短视频', '视频', '影视', '漫剧', '短剧', '动画', '电影', 'reel', 'video'],
];

export const MUSIC_WORDS = [
  ...['音乐', '夜曲', '歌曲', '唱片', '歌单', '乐曲', '钢琴', '音频', '单曲', '旋律'],
  ...['audio', 'music', 'ep'],
];

/** Words for pictures that lose against those of video and music. */
export const PICTURE_WORDS = [
  ...['图片', '图像', '照片', '壁纸', '海报', '漫画', '插画', '视觉', '作图', '设计'],
  ...['photo', 'image'],
];

export const ARTICLE_WORDS = [
  ...['资讯', '研报', '笔记', '新闻', '文章', '深度', 'insights', 'note'],
];

export const APP_WORDS = [
  ...['微应用', '小程序', '工具', '计算器', '代码', '算法', '程序', '工作台', '打卡', '番茄钟'],
  ...['清单', '备忘录', '转盘', '贪吃蛇', '2048', '扫雷', '五子棋', '象棋', '连连看', '消消乐'],
  ...['休闲游戏', '益智游戏', '可玩游戏', '小游戏', '对战', '对决', '对弈', 'app', 'miniapp'],
];
