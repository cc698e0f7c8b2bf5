/*
 * Keeps a list of shared expenses and works out the total and an even share per member.
 * SplitBillSandbox owns the list; NewExpense holds what is being typed, checks it and hands up a
 * clean title and amount. Adding puts the expense in the list and sends it to the run as
 * expense.add. Summary computes its figures from the list on each render, so there is no stored
 * total to keep in step. Everything starts from sample data and lasts as long as the screen is
 * mounted.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getInitialExpenses,
  getInitialSplitMembers,
  type SampleExpense,
} from '@/kernel/builtin-apps/sample-data';
import { BUILTIN_PAGES_TEXTS } from '@/kernel/i18n/english/builtin-pages';
import { useLocale } from '@/kernel/i18n/locale-hooks';
import { interpolate } from '@/kernel/i18n/translate';
import { useTexts } from '@/kernel/i18n/use-texts';
import { haptic } from '@/kernel/platform/haptics';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppCard } from '@/kernel/ui/layout/app-card';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import type { OnSandboxEvent } from './sandbox-event';

/** What a group has spent, and everyone's share of it. */
export function SplitBillSandbox({ onEvent }: { onEvent: OnSandboxEvent }) {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const locale = useLocale();
  // No setter is taken: the group stays the same while the screen is mounted, even if the language
  // changes.
  const [members] = useState(() => getInitialSplitMembers(locale));
  const [expenses, setExpenses] = useState(() => getInitialExpenses(locale));
  const count = String(expenses.length);

  function add(title: string, amount: number) {
    // A new expense is put down to the first member, or to the label for oneself when the group is
    // empty.
    const payer = members[0] ?? texts.meLabel;
    const expense = { id: String(Date.now()), title, amount, payer };
    // Appended, so the newest expense is at the bottom of the list.
    setExpenses([...expenses, expense]);
    onEvent('expense.add', expense);
  }

  return (
    <AppScroll contentContainerStyle={styles.column}>
      <Summary expenses={expenses} members={members.length} />
      <NewExpense onAdd={add} />
      <AppText size="heading" style={styles.bold}>
        {interpolate(texts.expenseListTitle, { count })}
      </AppText>
      <View>
        {expenses.map((expense) => (
          <ExpenseRow key={expense.id} {...expense} />
        ))}
      </View>
    </AppScroll>
  );
}

/**
 * The split is even and takes no account of who paid.
 */
function Summary({ expenses, members }: { expenses: readonly SampleExpense[]; members: number }) {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const total = expenses.reduce((sum, { amount }) => sum + amount, 0);
  // Guards against a division by zero when there are no members. The share is rounded to one
  // decimal, the total to two: 100 among three is shown as 33.3 each.
  const share = members > 0 ? (total / members).toFixed(1) : '0';
  return (
    <AppCard style={styles.row}>
      <View style={styles.wide}>
        <AppText size="caption" tone="muted">
          {texts.totalExpense}
        </AppText>
        <AppText size="title" tone="accent" style={styles.bold}>
          {`¥${total.toFixed(2)}`}
        </AppText>
      </View>
      <View style={styles.end}>
        <AppText size="caption" tone="muted">
          {interpolate(texts.perPerson, { count: members })}
        </AppText>
        <AppText size="heading" style={styles.bold}>
          {`¥${share}`}
        </AppText>
      </View>
    </AppCard>
  );
}

/**
 * The amount is kept as text, since half-typed input such as "12," is not yet a number. It is
 * parsed only when the button is pressed.
 */
function NewExpense({ onAdd }: { onAdd: (title: string, amount: number) => void }) {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const [item, setItem] = useState('');
  const [amountText, setAmountText] = useState('');

  function add() {
    const title = item.trim();
    // Many languages write a comma before the decimals, and their keyboards have no point.
    const amount = Number.parseFloat(amountText.replace(',', '.'));
    // Empty or wordy input parses to NaN and stops here, as do zero and negative amounts. A
    // refused entry leaves both fields as typed, so the user can correct it.
    if (!title || !Number.isFinite(amount) || amount <= 0) return;
    haptic('success');
    // Comes after the checks, so the success haptic marks an accepted expense only. The button's
    // own feedback is off for the same reason.
    onAdd(title, amount);
    // Empties the form for the next expense; a parent's render alone would not, as the fields are
    // state here.
    setItem('');
    setAmountText('');
  }

  return (
    <AppCard style={styles.form}>
      <AppText size="caption" tone="muted">
        {texts.recordNewExpense}
      </AppText>
      <View style={styles.row}>
        <AppInput
          label={texts.expenseItemPlaceholder}
          placeholder={texts.expenseItemPlaceholder}
          value={item}
          onChangeText={setItem}
          style={styles.wide}
        />
        <AppInput
          label={texts.amountPlaceholder}
          placeholder={texts.amountPlaceholder}
          keyboardType="decimal-pad"
          value={amountText}
          onChangeText={setAmountText}
          style={styles.amount}
        />
      </View>
      <AppButton feedback="none" label={texts.addExpenseBtn} onPress={add} />
    </AppCard>
  );
}

function ExpenseRow({ title, amount, payer }: SampleExpense) {
  const texts = useTexts(BUILTIN_PAGES_TEXTS).sandboxes;
  const { border } = useColors();
  return (
    <View style={[styles.row, styles.expense, { borderBottomColor: border }]}>
      <View style={styles.wide}>
        <AppText style={styles.bold}>{title}</AppText>
        <AppText size="caption" tone="muted">
          {interpolate(texts.payerLabel, { payer })}
        </AppText>
      </View>
      <AppText tone="accent" style={styles.bold}>
        {`¥${amount.toFixed(2)}`}
      </AppText>
    </View>
  );
}

/**
 * The wide column takes the room that is left and may shrink below the width of its text, so a
 * long title doesn't push the amount out of the row.
 */
const styles = StyleSheet.create({
  column: { gap: space.lg, padding: space.lg },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  wide: { flex: 1, minWidth: 0 },
  end: { alignItems: 'flex-end' },
  form: { gap: space.md },
  amount: { width: 100 },
  expense: { paddingVertical: space.md, borderBottomWidth: StyleSheet.hairlineWidth },
  bold: { fontWeight: '700' },
});
