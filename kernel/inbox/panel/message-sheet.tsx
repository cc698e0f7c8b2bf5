import { useState } from 'react';
import { withoutJobTags } from '@/kernel/assistant/preview/job-tags';
import type { InboxItem } from '@/kernel/bff/inbox/inbox-item';
import { AppBottomSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';

interface MessageSheetProps {
  item: InboxItem | null;
  stamp: string;
  onClose: () => void;
}

/** A message that leads nowhere else, in full, over the inbox. */
export function MessageSheet({ item, stamp, onClose }: MessageSheetProps) {
  // While it slides out it still shows what it showed.
  const [shown, setShown] = useState(item);
  if (item && item !== shown) setShown(item);
  return (
    <AppBottomSheet
      visible={item !== null}
      title={shown ? withoutJobTags(shown.title) : ''}
      subtitle={stamp}
      onClose={onClose}
    >
      <AppText selectable>{shown ? withoutJobTags(shown.body) : ''}</AppText>
    </AppBottomSheet>
  );
}
