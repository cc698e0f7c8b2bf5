import { KernelHomeScreen } from '@/kernel/home/home-screen';

export default KernelHomeScreen;
