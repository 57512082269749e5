import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { DecisionIllustration } from '../../../shared/decision/DecisionIllustration';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { showChoiceNotSaved } from './useOfferLock';

interface LockFailureModalProps {
  lockedOfferError: boolean;
  handelModalClose: (isShown: boolean) => void;
  offersData: readonly unknown[];
}

const VISIBLE_MS = 5000;

/**
 * Tells the applicant that the bank they have chosen has withdrawn its offer. Shown if the new list of offers is
 * shorter than the list from which the applicant chose.
 */
export function LockFailureModal({ lockedOfferError, handelModalClose, offersData }: LockFailureModalProps) {
  /**
   * List of offers for which the effect below has already run. The effect resets data in `GLOBAL_DATA`, so it must run
   * only once for each list.
   */
  const checked = useRef<readonly unknown[]>(null);
  useEffect(() => {
    if (checked.current === offersData) return;
    checked.current = offersData;
    const { hasLockedOffer, offerListLength, preLockedBank } = GLOBAL_DATA;
    if (hasLockedOffer && offerListLength !== offersData.length) {
      handelModalClose(true);
      EventLogger.pageEvent({ pageName: 'MultiOfferLockFailure', bankCode: preLockedBank });
    } else if (hasLockedOffer) showChoiceNotSaved();
    Object.assign(GLOBAL_DATA, {
      offerListLength: offersData.length,
      hasLockedOffer: false,
      preLockedBank: null,
    });
  }, [offersData, handelModalClose]);

  useEffect(() => {
    if (!lockedOfferError) return;
    const timer = setTimeout(() => handelModalClose(false), VISIBLE_MS);
    return () => clearTimeout(timer);
  }, [lockedOfferError, handelModalClose]);

  return (
    <ModalLayer fills isVisible={lockedOfferError} entrance="fade" label="This offer is no longer available.">
      <View style={styles.page}>
        <DecisionIllustration subject="bank" mark="warning" />
        <VynText size="l" fontStyle="bold" accessibilityRole="header" style={styles.text}>
          This offer is no longer available.
        </VynText>
        <VynText size="s" color={THEME.text_body_main} style={styles.text}>
          At the moment, we are unable to provide you with an offer with the selected bank, please try another
          offer.
        </VynText>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  page: {
    width: SCREEN_WIDTH,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    backgroundColor: THEME.bg_white,
  },
  text: { width: SCREEN_WIDTH * 0.8, lineHeight: 24 },
});
