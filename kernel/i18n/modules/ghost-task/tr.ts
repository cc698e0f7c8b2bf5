/*
 * Turkish texts for approving an assistant's step in an app, then showing its progress and how it
 * ended.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { GHOST_TASK_TEXTS } from './en';

/**
 * Most progress lines are passive ("Yazılıyor…"), which leaves the doer unnamed, while "iznin" and
 * "sende" address the user informally.
 */
export const ghostTask: TextsOf<typeof GHOST_TASK_TEXTS> = {
  confirmTitle: 'Bu adıma izin verilsin mi?',
  confirmDesc: 'Asistanın bu uygulamada devam etmesi için iznin gerekiyor.',
  deletesDesc: 'Bu adım uygulamadaki bir şeyi siler.',
  confirmBtn: 'İzin ver',
  cancelBtn: 'İzin verme',
  autoRunning: 'Başlıyor…',
  inputting: 'Yazılıyor…',
  finalizing: 'Dokunuluyor…',
  sensing: 'Uygulama bekleniyor…',
  scrolling: 'Kaydırılıyor…',
  verifying: 'Kontrol ediliyor…',
  processing: 'Üzerinde çalışılıyor…',
  completed: 'Tamamlandı',
  switchedManual: 'Kontrol sende',
  cancelled: 'Durduruldu',
  smoothFinish: 'Tamamlanamadı',
  cannotStart: 'Başlatılamadı',
};
