import { PlainScreen } from '@/kernel/shell/boot/plain-screen';

export default function ExploreRoute() {
  return <PlainScreen title="Explore" />;
}
