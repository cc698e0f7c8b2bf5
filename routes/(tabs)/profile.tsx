import { PlainScreen } from '@/kernel/shell/boot/plain-screen';

export default function ProfileRoute() {
  return <PlainScreen title="Profile" />;
}
