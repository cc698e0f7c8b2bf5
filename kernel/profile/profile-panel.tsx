import { AppEmpty } from '@/kernel/ui/empty/app-empty';

/** The body of the profile sheet; it has no sections yet. */
export function KernelProfilePanel() {
  return <AppEmpty />;
}
