/*
 * Lists the cohort's reasons for a fixed deposit, each with an icon, under a title that names the
 * applicant's bank.
 */
import { StyleSheet, View } from 'react-native';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { TitleComponent } from '../../../shared/decision/offer/TitleComponent';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { Cohort } from './LongFormCohortData';

/**
 * Each text also serves as the React key of its row, so the texts within one cohort must differ.
 */
export function WhyFDComponent({ whyFd }: { whyFd: Cohort['WhyFd'] }) {
  // Subscribes to the bank code alone. While there is none, the title leaves it out instead of
  // printing "null" or "undefined".
  const bankCode = useSession((data) => data.bankCode);
  return (
    <View style={styles.block}>
      <TitleComponent text={`Why FD for your ${bankCode ?? ''} Quorvel credit card`} />
      {whyFd.map(({ icon, text }) => (
        <View key={text} style={styles.row}>
          <RoundIcon name={icon} />
          <VynText size="xs" textAlign="left" style={styles.text}>
            {text}
          </VynText>
        </View>
      ))}
    </View>
  );
}

/**
 * The text takes the width left beside the icon, so long reasons wrap inside the row.
 */
const styles = StyleSheet.create({
  block: { width: SCREEN_WIDTH * 0.8, gap: DIMENSIONS.SPACING.r },
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  text: { flex: 1, lineHeight: 20 },
});
