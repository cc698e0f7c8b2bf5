/*
 * Answers the kit's icon requests with the app's icon component, and draws 'spark' for a name the
 * app's set doesn't have.
 */
import type { AssistantIconRequest } from '@/kernel/assistant/kit/providers/icon-renderer';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { type AppIconName, FA_NAMES } from '@/kernel/ui/icons/icon-names';

/** Draws the kit's icons with the app's set. */
export function renderAssistantIcon({ name, size, color }: AssistantIconRequest) {
  return <AppIcon name={isIconName(name) ? name : 'spark'} size={size} color={color} />;
}

/**
 * Looks at own keys only, so an inherited name such as 'toString' doesn't pass for an icon.
 */
function isIconName(name: string): name is AppIconName {
  return Object.hasOwn(FA_NAMES, name);
}
