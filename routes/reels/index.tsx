/*
 * Binds the path `/reels` to its screen from the kernel.
 */
import { KernelReelsScreen } from '@/kernel/reels/reels-screen';

export default KernelReelsScreen;
