/*
 * Draws a small rounded badge whose background, text colour and icon are looked up from the
 * status. The lookups are shared with other reward badges, so a change there shows up here as
 * well.
 */
import { StyleSheet, View } from 'react-native';
import {
  returnBackgroundColor,
  returnIconName,
  returnTextColor,
} from '../../../shared/rewards/exclusives/rewardBadge';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface StampBadgeProps {
  status: string;
  text?: string;
}

/** Badge with the status of a stamp. Pass `text` to replace the backend's name of the status. */
export function StampBadge({ status, text = status }: StampBadgeProps) {
  // The look depends on `status` and never on `text`. A caller can therefore replace the word
  // without changing the colours. If the status has no icon, the badge contains only the text.
  const icon = returnIconName(status);
  const color = returnTextColor(status);
  return (
    <View style={[styles.badge, { backgroundColor: returnBackgroundColor(status) }]}>
      {icon && <Icon name={icon} size={13} color={color} />}
      <VynText size="xxxs" fontStyle="bold" color={color} numberOfLines={1} style={styles.badgeText}>
        {text}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
  },
  badgeText: { flexShrink: 1 },
});
