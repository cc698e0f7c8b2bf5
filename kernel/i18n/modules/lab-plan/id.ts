/*
 * Indonesian wording for short plans, one group per type of work with its steps in order. The
 * first step records the requirements, and the second either creates the item, opens an app or
 * continues in the assistant chat.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { LAB_PLAN_TEXTS } from './en';

/**
 * Steps are short instructions starting with a verb, such as Catat or Buat. Music, visual and
 * video repeat the same s3, so a wording change there belongs in three places; analysis, writing
 * and coding have no s3.
 */
export const labPlan: TextsOf<typeof LAB_PLAN_TEXTS> = {
  music: {
    s1: 'Catat gaya dan strukturnya',
    s2: 'Buat musiknya',
    s3: 'Bawa rencananya kembali ke chat asisten',
  },
  visual: {
    s1: 'Catat objek, gaya, dan bingkainya',
    s2: 'Buat gambarnya',
    s3: 'Bawa rencananya kembali ke chat asisten',
  },
  video: {
    s1: 'Catat durasi, adegan, dan narasinya',
    s2: 'Buat videonya',
    s3: 'Bawa rencananya kembali ke chat asisten',
  },
  app: {
    s1: 'Catat tujuan aplikasi dan tiga fiturnya',
    s2: 'Buka aplikasi dari Pusat Aplikasi',
    s3: 'Putuskan apakah aplikasi ini dilanjutkan',
  },
  research: {
    s1: 'Catat pertanyaan dan hal yang perlu diverifikasi',
    s2: 'Lakukan riset di chat asisten',
    s3: 'Pastikan temuannya sudah cukup',
  },
  analysis: {
    s1: 'Catat kerangka analisisnya',
    s2: 'Lakukan analisis di chat asisten',
  },
  writing: {
    s1: 'Catat bentuk tulisan dan pembacanya',
    s2: 'Tulis drafnya di chat asisten',
  },
  coding: {
    s1: 'Catat batasan teknisnya',
    s2: 'Tulis rencana atau kode di chat asisten',
  },
  general: {
    s1: 'Catat tujuan dan batasannya',
    s2: 'Susun langkahnya di chat asisten',
    s3: 'Konfirmasi sebelum tindakan berbayar atau di aplikasi lain',
  },
};
