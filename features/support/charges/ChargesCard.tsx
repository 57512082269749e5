/*
 * Shows a titled group of fees that folds open and shut when its heading is pressed. The card
 * holds the open state itself, and the rows come from `SingleAdditionalCharge`. With an empty
 * list, the heading still reacts but no fee area appears below it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Fee } from './cardFees';
import { SingleAdditionalCharge } from './SingleAdditionalCharge';

interface ChargesCardProps {
  icon: IconName;
  title: string;
  fees: readonly Fee[];
  startsOpen?: boolean;
}

/**
 * The rows receive the index of the last fee as `length`, not the number of fees. For three fees
 * that is 2, so the rows 0 and 1 get a margin and row 2 gets none. Each row is keyed by its token,
 * so tokens must be unique within a list.
 */
export function ChargesCard({ icon, title, fees, startsOpen = false }: ChargesCardProps) {
  // `startsOpen` counts at mounting; a later change of the prop doesn't open or close the card.
  const [isOpen, setIsOpen] = useState(startsOpen);
  return (
    <View style={styles.card}>
      <Touchable
        label={title}
        state={{ expanded: isOpen }}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.heading}
      >
        <RoundIcon name={icon} color={THEME.waitlist_blue} backgroundColor={THEME.bg_blue_tint} />
        <VynText size="m" fontStyle="bold" textAlign="left" style={styles.title}>
          {title}
        </VynText>
        <Icon name={isOpen ? 'keyboard-arrow-up' : 'keyboard-arrow-down'} color={THEME.text_gray} />
      </Touchable>
      {isOpen && fees.length > 0 && (
        <View style={styles.fees}>
          {fees.map((fee, index) => (
            <SingleAdditionalCharge key={fee.token} item={fee} index={index} length={fees.length - 1} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: DIMENSIONS.CONTAINER_WIDTH, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  heading: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  title: { flex: 1 },
  fees: {
    marginTop: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.r,
    borderTopWidth: 1,
    borderTopColor: THEME.divider_grey,
  },
});
