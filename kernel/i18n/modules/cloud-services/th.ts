/*
 * Gives the Thai texts for the cloud services sheet, in the structure set by the English table.
 * The annotation works at compile time and leaves a plain object behind, so editing a value here
 * affects the Thai wording and no other language.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLOUD_SERVICES_TEXTS } from './en';

/**
 * Thai does not put spaces between words, so {service} stands directly against its neighbours in
 * the success message; added spaces would read as a break. The questions likewise carry no
 * question mark, the closing word ไหม in confirmTitle being enough.
 */
export const cloudServices: TextsOf<typeof CLOUD_SERVICES_TEXTS> = {
  sheetTitle: 'บริการคลาวด์',
  availableBalance: 'ยอดที่ใช้ได้',
  discountTag: 'ราคาสมาชิก',
  btnOrder: 'สั่งซื้อ',
  btnOrdering: 'กำลังสั่งซื้อ…',
  confirmTitle: 'สั่งซื้อบริการนี้ไหม',
  confirmBody: '{service} สำหรับ “{app}” ราคา {cost} เครดิต',
  ordered: 'สั่งซื้อ{service}แล้ว',
  orderFailed: 'สั่งซื้อไม่สำเร็จ ลองใหม่ในอีกสักครู่',
  period: {
    yearly: 'ต่อปี',
    monthly: 'ต่อเดือน',
    days: 'นาน 7 วัน',
    per_use: 'ต่อครั้ง',
  },
  services: {
    custom_domain: {
      title: 'โดเมนของคุณและ CDN',
      desc: 'ใช้โดเมนของคุณเอง พร้อมใบรับรองและการส่งข้อมูลที่รวดเร็ว',
    },
    vector_storage: {
      title: 'เพิ่มคลังความรู้ 100 MB',
      desc: 'เพิ่มพื้นที่สำหรับ PDF และเอกสารอ้างอิง',
    },
    dedicated_runtime: {
      title: 'พื้นที่ทำงานเฉพาะความเร็วสูง',
      desc: 'แอปเปิดได้ทันทีโดยไม่ต้องรอคิว',
    },
    cloud_snapshot: {
      title: 'สำรองข้อมูลและซิงค์',
      desc: 'สำรองแบบเข้ารหัสในทุกอุปกรณ์ กู้คืนได้ทุกเมื่อ',
    },
    spotlight_pin: {
      title: 'ตำแหน่งแนะนำ (7 วัน)',
      desc: 'แอปของคุณอยู่บนสุดของศูนย์รวมแอป 7 วัน',
    },
    source_export: {
      title: 'ส่งออกโค้ดและคอนเทนเนอร์',
      desc: 'ซอร์สโค้ดเว็บทั้งหมดและแพ็กเกจ Docker',
    },
  },
};
