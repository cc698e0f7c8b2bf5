/*
 * Binds the market tab to its screen from the kernel.
 */
import { MarketTabScreen } from '@/kernel/market/market-tab-screen';

export default MarketTabScreen;
