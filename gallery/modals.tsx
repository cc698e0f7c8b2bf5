/*
 * Opens each kind of modal from a column of buttons: centred panels, questions and a picture
 * preview. A single state value names the open one, and every modal compares it with its own name,
 * so two of these can't be open together. Closing sets it back to null. The question with many
 * answers works differently: it is asked through a function call and has no part in that state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '@/kernel/ui/buttons/app-button';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { AppConfirm } from '@/kernel/ui/modals/app-confirm';
import { askUser } from '@/kernel/ui/modals/ask-user';
import { AppCenterModal } from '@/kernel/ui/modals/center-modal';
import { ImagePreviewModal } from '@/kernel/ui/modals/image-preview-modal';
import { AppPanelHeader } from '@/kernel/ui/modals/panel-header';
import { AppText } from '@/kernel/ui/text/app-text';
import { palette } from '@/kernel/ui/theme/palette';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * The markup is encoded because a bare # in the fill colours would otherwise begin the fragment of
 * the address.
 */
const PICTURE =
  'data:image/svg+xml;utf8,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" width="600" height="800"><rect width="600" height="800" fill="#5B6EE8"/><circle cx="300" cy="320" r="160" fill="#FBBF24"/></svg>',
  );
/**
 * Has the form of a PNG address without holding a picture, so the preview can be seen failing with
 * no network involved.
 */
const MISSING = 'data:image/png;base64,none';
/**
 * Thirty lines make the panel long enough to need scrolling, with an input placed after the last
 * of them.
 */
const LINES = Array.from({ length: 30 }, (_, at) => `Line ${at + 1}`);

/**
 * Null means that nothing is open. "picture" and "missing" share one preview and differ only in
 * the address it gets.
 */
type Open = 'short' | 'long' | 'ask' | 'delete' | 'picture' | 'missing' | null;

export function ModalsGallery() {
  const [open, setOpen] = useState<Open>(null);
  // Counts confirmed deletions only. Closing the dangerous question in another way leaves it
  // alone, so the line at the top tells the two outcomes apart.
  const [deleted, setDeleted] = useState(0);
  const close = () => setOpen(null);
  // Pairs each name with its button label. Leaving null out of the type means that a button can
  // only open something, never close it.
  const openers: [Exclude<Open, null>, string][] = [
    ['short', 'Centred panel'],
    ['long', 'Long centred panel'],
    ['ask', 'Question'],
    ['delete', 'Dangerous question'],
    ['picture', 'Picture'],
    ['missing', 'Picture that fails'],
  ];

  return (
    <View style={styles.column}>
      <AppText tone="muted">{`Deleted: ${deleted}`}</AppText>
      {openers.map(([name, label]) => (
        <AppButton key={name} variant="ghost" label={label} onPress={() => setOpen(name)} />
      ))}
      <AppButton
        variant="ghost"
        label="Question with many answers"
        onPress={() => void askMany()}
      />
      <AppCenterModal title="Mood" visible={open === 'short'} onClose={close}>
        <View style={styles.panel}>
          <AppPanelHeader
            title="How do you feel?"
            subtitle="Pick what fits best"
            badge="New"
            closeLabel="Close"
            onClose={close}
          />
          <AppButton label="Calm" onPress={close} />
        </View>
      </AppCenterModal>
      <AppCenterModal title="Long" accent={palette.rose} visible={open === 'long'} onClose={close}>
        <View style={styles.panel}>
          <AppPanelHeader
            title="Benachrichtigungseinstellungen zurücksetzen"
            closeLabel="Schließen"
            onClose={close}
          />
          {LINES.map((line) => (
            <AppText key={line}>{line}</AppText>
          ))}
          <AppInput label="Note" placeholder="Below the fold" />
        </View>
      </AppCenterModal>
      <AppConfirm
        visible={open === 'ask'}
        title="Leave without saving?"
        body="What you wrote will be lost."
        confirmLabel="Leave"
        alternates={[{ label: 'Save as a draft', onPress: close }]}
        onConfirm={close}
        onClose={close}
      />
      <AppConfirm
        visible={open === 'delete'}
        tone="danger"
        title="Delete “Summer in Lisbon”?"
        body="You can’t get it back."
        confirmLabel="Delete"
        onConfirm={() => {
          // The updater form works from the latest count and not from the one this render saw.
          setDeleted((count) => count + 1);
          // Confirming doesn't close the question by itself as far as this state goes; without
          // this call open would stay "delete". React applies both updates in one render.
          close();
        }}
        onClose={close}
      />
      <ImagePreviewModal
        visible={open === 'picture' || open === 'missing'}
        imageUrl={open === 'missing' ? MISSING : PICTURE}
        title="Sun over violet"
        caption="A picture with a caption of its own, which may run over two lines before it is cut."
        onClose={close}
      />
    </View>
  );
}

/** The root draws it. */
function askMany(): Promise<string | null> {
  // Gives back a promise of the chosen value, or null as the type allows. The button discards it
  // with void, so the answer has no effect on this page.
  return askUser({
    title: 'Where shall the picture go?',
    answers: [
      { label: 'Photos', value: 'photos', look: 'primary' },
      { label: 'A new work', value: 'work' },
      { label: 'A note', value: 'note' },
      { label: 'Delete it', value: 'none', look: 'danger' },
    ],
  });
}

const styles = StyleSheet.create({
  column: { gap: space.md },
  panel: { gap: space.md, padding: space.lg },
});
