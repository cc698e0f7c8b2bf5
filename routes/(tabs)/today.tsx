import { PlainScreen } from '@/kernel/shell/boot/plain-screen';

export default function TodayRoute() {
  return <PlainScreen title="Today" />;
}
