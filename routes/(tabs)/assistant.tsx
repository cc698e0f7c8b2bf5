import { PlainScreen } from '@/kernel/shell/boot/plain-screen';

export default function AssistantRoute() {
  return <PlainScreen title="Assistant" />;
}
