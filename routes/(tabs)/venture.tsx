import { PlainScreen } from '@/kernel/shell/boot/plain-screen';

export default function VentureRoute() {
  return <PlainScreen title="Venture" />;
}
