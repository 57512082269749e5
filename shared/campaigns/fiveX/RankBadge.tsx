import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Tag } from './Tag';

/** A category that has brought 5X, one on its way there, and one without any purchase. */
type CategoryState = 'unlocked' | 'assigned' | 'not_assigned';

const looks = {
  unlocked: { ground: THEME.fiveXUnlockedBg, color: THEME.text_white, icon: 'check' },
  assigned: { ground: THEME.fiveXBgYellow, color: THEME.fiveXtextYellow, icon: 'schedule' },
  not_assigned: { ground: THEME.button_inactive, color: THEME.fiveXDisabledText, icon: 'lock' },
} satisfies Record<CategoryState, { ground: string; color: string; icon: IconName }>;

interface RankBadgeProps {
  state: CategoryState;
  /** Its points count five times. */
  isTop: boolean;
  /** Stands in the place of the picture until it is unlocked. */
  rank?: number;
}

/** How a category stands, beside its name. */
export function RankBadge({ state, isTop, rank }: RankBadgeProps) {
  const { ground, color, icon } = looks[state];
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
