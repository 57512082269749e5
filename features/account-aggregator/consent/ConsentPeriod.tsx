/*
 * Puts the consent's header text on a line that can be pressed, and hides the two rows with the
 * details until the customer opens it. The texts arrive ready to display in `textData`.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { ConsentTexts } from '../finvu/consentTexts';
import { Folded } from './Folded';

/** Shows for how long and how often the account data may be fetched. */
export const ConsentPeriod = ({ textData }: { textData: ConsentTexts }) => (
  <Folded
    line={
      <VynText fontStyle="bold" textAlign="left">
        {textData.consentHeaderText}
      </VynText>
    }
  >
    <Row icon="refresh" {...textData.frequency} />
    <Row icon="calendar-today" {...textData.dataTimeRange} />
  </Folded>
);

/**
 * `header` and `subText` have the same names as the fields of `frequency` and `dataTimeRange`,
 * because `ConsentPeriod` spreads those objects into the row. Renaming one here means renaming it
 * there too.
 */
interface RowProps {
  icon: IconName;
  header: string;
  subText: string;
}

const Row = ({ icon, header, subText }: RowProps) => (
  <View style={styles.row}>
    <RoundIcon name={icon} />
    <View style={styles.texts}>
      <VynText size="xxs" fontStyle="medium" textAlign="left">
        {header}
      </VynText>
      <VynText size="xxxs" color="inactive" textAlign="left">
        {subText}
      </VynText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  texts: { flex: 1, gap: 2 },
});
