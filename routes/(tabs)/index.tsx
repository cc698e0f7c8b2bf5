import { PlainScreen } from '@/kernel/shell/boot/plain-screen';

export default function HomeRoute() {
  return <PlainScreen title="Home" />;
}
