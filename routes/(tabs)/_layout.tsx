import { Tabs } from 'expo-router';

const TABS = [
  'index',
  'today',
  'create',
  'explore',
  'wonder',
  'profile',
  'assistant',
  'venture',
  'market',
];

export default function TabsLayout() {
  return (
    <Tabs screenOptions={{ headerShown: false }}>
      {TABS.map((name) => (
        <Tabs.Screen key={name} name={name} />
      ))}
    </Tabs>
  );
}
