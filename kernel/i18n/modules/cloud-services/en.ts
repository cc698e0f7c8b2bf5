/*
 * Defines the English wording for ordering cloud services and serves as the reference table: the
 * language files beside it import its type and shape their own objects after it. Data runs one
 * way, from this object through typeof into those annotations, so a key added, renamed or dropped
 * here has to be followed in each of them.
 */
import { defineTexts } from '@/kernel/i18n/define-texts';

/**
 * The name passed first is the one under which the language files export their tables. The slots
 * {service}, {app} and {cost} belong to the text: service "Custom Domain & CDN", app "Notes" and
 * cost 50 give "Custom Domain & CDN for “Notes” costs 50 credits."
 */
export const CLOUD_SERVICES_TEXTS = defineTexts('cloudServices', {
  sheetTitle: 'Cloud services',
  availableBalance: 'Available balance',
  discountTag: 'member prices',
  btnOrder: 'Order',
  btnOrdering: 'Ordering…',
  confirmTitle: 'Order this service?',
  confirmBody: '{service} for “{app}” costs {cost} credits.',
  ordered: '{service} is ordered',
  orderFailed: 'The order didn’t go through — try again shortly',
  period: {
    yearly: 'a year',
    monthly: 'a month',
    days: 'for 7 days',
    per_use: 'per use',
  },
  services: {
    custom_domain: {
      title: 'Custom Domain & CDN',
      desc: 'Bind custom domain with dedicated SSL certificate and edge CDN acceleration',
    },
    vector_storage: {
      title: 'Vector Storage Quota 100MB',
      desc: 'Vector embeddings expansion for private PDF and document RAG knowledge base',
    },
    dedicated_runtime: {
      title: 'Dedicated High-Priority Runtime',
      desc: 'Dedicated warm sandbox instance for instant response without cold-start queue',
    },
    cloud_snapshot: {
      title: 'Cloud Snapshot & Multi-Device Sync',
      desc: 'Multi-device encrypted backup with unlimited time-machine snapshots and recovery',
    },
    spotlight_pin: {
      title: 'Market Spotlight Pin (7d)',
      desc: 'Boost visibility with featured banner spotlight on Market home for 7 days',
    },
    source_export: {
      title: 'Source Code & Container Export',
      desc: 'Export complete production web source code and Docker container package',
    },
  },
});
