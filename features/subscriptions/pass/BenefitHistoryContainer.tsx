/*
 * Renders one received benefit as a tappable card and owns the open state of the sheet with its
 * details. A tap sets that state and logs the click. The sheet gets the same record together with
 * the setter, so it can close itself without a callback of its own. Card and sheet both take their
 * status text and colours from `getStatusDetails`, so they agree on how a status looks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { Coin } from '../../../ui/money/Coin';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { BenefitHistoryModal } from './BenefitHistoryModal';
import { type EarnedBenefit, getStatusDetails, VorEdovHistoryTypes } from './EarnedBenefit';

/** Shows a benefit that the customer has received through the membership pass. */
export function BenefitHistoryContainer({ data }: { data: EarnedBenefit }) {
  // Kept per card, so opening the sheet of one benefit leaves the sheets of the other cards
  // closed.
  const [showModal, setShowModal] = useState(false);
  const { type, status, title, planTitle, logoURL } = data;
  // A missing or unknown `status` still gives a title and a colour here, so the border and the
  // text below need no fallback.
  const { statusTitle, endColor } = getStatusDetails(status);
  const open = () => {
    setShowModal(true);
    EventLogger.actionEvent({
      action: 'BenefitHistory_Clicked',
      pageName: 'VorEdovHistory',
      benefitType: type,
    });
  };
  return (
    <>
      <Touchable onPress={open} style={[styles.card, { borderColor: endColor }]}>
        {logoURL ? (
          <VynStoreImage uri={logoURL} width={50} containerStyle={styles.logo} />
        ) : (
          <View style={styles.logo} />
        )}
        <View style={styles.texts}>
          <VynText fontStyle="semiBold" textAlign="left" numberOfLines={2}>
            {title}
          </VynText>
          <View style={styles.plan}>
            <VynText size="xxxs" color="primary" numberOfLines={1}>
              {planTitle}
            </VynText>
          </View>
        </View>
        <View style={styles.end}>
          <VynText size="xxs" fontStyle="bold">
            {statusTitle}
          </VynText>
          {type === VorEdovHistoryTypes.REWARD_POINT ? (
            <Coin size={25} />
          ) : (
            <Icon name="confirmation-number" size={25} color={THEME.waitlist_blue} />
          )}
        </View>
      </Touchable>
      <BenefitHistoryModal data={data} showModal={showModal} setShowModal={setShowModal} />
    </>
  );
}

/**
 * The placeholder for a missing logo uses the same 50 by 50 `logo` style as the image, so titles
 * line up with or without one. `flex: 1` on `texts` gives the middle column the width that the
 * logo and the status column leave over.
 */
const styles = StyleSheet.create({
  card: {
    width: SCREEN_WIDTH * 0.85,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
  },
  logo: { width: 50, height: 50, borderRadius: 8 },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  plan: {
    maxWidth: '80%',
    alignSelf: 'flex-start',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 8,
    backgroundColor: THEME.bg_blue_tint,
  },
  end: { alignItems: 'flex-end', gap: DIMENSIONS.SPACING.xs },
});
