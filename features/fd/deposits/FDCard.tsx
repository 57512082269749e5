/*
 * Shows an opened deposit as a card with its amount, creation date and number, and opens the
 * details page when pressed. The amount passes through wholeRupees and the date through getFdDate,
 * and the card handles the value that each of them gives for unknown input.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { FdAccount } from '../../../shared/fd/deposits';
import { getFdDate } from '../../../shared/fd/fdBannerTexts';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DepositCard } from './DepositCard';
import { wholeRupees } from './wholeRupees';

/**
 * Passed to DepositCard if the deposit was recently renewed. Otherwise the badge is undefined, and
 * the card drops both the badge and the extra space above the texts.
 */
const renewed = {
  text: 'Renewed',
  color: THEME.state_success,
  backgroundColor: THEME.bg_tint_green,
};

export function FDCard({ data }: { data: FdAccount }) {
  const navigation = useNavigation();
  // Undefined if there is no usable amount. The card then shows a dash, so that the label "FD
  // Amount" doesn't stand alone.
  const amount = wholeRupees(data.initialDepositAmount);
  // A result of "-" means that there is no date to show, and the line "Created on" is left out.
  const createdOn = getFdDate(data.initialFdCreationDate);
  const open = () => {
    EventLogger.actionEvent({ action: 'FDCardClicked', pageName: 'MyFDPage' });
    // The whole deposit travels in the parameters, and the details page displays it from there.
    navigation.navigate('YourFDDetailsScreen', { data });
  };
  return (
    <DepositCard badge={data.recentlyRenewed ? renewed : undefined} onPress={open}>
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
    </DepositCard>
  );
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    marginTop: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.bg_primary_background,
  },
});
