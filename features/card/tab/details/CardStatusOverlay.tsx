import { StyleSheet, View } from 'react-native';
import type { CardStatus } from '../../../../shared/card/details/cardEnums';
import { CARD_ASPECT_RATIO } from '../../../../shared/card/face/QuorvelFront';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

const texts: Record<Exclude<CardStatus, 'ACTIVE'>, string> = {
  SUSPENDED: 'Locked',
  INACTIVE: 'Not activated yet',
  LOST: 'Blocked',
  STOLEN: 'Blocked',
  NOT_CREATED: 'On its way',
};

/** Lies over the front of a card that can't be used. */
export function CardStatusOverlay({ status }: { status?: CardStatus }) {
  if (!status || status === 'ACTIVE') return null;
  return (
    <View style={styles.veil}>
      <RoundIcon name="lock" size={56} color={THEME.text_white} backgroundColor="#FFFFFF2E" />
      <VynText size="s" fontStyle="bold" color="white">
        {texts[status]}
      </VynText>
      {status === 'SUSPENDED' && (
        <VynText size="xxs" color="white">
          Unlock it in Controls
        </VynText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    position: 'absolute',
    height: '95%',
    aspectRatio: CARD_ASPECT_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: '#0F1B33C7',
  },
});
