/*
 * Opens each kind of sheet from a button of its own. Sheets that differ only in their props come
 * from one table and share a single AppSheet, while those that need state of their own are
 * separate components below. Each of them keeps its own visible flag, so opening one does not
 * touch the others. The scrim is shown apart, inside a small clipped box instead of over the whole
 * screen.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppList } from '@/kernel/ui/lists/app-list';
import { AppMediaRow } from '@/kernel/ui/rows/app-media-row';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { AppSearchField } from '@/kernel/ui/search/app-search-field';
import { AppScrim } from '@/kernel/ui/sheets/app-scrim';
import { AppSheet, AppTopSheet } from '@/kernel/ui/sheets/app-sheet';
import { AppText } from '@/kernel/ui/text/app-text';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { showToast } from '@/kernel/ui/toast/show-toast';

/**
 * The props a table entry may set. The two left out belong to the gallery, which alone decides
 * when the shared sheet is open.
 */
type Sheet = Omit<ComponentProps<typeof AppSheet>, 'visible' | 'onClose'>;

/**
 * Counts from 1, so the rows run from "Row 1" to "Row 5000". The texts are distinct, which lets
 * them serve as keys.
 */
const ROWS = Array.from({ length: 5000 }, (_, at) => `Row ${at + 1}`);
/**
 * The first 40 rows as ready elements, made once and used as the body of three sheets.
 */
const SOME = ROWS.slice(0, 40).map((row) => <AppText key={row}>{row}</AppText>);
/**
 * Eleven options: "all" and one for each digit. The id of a digit is the digit itself, because
 * ListSheet compares it with the end of a row.
 */
const ENDINGS = [
  { id: 'all', label: 'All' },
  ...[...'0123456789'].map((digit) => ({ id: digit, label: `Ends in ${digit}` })),
];
const GERMAN = 'Datenschutzeinstellungen und Benachrichtigungsverwaltung';

/**
 * The key is the label of the button, its React key and the name kept in state, so renaming an
 * entry also means changing the first value of shown if it is that entry.
 */
const SHEETS: Record<string, Sheet> = {
  'Short sheet': { title: 'Details', children: <AppText>{'A few words.'}</AppText> },
  'Long sheet': {
    title: GERMAN,
    subtitle: 'Der Inhalt ist länger als der Bildschirm und scrollt',
    children: SOME,
    footer: <AppText tone="muted">{'A footer that stays'}</AppText>,
    showCancelButton: true,
  },
  'Full sheet': { title: 'Everything', size: 'full', children: SOME },
  'Low body': { title: 'At most 120 points', maxContentHeight: 120, children: SOME },
  'Arabic sheet': {
    title: 'إعدادات الإشعارات',
    subtitle: 'اختر ما تريد أن يصلك',
    children: <AppText>{'يمكنك تغيير هذا في أي وقت.'}</AppText>,
  },
};

export function SheetsGallery() {
  // The name of the open sheet, or null while none is open.
  const [open, setOpen] = useState<string | null>(null);
  // The sheet whose props are in use. It must name an entry of SHEETS from the first render on, as
  // AppSheet is rendered even while closed.
  const [shown, setShown] = useState('Short sheet');
  const [scrim, setScrim] = useState(false);
  // Sets both names, which makes them equal and so the sheet visible.
  const show = (name: string) => {
    setShown(name);
    setOpen(name);
  };
  // Clears only open. The name in shown stays, so the sheet keeps its title and body while it goes
  // away instead of turning blank.
  const close = () => setOpen(null);

  return (
    <View style={styles.column}>
      {Object.keys(SHEETS).map((name) => (
        <AppButton key={name} variant="ghost" label={name} onPress={() => show(name)} />
      ))}
      <AppSheet title="" {...SHEETS[shown]} visible={open === shown} onClose={close} />
      <TopSheet />
      <StepSheet />
      <ListSheet />
      <AppButton variant="ghost" label="Scrim of an overlay" onPress={() => setScrim(true)} />
      {scrim && (
        <View style={styles.overlay}>
          <AppScrim label="Cancel" onPress={() => setScrim(false)} />
        </View>
      )}
    </View>
  );
}

/**
 * Keeps its flag here, so opening this sheet renders only this part of the gallery again. The
 * toast button leaves the sheet open, which lets the two be seen together.
 */
function TopSheet() {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <AppButton variant="ghost" label="Top sheet" onPress={() => setVisible(true)} />
      <AppTopSheet title="From the top" visible={visible} onClose={() => setVisible(false)}>
        <AppInput label="Name" placeholder="A field in a sheet" />
        <AppButton label="Show a toast" onPress={() => showToast('Saved', { type: 'success' })} />
      </AppTopSheet>
    </>
  );
}

/** Two steps, and a sheet over the sheet. */
function StepSheet() {
  const [visible, setVisible] = useState(false);
  // Starts at 1, where no back handler is passed. It returns to 1 only once the sheet has exited,
  // so the title does not jump back while the sheet is still closing. It also serves as bodyKey,
  // which thus changes with each step.
  const [step, setStep] = useState(1);
  // Separate from visible: closing the inner sheet leaves the outer one and its step as they were.
  const [inner, setInner] = useState(false);
  return (
    <>
      <AppButton variant="ghost" label="Sheet with steps" onPress={() => setVisible(true)} />
      <AppSheet
        title={`Step ${step}`}
        visible={visible}
        onClose={() => setVisible(false)}
        onExited={() => setStep(1)}
        onBack={step > 1 ? () => setStep(step - 1) : undefined}
        bodyKey={step}
      >
        <AppButton label="Next step" onPress={() => setStep(step + 1)} />
        <AppButton label="Open another" variant="ghost" onPress={() => setInner(true)} />
        <AppSheet title="Inner sheet" visible={inner} onClose={() => setInner(false)}>
          <AppText>{'It closes before the one below.'}</AppText>
        </AppSheet>
      </AppSheet>
    </>
  );
}

/** What most sheets of the app are: a search, a filter and more rows than anybody reads. */
function ListSheet() {
  const [visible, setVisible] = useState(false);
  // The word and the kind live outside the sheet's body, so closing the sheet keeps both and it
  // opens again with the same rows.
  const [word, setWord] = useState('');
  const [kind, setKind] = useState('all');
  const close = () => setVisible(false);
  // Both conditions must hold. An empty word is part of every row, and "all" skips the second
  // check. With the word "12" and the kind "3", "Row 123" stays, while "Row 12" fails on its
  // ending and "Row 3" on the word.
  const found = ROWS.filter((row) => row.includes(word) && (kind === 'all' || row.endsWith(kind)));
  return (
    <>
      <AppButton variant="ghost" label="Sheet with a list" onPress={() => setVisible(true)} />
      <AppSheet title="Thousands of rows" visible={visible} onClose={close}>
        <AppSearchField value={word} onChangeText={setWord} placeholder="Search rows" />
        <AppFilterRail options={ENDINGS} value={kind} onChange={setKind} sheetKeys />
        <AppList
          rows={found}
          rowKey={(row) => row}
          renderRow={(row) => (
            <AppMediaRow title={row} subtitle="Closes the sheet" onPress={close} />
          )}
        />
      </AppSheet>
    </>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.md },
  overlay: { height: 120, borderRadius: radius.md, overflow: 'hidden' },
});
