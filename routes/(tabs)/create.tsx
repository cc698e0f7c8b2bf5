import { PlainScreen } from '@/kernel/shell/boot/plain-screen';

export default function CreateRoute() {
  return <PlainScreen title="Create" />;
}
