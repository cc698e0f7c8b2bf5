import type { ReactNode } from 'react';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppEmpty } from '@/kernel/ui/empty/app-empty';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppShelfSkeleton } from '@/kernel/ui/progress/shelf-skeleton';

/** A read of rows, as its store holds it, and what is drawn while there are none. */
export interface ListRead<T> {
  /** Null until the first read is in. */
  rows: readonly T[] | null | undefined;
  reading?: boolean;
  /** Anything but null tells that the last read failed. */
  failure?: unknown;
  /** A promise keeps the button busy until it settles. */
  onRetry?: () => unknown;
  /** While the first read runs. */
  skeleton?: ReactNode;
  /** When there is nothing to list. */
  empty?: ReactNode;
  /** When the first read failed. */
  failed?: ReactNode;
}

interface ListStateProps<T> extends ListRead<T> {
  children?: (rows: readonly T[]) => ReactNode;
}

type Shown = 'rows' | 'empty' | 'failed' | 'skeleton';

/** The rows, or what stands in their place. Rows once read stay, whatever becomes of later reads. */
export function ListState<T>({
  rows,
  reading,
  failure,
  onRetry,
  skeleton,
  empty,
  failed,
  children,
}: ListStateProps<T>) {
  switch (shownFor({ rows, reading, failure })) {
    case 'rows':
      return children?.(rows ?? []);
    case 'empty':
      return empty === undefined ? <AppEmpty /> : empty;
    case 'failed':
      return failed === undefined ? <ReadFailed onRetry={onRetry} /> : failed;
    case 'skeleton':
      return skeleton === undefined ? <AppShelfSkeleton /> : skeleton;
  }
}

function shownFor({ rows, reading, failure }: ListRead<unknown>): Shown {
  if (rows) return rows.length > 0 ? 'rows' : 'empty';
  if (failure != null && failure !== false) return 'failed';
  return reading === false ? 'empty' : 'skeleton';
}

function ReadFailed({ onRetry }: { onRetry?: () => unknown }) {
  const { common } = useTexts();
  return (
    <SignedEmpty
      icon="refresh"
      title={common.unreachedTitle}
      body={common.unreachedBody}
      onRetry={onRetry}
    />
  );
}
