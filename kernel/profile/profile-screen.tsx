import { KernelProfilePanel } from './profile-panel';

export function KernelProfileScreen() {
  return <KernelProfilePanel />;
}
