import { useScreenBackFallback } from '@/kernel/nav/back-claims';
import { backScreen } from '@/kernel/nav/go-screen';
import { AppHeader } from '@/kernel/surfaces/header/app-header';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { EmptyScreen } from './empty-screen';

interface EmptyStackScreenProps {
  title: string;
  icon: AppIconName;
  /** Where it leads back to when a link opened it. */
  fallback?: string;
}

/** A screen above the tabs with nothing to show yet. */
export function EmptyStackScreen({ title, icon, fallback = '/' }: EmptyStackScreenProps) {
  useScreenBackFallback(fallback);
  return (
    <AppScreen>
      <AppHeader title={title} onBack={() => backScreen(fallback)} />
      <EmptyScreen title={title} icon={icon} />
    </AppScreen>
  );
}
