import { HeaderFrame } from '@/kernel/surfaces/header/header-frame';
import { KernelHeaderActions } from './header-actions';
import { KernelHeaderIdentity } from './header-identity';

/** The one header above all tabs. */
export function TabsHeader() {
  return (
    <HeaderFrame>
      <KernelHeaderIdentity />
      <KernelHeaderActions />
    </HeaderFrame>
  );
}
