/** What the platform's kinds of work are called in Chinese: their catalog holds these names in every language. */
export const CHINESE_SCENES = {
  chat: {
    name: '通用对话',
    description: '自然流畅的中文与多语言日常对话与全能答疑',
    badge: '全场景',
  },
  reasoning: {
    name: '深度推理',
    description: '复杂逻辑推演、数学运算与结构化思维链分析',
    badge: '思维链',
  },
  code: {
    name: '代码编程',
    description: '全栈代码编写、算法构建、单测生成与系统 Debug',
    badge: '全栈专家',
  },
  script: {
    name: '影视分镜',
    description: '短视频分镜表、短剧剧本、运镜景别与音效口播策划',
    badge: '影视级',
  },
  article: {
    name: '深度特稿',
    description: '科技特稿、行业研究报告、企业公关文与深度分析长文',
    badge: '深度洞察',
  },
  novel: {
    name: '小说故事',
    description: '长篇网络小说、沉浸式剧情、角色人设与世界观构建',
    badge: '世界观',
  },
  music: {
    name: '音乐生成',
    description: '多风格编曲作词、纯音乐伴奏与高清 MP3 音频实时合成',
    badge: '原生音频',
  },
  'video-gen': {
    name: '视频生成',
    description: 'AI 高清文生视频、运镜动画与 720P MP4 视频直出',
    badge: '原生渲染',
  },
  'video-analysis': {
    name: '视频理解',
    description: '视频时序关键帧拆解、画面事件追踪与多模态分析',
    badge: '多帧时序',
  },
  vision: {
    name: '图像视觉',
    description: '图文多模态识别、UI 界面评审与图表专业解析',
    badge: '图表解析',
  },
  creative: {
    name: '创意策划',
    description: '营销文案金句、品牌传播方案与广告创意脑暴',
    badge: '脑暴爆款',
  },
  audio: {
    name: '语音多模',
    description: '语音转录、音频识别与跨语言声音语义处理',
    badge: '语音转录',
  },
};
