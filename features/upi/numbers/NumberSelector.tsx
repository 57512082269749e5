/*
 * Draws one option of a radio group as a card, with its result below. It keeps no state: the
 * parent says whether it is selected, available or wrong, and hears of a press through `onSelect`.
 * The same props decide the colours of the card, the message under it and whether its children are
 * shown.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CHOICE_GROUND } from '../../../shared/upi/choiceGround';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CHECK_TYPES, CHECKBOX_SIZE, CheckBox } from '../../../ui/forms/CheckBox';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface NumberSelectorProps {
  header: string;
  subHeader?: string;
  isSelected: boolean;
  isAvailable: boolean;
  /**
   * Empty when there is nothing to report; any other text is shown and turns the card to the error
   * colours.
   */
  error: string;
  disabled?: boolean;
  onSelect: () => void;
  /** Content below the option while it is selected. */
  children?: ReactNode;
}

/**
 * The order is the priority, as several flags can hold at once. A selected card with an error gets
 * the error colours, a selected and available one the success colours, and the plain selection
 * colour is left for a choice without a result.
 */
function colours({ error, isAvailable, isSelected }: NumberSelectorProps) {
  if (error) return { borderColor: THEME.text_error, backgroundColor: THEME.light_pink };
  if (isAvailable) return { borderColor: THEME.state_success, backgroundColor: THEME.bg_good };
  if (isSelected) return { borderColor: THEME.waitlist_blue, backgroundColor: CHOICE_GROUND };
  return { borderColor: THEME.borderColor, backgroundColor: THEME.bg_item };
}

/**
 * Children are mounted only while the option is selected, so state they keep themselves is lost
 * when the customer picks another row. Optional texts end in null rather than in an empty string,
 * because React Native wants strings inside a text element.
 */
export function NumberSelector(props: NumberSelectorProps) {
  const { header, subHeader, isSelected, isAvailable, error, disabled, onSelect, children } = props;
  return (
    <View style={styles.column}>
      <View style={[styles.card, colours(props)]}>
        <Touchable
          role="radio"
          state={{ checked: isSelected }}
          onPress={onSelect}
          disabled={disabled}
          style={styles.row}
        >
          <CheckBox isChecked={isSelected} checkType={CHECK_TYPES.CHECK} hasBorder />
          <View style={styles.texts}>
            <VynText fontStyle="semiBold" textAlign="left">
              {header}
            </VynText>
            {subHeader ? (
              <VynText size="xxs" color="inactive" textAlign="left">
                {subHeader}
              </VynText>
            ) : null}
          </View>
        </Touchable>
        {isSelected && children ? <View style={styles.inner}>{children}</View> : null}
      </View>
      {isAvailable && (
        <VynText size="xxs" color="success" textAlign="left">
          This number is available
        </VynText>
      )}
      {error ? (
        <AnnouncedText size="xxs" color="error" textAlign="left">
          {error}
        </AnnouncedText>
      ) : null}
    </View>
  );
}

/**
 * `inner` is indented by the checkbox and the gap after it, so the children line up with the
 * header: a box of 20 and a gap of 12 would give 32.
 */
const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.xs },
  card: {
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1.2,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  texts: { flex: 1 },
  inner: { paddingLeft: CHECKBOX_SIZE + DIMENSIONS.SPACING.sm },
});
