/*
 * Joins a fixed table of categories with translated texts into the entries that the studio draws.
 * The table holds stems instead of words: createCategories builds the text keys from them, so
 * "Music" leads to catMusic, cardMusicTitle and so on. The permitted stems are derived from the
 * text keys, which ties the table to the texts at compile time. The entries carry the language of
 * the texts passed in and have to be built again for another one.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import type { CreateCategory } from '@/kernel/surfaces/links/create-category';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';

/** An idea that needs no typing. Its id is unique within its category. */
export interface CreateSpark {
  id: string;
  title: string;
  body: string;
  prompt: string;
  icon: AppIconName;
}

/** A category as the studio shows it. */
export interface CreateCategoryEntry {
  id: CreateCategory;
  icon: AppIconName;
  accent: string;
  label: string;
  cardTitle: string;
  cardHint: string;
  placeholder: string;
  submitLabel: string;
  sparks: readonly CreateSpark[];
}

/** `useTexts(CREATION_TEXTS)` */
export type CategoryTexts = Pick<TextsOf<typeof CREATION_TEXTS>, 'create'>;

type Texts = CategoryTexts['create'];
/** Takes "Music" out of the text keys "cardMusicTitle" and "sparkMusicPrompt", so that a wrong key is a type error. */
type Stem = keyof Texts extends infer Key
  ? Key extends `card${infer Name}Title`
    ? Name
    : never
  : never;
/**
 * Sparks have stems of their own: "VisualCyber" leads to sparkVisualCyber, sparkVisualCyberBody
 * and sparkVisualCyberPrompt. Inferring Key first makes the inner test run on each key separately
 * instead of on the whole union.
 */
type SparkStem = keyof Texts extends infer Key
  ? Key extends `spark${infer Name}Prompt`
    ? Name
    : never
  : never;

/**
 * The id goes out to the entries, while the stem is used only to find texts. The two need not
 * match: the spark "feynman" has the stem "Note".
 */
interface Category {
  id: CreateCategory;
  stem: Stem;
  icon: AppIconName;
  accent: string;
  sparks: readonly (readonly [id: string, stem: SparkStem, icon: AppIconName])[];
}

/** In the order of the rail. */
const CATEGORIES: readonly Category[] = [
  {
    id: 'coding',
    stem: 'Coding',
    icon: 'wrench',
    accent: '#8B5CF6',
    sparks: [
      ['microapp', 'Microapp', 'code'],
      ['focus', 'Focus', 'clock'],
      ['habits', 'Habits', 'spark'],
      ['todo', 'Todo', 'grid'],
      ['split', 'Split', 'wrench'],
    ],
  },
  {
    id: 'music',
    stem: 'Music',
    icon: 'mic',
    accent: '#EC4899',
    sparks: [
      ['mood', 'Mood', 'mic'],
      ['podcast', 'Podcast', 'play'],
    ],
  },
  {
    id: 'video',
    stem: 'Video',
    icon: 'camera',
    accent: '#3B82F6',
    sparks: [['reel', 'Reel', 'camera']],
  },
  {
    id: 'visual',
    stem: 'Visual',
    icon: 'photo',
    accent: '#06B6D4',
    sparks: [
      ['cyber', 'VisualCyber', 'photo'],
      ['portrait', 'VisualPortrait', 'palette'],
    ],
  },
  {
    id: 'manga',
    stem: 'Manga',
    icon: 'palette',
    accent: '#6366F1',
    sparks: [['strip', 'Strip', 'palette']],
  },
  {
    id: 'assistant',
    stem: 'Assistant',
    icon: 'people',
    accent: '#F59E0B',
    sparks: [['habit', 'Habit', 'people']],
  },
  {
    id: 'notes',
    stem: 'Notes',
    icon: 'doc',
    accent: '#10B981',
    sparks: [['feynman', 'Note', 'doc']],
  },
];

/**
 * Keeps the order of the table and returns new objects on each call, so entries should be compared
 * by id and not by identity.
 */
export function createCategories({ create }: CategoryTexts): CreateCategoryEntry[] {
  return CATEGORIES.map(({ id, stem, icon, accent, sparks }) => ({
    id,
    icon,
    accent,
    label: create[`cat${stem}`],
    cardTitle: create[`card${stem}Title`],
    cardHint: create[`card${stem}Hint`],
    placeholder: create[`card${stem}Placeholder`],
    submitLabel: create[`card${stem}Submit`],
    sparks: sparks.map(([sparkId, name, sparkIcon]) => ({
      id: sparkId,
      title: create[`spark${name}`],
      body: create[`spark${name}Body`],
      prompt: create[`spark${name}Prompt`],
      icon: sparkIcon,
    })),
  }));
}

/** For ids that were kept or came by a link. @public */
export function categoryById(copy: CategoryTexts, id: string): CreateCategoryEntry {
  // An id that is not in the table gives the first entry, which is coding. The cast holds as long
  // as CATEGORIES is not empty.
  const entries = createCategories(copy);
  return entries.find((entry) => entry.id === id) ?? (entries[0] as CreateCategoryEntry);
}
