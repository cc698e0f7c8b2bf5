import { lazyScreen } from '@/kernel/shell/boot/lazy-screen';

export default lazyScreen(
  async () => (await import('@/kernel/home/venture-screen')).KernelVentureScreen,
  { hold: 'shelf' },
);
