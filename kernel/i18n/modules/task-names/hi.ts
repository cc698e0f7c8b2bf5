/*
 * Maps the task keys to Hindi display names, several of them English loanwords written in
 * Devanagari, such as the studio labels.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TASK_NAMES_TEXTS } from './en';

export const taskNames: TextsOf<typeof TASK_NAMES_TEXTS> = {
  image_generation: 'विज़ुअल आर्ट',
  code_generation: 'ऐप डेवलपमेंट',
  music_creation: 'म्यूज़िक स्टूडियो',
  video_manga: 'वीडियो स्टूडियो',
  manga_creation: 'मंगा डिज़ाइन',
  text_writing: 'असिस्टेंट टीम',
  analysis_notes: 'नोट्स और विश्लेषण',
};
