/*
 * Lays out one step of the KYC: an optional step indicator beside a column with status label,
 * title and card. The status is read from the store under the key `kycMode` and translated once
 * into a card state, which the indicator, label, title colour and card all share.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CardBox } from './CardBox';
import { CardStatusLabel } from './CardStatusLabel';
import type { CardMode } from './cards';
import { StepIndicator } from './StepIndicator';
import { UIConfig } from './UIConfig';
import { useKycCards } from './useKycCards';

interface CardSectionProps {
  kycMode: CardMode;
  /** Number of this step of the KYC, starting at 1. */
  index: number;
  cardList: readonly string[];
}

export function CardSection({ kycMode, index, cardList }: CardSectionProps) {
  const status = useKycCards((page) => page[kycMode]);
  // Both values are passed to `CardBox`: the card state is coarser, while the raw status tells
  // apart cases such as APPOINTMENT_BOOKED and OUTSIDE_WORKING_HOURS.
  const cardStatus = UIConfig.KYC_CARD_MAP[kycMode][status];
  // A single card needs no step number, so the indicator is left out and side margins are added.
  const isAlone = cardList.length === 1;
  return (
    <View style={styles.section}>
      {!isAlone && <StepIndicator cardStatus={cardStatus} index={index} cardlist={cardList} />}
      <View style={[styles.card, isAlone && styles.alone]}>
        <CardStatusLabel cardStatus={cardStatus} />
        <VynText
          size="m"
          fontStyle="semiBold"
          textAlign="left"
          color={cardStatus === 'INACTIVE' ? THEME.text_inactive : THEME.text_black}
          accessibilityRole="header"
        >
          {UIConfig.HEADER[kycMode]}
        </VynText>
        <CardBox kycMode={kycMode} cardStatus={cardStatus} cardKycStatus={status} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { width: '90%', alignSelf: 'center', flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  card: { flex: 1, gap: DIMENSIONS.SPACING.s, paddingBottom: DIMENSIONS.SPACING.l },
  alone: { marginHorizontal: 20 },
});
