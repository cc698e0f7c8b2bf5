import { EmptyScreen } from '@/kernel/surfaces/screens/empty-screen';

/** The body of the benefits sheet; there is no membership to compare yet. */
export function MembershipBenefitsSheet() {
  return <EmptyScreen icon="star" />;
}
