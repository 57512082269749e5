/*
 * Shows a chip for "All" and one for each family member, as checkboxes in two columns. The
 * selection belongs to the caller: the chips report presses through onPress and onAll and change
 * when new "chosen" ids arrive.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Member } from './members';

interface MemberChipsProps {
  /**
   * The realId of a member must be unique, because it is both the React key and the id that is
   * reported and compared.
   */
  members: readonly Member[];
  /** Ids of the selected family members. An empty list selects all members. */
  chosen: readonly string[];
  /**
   * Called for selected and unselected members alike, so the caller has to decide whether to add
   * or remove the id.
   */
  onPress: (realId: string) => void;
  onAll: () => void;
}

/**
 * While "All" is checked, the members' own chips are unchecked, because the empty list contains
 * none of their ids.
 */
export const MemberChips = ({ members, chosen, onPress, onAll }: MemberChipsProps) => (
  <View style={styles.group}>
    <VynText size="s" fontStyle="semiBold" textAlign="left">
      Choose Member
    </VynText>
    <View style={styles.chips}>
      <Chip name="All" isChosen={chosen.length === 0} onPress={onAll} />
      {members.map(({ memberName, realId }) => (
        <Chip
          key={realId}
          name={memberName}
          isChosen={chosen.includes(realId)}
          onPress={() => onPress(realId)}
        />
      ))}
    </View>
  </View>
);

/**
 * A selected chip doesn't fade when pressed, but its press is still reported.
 */
const Chip = ({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) => (
  <Touchable
    role="checkbox"
    state={{ checked: isChosen }}
    pressedOpacity={isChosen ? 1 : undefined}
    onPress={onPress}
    style={[styles.chip, isChosen && styles.chosen]}
  >
    <VynText fontStyle="semiBold" numberOfLines={1} color={isChosen ? 'primary' : 'black'}>
      {name}
    </VynText>
    {isChosen && (
      <View style={styles.badge}>
        <Icon name="check" size={12} strokeWidth={3} color={THEME.text_white} />
      </View>
    )}
  </Touchable>
);

/**
 * Two chips of 48% fit in a row and leave a gap of 4%. The badge is moved by -1 to cover the
 * chip's border, which is 1 wide.
 */
const styles = StyleSheet.create({
  group: { gap: DIMENSIONS.SPACING.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  chip: {
    width: '48%',
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.l,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
  },
  chosen: { borderColor: THEME.bg_blue_fd },
  badge: {
    position: 'absolute',
    top: -1,
    right: -1,
    padding: 4,
    borderTopRightRadius: DIMENSIONS.BORDER_RADIUS_1,
    borderBottomLeftRadius: 8,
    backgroundColor: THEME.bg_blue_fd,
  },
});
