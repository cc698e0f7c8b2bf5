import { PlainScreen } from '@/kernel/shell/boot/plain-screen';

export default function MarketRoute() {
  return <PlainScreen title="Market" />;
}
