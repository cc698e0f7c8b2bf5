import { PlainScreen } from '@/kernel/shell/boot/plain-screen';

export default function WonderRoute() {
  return <PlainScreen title="Wonder" />;
}
