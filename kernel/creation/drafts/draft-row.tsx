/*
 * Shows one draft as a row with its shortened title, its details and two actions. It changes
 * nothing itself: both callbacks get only the id, and the owner of the list decides what follows.
 */
import { cutText } from '@/kernel/i18n/cut-text';
import { CREATION_TEXTS } from '@/kernel/i18n/english/creation';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppActionRow } from '@/kernel/ui/rows/app-action-row';
import { AppRow } from '@/kernel/ui/rows/app-row';
import type { CreateDraftItem } from './draft-rows';

interface CreateDraftRowProps {
  row: CreateDraftItem;
  onOpen: (id: string) => void;
  onRemove: (id: string) => void;
}

/**
 * Counted in `length` units. A title of exactly 60 stays whole; from 61 on it is cut and gets an
 * ellipsis.
 */
const LONGEST_TITLE = 60;

export function CreateDraftRow({ row, onOpen, onRemove }: CreateDraftRowProps) {
  const { edit, remove } = useTexts(CREATION_TEXTS).draft;
  const { id, title, body, meta } = row;
  // One without a title is called by its beginning, which need not stand there twice.
  const words = title === body ? '' : body;
  // Shared by the row and its edit button, so both do the same.
  const open = () => onOpen(id);
  return (
    <AppRow
      title={title.length > LONGEST_TITLE ? `${cutText(title, LONGEST_TITLE).trimEnd()}…` : title}
      subtitle={[meta, words].filter(Boolean).join(' · ')}
      onPress={open}
      actions={
        <AppActionRow
          compact
          actions={[
            { name: 'note', label: edit, onPress: open },
            { name: 'close', label: remove, onPress: () => onRemove(id) },
          ]}
        />
      }
    />
  );
}
