import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { DepositPicture } from '../../../shared/card/banners/bannerPictures';
import type { FdAccount } from '../../../shared/fd/FdDetailsState';
import { getFdDate } from '../../../shared/fd/fdBannerTexts';
import { Touchable } from '../../../ui/buttons/Touchable';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { CARD, DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CornerBadge } from './CornerBadge';
import { wholeRupees } from './wholeRupees';

/** A living deposit. */
export function FDCard({ data }: { data: FdAccount }) {
  const navigation = useNavigation();
  const amount = wholeRupees(data.initialDepositAmount);
  const createdOn = getFdDate(data.initialFdCreationDate);
  const open = () => {
    EventLogger.actionEvent({ action: 'FDCardClicked', pageName: 'MyFDPage' });
    navigation.navigate('YourFDDetailsScreen', { data });
  };
  return (
    <Touchable onPress={open} style={styles.card}>
      {data.recentlyRenewed && (
        <CornerBadge text="Renewed" color={THEME.state_success} backgroundColor={THEME.bg_tint_green} />
      )}
      <DepositPicture />
      <View style={styles.texts}>
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
          FD Amount
        </VynText>
        {amount === undefined ? (
          <VynText size="xl" fontStyle="bold" textAlign="left">
            -
          </VynText>
        ) : (
          <MoneyComp amount={amount} hideSuperScript size="xl" />
        )}
        {createdOn !== '-' && (
          <VynText size="xxs" color={THEME.text_gray} textAlign="left">
            {`Created on ${createdOn}`}
          </VynText>
        )}
        {data.accountNo && (
          <View style={styles.pill}>
            <VynText size="xxs" fontStyle="semiBold" numberOfLines={1}>
              {`FD ID: ${data.accountNo}`}
            </VynText>
          </View>
        )}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...CARD,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xxs },
  pill: {
    maxWidth: '100%',
    marginTop: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.bg_primary_background,
  },
});
