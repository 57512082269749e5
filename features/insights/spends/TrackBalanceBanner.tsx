import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { BtnType } from '../../../shared/account-aggregator/btnTypes';
import { trackStatus } from '../../../shared/account-aggregator/trackStatus';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

type Lead = (navigation: Pick<AppNavigation, 'navigate'>) => void;

/**
 * Page that the "Track" button opens, by the customer's status. "AFTER_CONSENT" has no page, because the backend never
 * returns this status.
 */
const trackLeads: Readonly<Partial<Record<BtnType, Lead>>> = {
  CONSENT: ({ navigate }) => navigate('AccountAggregator'),
  INTRO: ({ navigate }) => navigate('TrackBalanceIntro'),
  ACCOUNTS: ({ navigate }) => navigate('AccountList', {}),
  PENDING: ({ navigate }) => navigate('AccountList', { showPendingBar: true }),
};

/**
 * Banner for customers who want to see the balances of their other bank accounts. Hidden if `trackStatus` can't be
 * loaded.
 */
export function TrackBalanceBanner() {
  const navigation = useNavigation();
  const { data: btnType, hasFailed } = trackStatus.useData();
  // Usually sends no request, because the status is cached until it is invalidated.
  useFocusEffect(() => void trackStatus.fetchIfNeeded());

  if (hasFailed) return null;
  return (
    <View style={styles.row}>
      <RoundIcon name="account-balance" size={38} />
      {btnType ? (
        <>
          <VynText fontStyle="medium" textAlign="left" style={styles.label}>
            Track Balance
          </VynText>
          <Touchable
            label="Track the balance of your other bank accounts"
            hitSlop={hitSlopFor(18)}
            onPress={() => trackLeads[btnType]?.(navigation)}
          >
            <VynText size="s" fontStyle="bold" color="primary">
              Track
            </VynText>
          </Touchable>
        </>
      ) : (
        <>
          <Skeleton style={styles.line} />
          <Skeleton style={styles.word} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 40,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.sm,
  },
  label: { flex: 1 },
  line: { width: '50%' },
  word: { width: '20%', height: 20 },
});
