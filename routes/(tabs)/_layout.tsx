/*
 * Hands the router the tab bar as the layout around these tabs.
 */
import { AppTabBar } from '@/kernel/shell/tabs/app-tab-bar';

export default AppTabBar;
