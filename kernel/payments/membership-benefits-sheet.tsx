import { AppEmpty } from '@/kernel/ui/empty/app-empty';

/** The body of the benefits sheet; there is no membership to compare yet. */
export function MembershipBenefitsSheet() {
  return <AppEmpty />;
}
