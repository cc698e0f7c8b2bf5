/*
 * Holds the Turkish wording for progress counts, helper names and roles, the prompt about one
 * task, and starter plans. Turkish adds endings that change with the sound of the word before
 * them, and the sentences are built so that no ending is attached directly to a slot.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_AGENTS_TEXTS } from './en';

/**
 * In tasksMeta the ending sits on "iş", not on the number, so "5 işten 2 tanesi bitti" stays right
 * for other totals too. "{title}" is followed by the separate word "için" for the same reason, and
 * “Oluştur” by "bölümünde". Keep that pattern when rewording. The footer's "açık" is the same word
 * as pendingTag.
 */
export const todayAgents: TextsOf<typeof TODAY_AGENTS_TEXTS> = {
  bar: {
    tovraneMeta: '{all} işten {done} tanesi bitti',
    tasksMeta: '{all} işten {done} tanesi bitti',
    stepTasks: 'İşler',
    stepTovraneActive: '{count} planlı',
    stepAgentAnalysis: 'Bir işi planla',
    stepSecondBrain: 'Rapor yaz',
  },
  team: {
    visual: {
      name: 'Çizer',
      role: 'Fikirleri resme dönüştürür',
    },
    aesthetic: {
      name: 'Tasarım rehberi',
      role: 'Biçim ve stille ilgilenir',
    },
    dev: {
      name: 'Uygulama geliştirici',
      role: 'Planları uygulamaya dönüştürür',
    },
    writer: {
      name: 'Yazar',
      role: 'Doğru sözcükleri bulur',
    },
    analyst: {
      name: 'Araştırmacı',
      role: 'Karşılaştırır, denetler, özetler',
    },
    general: {
      name: 'Düzenleyici',
      role: 'İşlerin ilerlemesini sağlar',
    },
  },
  seed: {
    header: 'Bu işi bitirmeme yardım et.',
    taskName: 'Yapılacak iş: {title}',
    taskDetail: 'Ayrıntılar: {body}',
    assignedAgent: 'Ajan: {agent}',
    planSection: 'Plan:\n{plan}',
    footer: 'İlk açık adımdan başla ve gerekenleri bana sor.',
    doneTag: 'bitti',
    pendingTag: 'açık',
    noSteps: 'Henüz plan yok. Önce birkaç adım öner.',
  },
  steps: {
    visual: [
      'Beğendiğin üç görsel topla',
      'Renkleri ve boyutu seç',
      '“Oluştur” bölümünde taslak yap',
    ],
    aesthetic: ['İki iyi örneğe bak', 'Neden iyi olduklarını yaz', 'Kendi tasarımında dene'],
    collaboration: ['Kimler katılıyor, yaz', 'Tarihleri belirle', 'Herkese kısa bir özet gönder'],
    reads: ['Bölümü seç', 'Telefonsuz oku', 'Üç düşünce yaz'],
    coding: ['Ne yapması gerektiğini yaz', 'En küçük sürümü yap', 'Dene ve hataları düzelt'],
    general: ['“{title}” için gerekenleri yaz', 'En küçük parçadan başla', 'Ne kaldığına bak'],
  },
};
