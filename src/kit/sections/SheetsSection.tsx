/*
 * Opens the sheets, dialogs and haptics of the app from buttons. They are driven in three ways:
 * bottom sheets through refs with present and dismiss, the confirmation and the spinner through
 * one piece of state, and the action sheet through a call that reports back to a callback. What
 * was chosen in the action sheet is shown under the buttons.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Button, ButtonVariants } from '@/components/buttons/Button';
import { RoundedButton } from '@/components/buttons/RoundedButton';
import { ListItem } from '@/components/lists/ListItem';
import { BottomSheet } from '@/components/sheets/BottomSheet';
import { ConfirmModal } from '@/components/sheets/ConfirmModal';
import { FullPageSpinner } from '@/components/sheets/FullPageSpinner';
import { useCustomActionSheet } from '@/components/sheets/useCustomActionSheet';
import { useHaptics } from '@/components/sheets/useHaptics';
import type { SheetHandle } from '@/components/sheets/useModalHandle';
import { Display } from '@/components/typography/Display';

import { Sample } from '../Sample';

/**
 * Long enough to make the list scroll; the index starts at 0, so the names run from Member 1 to
 * Member 40.
 */
const members = Array.from({ length: 40 }, (_, index) => `Member ${index + 1}`);

export function Section() {
  const sheet = useRef<SheetHandle>(null);
  const listSheet = useRef<SheetHandle>(null);
  const haptics = useHaptics();
  const { showActionSheet } = useCustomActionSheet();
  // One value for two overlays, so they cannot be open together; undefined means that neither is.
  const [open, setOpen] = useState<'question' | 'spinner'>();
  // Starts undefined rather than 0, because 0 is a real choice, the first option. The text below
  // therefore compares with undefined instead of testing for truth.
  const [choice, setChoice] = useState<number>();

  const spin = () => {
    // The spinner gets no handler to close it, so the timer is what takes it away again, after two
    // seconds.
    setOpen('spinner');
    setTimeout(() => setOpen(undefined), 2000);
  };
  // The two indexes count from 0 in the options: 2 is Delete and 3 is Cancel. Adding or moving an
  // option means changing them as well.
  const choose = () =>
    showActionSheet(
      {
        title: 'Post',
        message: 'What would you like to do?',
        options: ['Copy link', 'Edit', 'Delete', 'Cancel'],
        destructiveButtonIndex: 2,
        cancelButtonIndex: 3,
      },
      setChoice,
    );

  // The sheet with the list turns dynamic sizing off, as a scrolling list should not set the
  // height of the sheet around it. It uses the list of the sheet library, which coordinates
  // scrolling with dragging the sheet. The haptics buttons come from the entries of the hook's
  // result, so a new kind shows up by itself.
  return (
    <>
      <Sample name="Press to open">
        <RoundedButton title="Bottom sheet" onPress={() => sheet.current?.present()} />
        <RoundedButton title="Sheet with a list" onPress={() => listSheet.current?.present()} />
        <RoundedButton title="Action sheet" onPress={choose} />
        <RoundedButton title="Confirmation" onPress={() => setOpen('question')} />
        <RoundedButton title="Blocking spinner" onPress={spin} />
        <Display>{choice === undefined ? 'Nothing chosen yet' : `Chosen: ${choice}`}</Display>

        <BottomSheet isModal accessibilityLabel="Bottom sheet" bottomSheetRef={sheet}>
          <View style={{ padding: 20, paddingBottom: 60, gap: 12 }}>
            <Display type="callout">As high as its content</Display>
            <RoundedButton title="Done" onPress={() => sheet.current?.dismiss()} />
          </View>
        </BottomSheet>
        <BottomSheet
          isModal
          accessibilityLabel="Sheet with a list"
          bottomSheetRef={listSheet}
          enableDynamicSizing={false}
        >
          <BottomSheetFlatList
            data={members}
            renderItem={({ item }: { item: string }) => <ListItem text={item} />}
          />
        </BottomSheet>
        <ConfirmModal
          isOpen={open === 'question'}
          title="Leave this space?"
          content="You can join again at any time."
          confirmButtonText="Leave"
          onPressCancel={() => setOpen(undefined)}
          onPressConfirm={() => setOpen(undefined)}
        />
        <FullPageSpinner isOpen={open === 'spinner'} />
      </Sample>
      <Sample name="useHaptics: press to feel" isRow>
        {Object.entries(haptics).map(([kind, play]) => (
          <Button
            key={kind}
            title={kind}
            variant={ButtonVariants.secondary}
            hasFlexibleWidth
            onPress={play}
          />
        ))}
      </Sample>
    </>
  );
}
