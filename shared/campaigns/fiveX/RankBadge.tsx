import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Tag } from './Tag';

/**
 * "unlocked": the category earns 5X points. "assigned": the customer has purchases in the category, but 5X isn't
 * unlocked. "not_assigned": no purchases.
 */
type CategoryState = 'unlocked' | 'assigned' | 'not_assigned';

const stateStyles = {
  unlocked: { ground: THEME.fiveXUnlockedBg, color: THEME.text_white, icon: 'check' },
  assigned: { ground: THEME.fiveXBgYellow, color: THEME.fiveXtextYellow, icon: 'schedule' },
  not_assigned: { ground: THEME.button_inactive, color: THEME.fiveXDisabledText, icon: 'lock' },
} satisfies Record<CategoryState, { ground: string; color: string; icon: IconName }>;

interface RankBadgeProps {
  state: CategoryState;
  /** True if the category earns 5 times the reward points. */
  isTop: boolean;
  /** Number that is shown instead of the icon until the category is unlocked. */
  rank?: number;
}

/** Shows the state of a category as an icon or number. */
export function RankBadge({ state, isTop, rank }: RankBadgeProps) {
  const { ground, color, icon } = stateStyles[state];
  return (
    <View style={styles.place}>
      <View style={[styles.circle, { backgroundColor: ground }]}>
        {rank !== undefined && state !== 'unlocked' ? (
          <VynText size="s" fontStyle="bold" color={color}>
            {rank}
          </VynText>
        ) : (
          <Icon name={icon} size={20} color={color} />
        )}
      </View>
      {isTop && (
        <View style={styles.tag}>
          <Tag text="5X" color="primary" bgColor={THEME.fiveXTagBg} borderColor={THEME.bg_button} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  circle: { width: 42, height: 42, alignItems: 'center', justifyContent: 'center', borderRadius: 21 },
  tag: { position: 'absolute', top: -9 },
});
