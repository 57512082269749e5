/*
 * Draws a biller's logo beside its name, with a column of small texts below the name. It keeps no
 * state; everything comes from the props.
 */
import { StyleSheet, View } from 'react-native';
import type { Biller } from '../../shared/bills/Bill';
import { OperatorLogo } from '../../shared/bills/OperatorLogo';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

interface BillerHeaderProps {
  /**
   * `billerId` is left out because the row needs only the name and the icon, so a caller without
   * an id can use it too.
   */
  biller: Omit<Biller, 'billerId'>;
  /** Texts below the biller's name, such as the customer's account number. */
  lines?: readonly string[];
}

/**
 * The texts in `lines` must differ from each other, because each one is also its React key. An
 * empty biller name is replaced as well, since `||` is used.
 */
export const BillerHeader = ({ biller: { billerName, itemIconUrl }, lines = [] }: BillerHeaderProps) => (
  <View style={styles.row}>
    <OperatorLogo operatorLogoUri={itemIconUrl} size={48} />
    <View style={styles.texts}>
      <VynText size="s" fontStyle="bold" textAlign="left">
        {billerName || 'Name not available'}
      </VynText>
      {lines.map((line) => (
        <VynText key={line} size="xxs" textAlign="left" color={THEME.text_body_main}>
          {line}
        </VynText>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
