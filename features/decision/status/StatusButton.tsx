import { StyleSheet, View } from 'react-native';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { Spinner } from '../../../ui/Spinner';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface StatusButtonProps {
  text: string;
  color: string;
  icon?: IconName;
  textColor?: string;
  onPress?: () => void;
  disabled?: boolean;
  borderRadius?: number;
  isLoading?: boolean;
  /** Label for screen readers, if the text alone isn't clear. */
  label?: string;
}

/** Button beside one of the checks on the application status page, such as "Retry" for a missing credit report. */
export const StatusButton = ({
  text,
  color,
  icon,
  textColor = THEME.bg_white,
  onPress,
  disabled = true,
  borderRadius = 12.5,
  isLoading = false,
  label = text,
}: StatusButtonProps) => (
  <Touchable
    label={label}
    onPress={onPress}
    disabled={disabled}
    state={{ busy: isLoading }}
    hitSlop={hitSlopFor(HEIGHT)}
    style={[styles.pill, { backgroundColor: color, borderRadius }]}
  >
    {isLoading ? (
      <Spinner size="small" color={textColor} />
    ) : (
      <>
        {icon && <Icon name={icon} size={16} color={textColor} />}
        <VynText size="xxs" fontStyle="semiBold" color={textColor}>
          {text}
        </VynText>
      </>
    )}
  </Touchable>
);

/**
 * Icon in rows of the application status page that need no action from the applicant. Other rows have a `StatusButton`.
 */
export const StatusBadge = ({ color, icon }: { color: string; icon: IconName }) => (
  <View style={[styles.badge, { backgroundColor: color }]}>
    <Icon name={icon} size={14} color={THEME.bg_white} strokeWidth={3} />
  </View>
);

const HEIGHT = 32;
const BADGE = 24;
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.xs,
    minWidth: 76,
    height: HEIGHT,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
  },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'center',
  },
});
