/*
 * Turkish names for job kinds and the titles given to new items.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { JOB_LABELS_TEXTS } from './en';

/**
 * Titles are stored whole rather than built from kinds, since the nouns can differ: notes is
 * Notlar as a kind but Yeni not, singular, as a title.
 */
export const jobLabels: TextsOf<typeof JOB_LABELS_TEXTS> = {
  kinds: {
    app: 'Uygulama',
    visual: 'Görsel tasarım',
    music: 'Müzik',
    video: 'Video',
    manga: 'Çizgi roman',
    writing: 'Yazı',
    podcast: 'Podcast',
    assistant: 'Asistan',
    analysis: 'Analiz',
    notes: 'Notlar',
    creation: 'Eser',
  },
  titles: {
    visual: 'Yeni görsel',
    music: 'Yeni şarkı',
    video: 'Yeni video',
    manga: 'Yeni çizgi roman',
    podcast: 'Yeni podcast',
    text: 'Yeni yazı',
    app: 'Yeni uygulama',
    analysis: 'Yeni analiz',
    notes: 'Yeni not',
    creation: 'Yeni eser',
  },
};
