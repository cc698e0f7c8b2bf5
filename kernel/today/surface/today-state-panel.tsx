import type { ReactNode } from 'react';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { ListState } from '@/kernel/ui/lists/list-state';
import { AppSkeleton } from '@/kernel/ui/progress/app-skeleton';
import type { SurfaceKind } from './surface-kind';

interface TodayStatePanelProps {
  kind: SurfaceKind;
  /** How many bars stand for what loads. */
  rows?: number;
  /** What a guest sees, in place of the children. */
  showcase?: ReactNode;
  /** Without it, what could not be reached looks like what is empty. */
  onRetry?: () => unknown;
  emptyTitle?: string;
  emptyBody?: string;
  actionLabel?: string;
  onAction?: () => void;
  icon?: AppIconName;
  children?: ReactNode;
}

/** A part of Today, or what stands in its place. */
export function TodayStatePanel({
  kind,
  rows = 2,
  showcase,
  onRetry,
  emptyTitle,
  emptyBody,
  actionLabel,
  onAction,
  icon,
  children,
}: TodayStatePanelProps) {
  const { today } = useTexts(TODAY_TEXTS);
  if (kind === 'live') return children;
  if (kind === 'showcase') return showcase ?? children;
  const empty = (
    <SignedEmpty
      title={emptyTitle || null}
      body={emptyBody || null}
      icon={icon}
      actionLabel={actionLabel || null}
      onAction={onAction}
      onRetry={onRetry}
    />
  );
  const failed = onRetry && (
    <SignedEmpty
      icon="refresh"
      title={today.unreachedTitle}
      body={today.unreachedBody}
      onRetry={onRetry}
    />
  );
  return (
    <ListState
      rows={kind === 'empty' ? [] : null}
      failure={kind === 'unreached'}
      skeleton={<AppSkeleton rows={rows} label={today.loadingLabel} />}
      empty={empty}
      failed={failed ?? empty}
    />
  );
}
