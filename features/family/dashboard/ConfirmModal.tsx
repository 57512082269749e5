/*
 * Shows the found relatives in a sheet, one row per relative, where the customer can correct a
 * number before confirming it. The parent owns the list: a list with entries opens the sheet, and
 * an empty list hides it. A row keeps its own edit in local state and passes the relative and the
 * displayed number to the parent's handler. Nothing is saved here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PhoneField } from '../invite/PhoneField';
import { isPhoneNumber } from '../invite/phoneNumbers';
import { relationLabelOf } from '../relations';
import type { PotentialMember } from './suggestions';

interface ConfirmModalProps {
  /** Relatives whose numbers the customer must confirm. The sheet is hidden if the list is empty. */
  members: readonly PotentialMember[];
  /**
   * Gets the number separately, because `member.mobile` still holds the number from the contacts
   * after the customer has edited it.
   */
  handleConfirmPress: (member: PotentialMember, number: string) => void;
  close: () => void;
}

/**
 * Asks the customer to confirm the phone numbers of relatives, because a contact with a relative's name may be another
 * person.
 */
export function ConfirmModal({ members, handleConfirmPress, close }: ConfirmModalProps) {
  // Visibility follows `members`, but the rows come from the last list that had entries. Otherwise
  // the sheet would lose its rows as soon as the list becomes empty, while it may still be
  // closing. The empty array covers the time before the first list.
  const shown = useLastNonNull(members.length > 0 ? members : null) ?? [];
  return (
    <Drawer
      isVisible={members.length > 0}
      closeModal={close}
      label="Are these the correct contacts?"
      propagateSwipe
    >
      <DrawerMarker />
      <SheetScroll>
        <View style={styles.column}>
          <RoundIcon name="group" size={64} />
          <VynText size="r" fontStyle="bold" accessibilityRole="header">
            Are these the correct contacts?
          </VynText>
          {shown.map((member) => (
            <FoundContact key={member.id} item={member} handleConfirmPress={handleConfirmPress} />
          ))}
        </View>
      </SheetScroll>
    </Drawer>
  );
}

interface FoundContactProps extends Pick<ConfirmModalProps, 'handleConfirmPress'> {
  item: PotentialMember;
}

function FoundContact({ item, handleConfirmPress }: FoundContactProps) {
  const { firstName, relationship, mobile = '' } = item;
  // Null means that the customer isn't editing, and a string, even an empty one, means that they
  // are. Pressing the edit button copies `mobile` into it, so the field starts with the found
  // number. From then on the typed text is what gets confirmed.
  const [typed, setTyped] = useState<string | null>(null);
  const isEditing = typed !== null;
  const number = typed ?? mobile;
  // Checks the edited number too, so a half-typed number turns the tick grey and disables it.
  const isRight = isPhoneNumber(number);
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left" numberOfLines={1}>
          {firstName}
        </VynText>
        <VynText size="xxs" color={THEME.text_gray} textAlign="left">
          {[relationLabelOf(relationship), !isEditing && mobile].filter(Boolean).join(' · ')}
        </VynText>
        {isEditing && <PhoneField value={typed} onChange={setTyped} />}
      </View>
      {!isEditing && (
        <Touchable label={`Edit ${firstName}’s number`} onPress={() => setTyped(mobile)} style={styles.mark}>
          <Icon name="edit" size={20} color={THEME.text_gray} />
        </Touchable>
      )}
      <Touchable
        label={`Confirm ${firstName}’s number`}
        disabled={!isRight}
        onPress={() => handleConfirmPress(item, number)}
        style={styles.mark}
      >
        <Icon name="check-circle" size={26} color={isRight ? THEME.state_success : THEME.divider_grey} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch' },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  mark: { width: MIN_TOUCH_SIZE, height: MIN_TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
