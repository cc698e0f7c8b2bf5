/*
 * Gives the inbox categories their icons and, for agent and interaction, a fixed tint; the Record
 * type makes a category without a look fail to compile.
 */
import type { InboxCategory } from '@/kernel/bff/inbox/inbox-item';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { mint, violet } from '@/kernel/ui/theme/palette';

interface CategoryLook {
  icon: AppIconName;
  /** Without one it takes the accent of the theme. */
  tint?: string;
}

export const CATEGORY_LOOKS: Readonly<Record<InboxCategory, CategoryLook>> = {
  agent: { icon: 'robot', tint: mint },
  interaction: { icon: 'people', tint: violet },
  system: { icon: 'bell' },
};
