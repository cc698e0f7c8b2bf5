/*
 * Gives the router the outermost layout, and its error view as `ErrorBoundary`.
 */
import { RootErrorView, RootLayout } from '@/kernel/shell/boot/root-layout';

export default RootLayout;
export const ErrorBoundary = RootErrorView;
