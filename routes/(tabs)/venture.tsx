/*
 * Loads the venture screen by a dynamic import, with `shelf` as its hold.
 */
import { lazyScreen } from '@/kernel/surfaces/screens/lazy-screen';

export default lazyScreen(
  async () => (await import('@/kernel/home/venture-screen')).KernelVentureScreen,
  { hold: 'shelf' },
);
