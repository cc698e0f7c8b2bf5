/*
 * Carries the Simplified Chinese texts for the cloud services sheet, keyed like the English table
 * through its type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * This wording is kept apart from the Traditional table: terms differ as well as characters, 域名
 * here against 網域 there, so converting characters is not enough. App "笔记" and cost 50 give
 * "为“笔记”订购", the service title, then "，需要 50 算力。"
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: '云服务',
  availableBalance: '可用余额',
  discountTag: '会员价',
  btnOrder: '订购',
  btnOrdering: '正在订购…',
  confirmTitle: '订购这项服务？',
  confirmBody: '为“{app}”订购{service}，需要 {cost} 算力。',
  ordered: '已订购{service}',
  orderFailed: '没有订购成功，请稍后再试',
  period: {
    yearly: '每年',
    monthly: '每月',
    days: '7 天',
    per_use: '每次',
  },
  services: {
    custom_domain: {
      title: '自定义域名与 CDN',
      desc: '绑定自己的域名，含专属证书和全球加速',
    },
    vector_storage: {
      title: '知识库空间 100 MB',
      desc: '为你的 PDF 和文档知识库增加空间',
    },
    dedicated_runtime: {
      title: '专属高速运行空间',
      desc: '应用随开随用，无需排队等待启动',
    },
    cloud_snapshot: {
      title: '云端快照与多设备同步',
      desc: '加密备份，多设备同步，可随时恢复到之前的版本',
    },
    spotlight_pin: {
      title: '应用中心推荐位（7 天）',
      desc: '在应用中心首页展示 7 天，让更多人看到',
    },
    source_export: {
      title: '源码与容器导出',
      desc: '导出完整的网页源码和 Docker 容器包',
    },
  },
};
