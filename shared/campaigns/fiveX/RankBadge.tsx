import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Tag } from './Tag';

/**
 * "unlocked": purchases in the category earn 5 times the reward points. "assigned": the customer has bought something
 * in the category, but hasn't unlocked 5X yet. "not_assigned": the customer hasn't bought anything in the category.
 */
type CategoryState = 'unlocked' | 'assigned' | 'not_assigned';

const stateStyles = {
  unlocked: { ground: THEME.fiveXUnlockedBg, color: THEME.text_white, icon: 'check' },
  assigned: { ground: THEME.fiveXBgYellow, color: THEME.fiveXtextYellow, icon: 'schedule' },
  not_assigned: { ground: THEME.button_inactive, color: THEME.fiveXDisabledText, icon: 'lock' },
} satisfies Record<CategoryState, { ground: string; color: string; icon: IconName }>;

interface RankBadgeProps {
  state: CategoryState;
  /** True to show a "5X" tag, because the category earns 5 times the reward points. */
  isTop: boolean;
  /** Rank of the category. It replaces the icon until the category is unlocked. */
  rank?: number;
}

/** Shows whether a spending category earns 5X reward points, as an icon or a rank. */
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
