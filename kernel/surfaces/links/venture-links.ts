/*
 * Opens the Venture screen, with no parameters.
 */
import { navigateScreen } from '@/kernel/nav/go-screen';

export function openVenture(): void {
  navigateScreen('/venture');
}
