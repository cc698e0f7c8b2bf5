/*
 * Catches what is thrown while the tree below it renders and draws the fallback in its place.
 * React calls `getDerivedStateFromError` first and `componentDidCatch` after the commit, so the
 * fallback may be drawn once without a component stack.
 */
import { Component, type ErrorInfo, type ReactNode } from 'react';
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { ErrorFallbackView } from './error-fallback';

interface KernelErrorBoundaryProps {
  fallbackCopy?: CopyTree;
  children: ReactNode;
}

interface BoundaryState {
  /**
   * Kept apart from `error`, since a thrown null is a failure too.
   */
  hasError: boolean;
  error: unknown;
  componentStack: string | null;
}

const CALM: BoundaryState = { hasError: false, error: null, componentStack: null };

/** A class, because React offers no hook for this. */
export class KernelErrorBoundary extends Component<KernelErrorBoundaryProps, BoundaryState> {
  override state = CALM;

  static getDerivedStateFromError(error: unknown): Partial<BoundaryState> {
    return { hasError: true, error };
  }

  override componentDidCatch(_error: unknown, { componentStack }: ErrorInfo): void {
    this.setState({ componentStack: componentStack ?? null });
  }

  /**
   * A field, so it stays the same function between renders; `useWayOn` has it among its effect's
   * dependencies.
   */
  retry = () => this.setState(CALM);

  override render(): ReactNode {
    const { hasError, error, componentStack } = this.state;
    if (!hasError) return this.props.children;
    return (
      <ErrorFallbackView
        error={error}
        componentStack={componentStack}
        copy={this.props.fallbackCopy}
        onRetry={this.retry}
      />
    );
  }
}
