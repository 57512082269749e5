/*
 * Lays out the top of the "My EMI" page: a coloured block with the figures and links, then the
 * section passed as `children`, then the convertible transactions. The figures, the charges link
 * and the transactions read separate queries, so one that is slow or fails doesn't hold back the
 * others. No state is kept here; pressing a link calls back to the page, which opens the drawer or
 * the introduction.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { emiCharges } from '../../../shared/emi/emiCharges';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { EligibleTransactionsSection } from './EligibleTransactionsSection';

interface EmiDashBoardTopSectionProps {
  navigation: Pick<AppNavigation, 'navigate'>;
  /**
   * Despite its name, the page passes a callback that only opens the drawer; closing is handled
   * where the drawer is rendered. The same goes for `showHideStory`.
   */
  showHideChargesDrawer: () => void;
  showHideStory: () => void;
  /** Section that suggests converting the bill to EMIs. */
  children: ReactNode;
}

/** Shows the total of the EMIs, a link to the charges, and the transactions that can be converted to EMIs. */
export const EmiDashBoardTopSection = ({
  navigation,
  showHideChargesDrawer,
  showHideStory,
  children,
}: EmiDashBoardTopSectionProps) => (
  <View style={styles.sections}>
    <View style={styles.ground}>
      <Summary />
      <View style={styles.links}>
        <ChargesLink onPress={showHideChargesDrawer} />
        <TopLink icon="help-outline" text="How EMIs work" onPress={showHideStory} />
      </View>
    </View>
    {children}
    <EligibleTransactionsSection navigation={navigation} />
  </View>
);

/**
 * Shows the number and total of the EMIs, or asterisks in their place if the request failed, so
 * the block keeps its layout.
 */
function Summary() {
  const { data, isLoading, hasFailed } = emiSummary.useData();
  // Having neither data nor a failure also counts as loading, so the asterisks don't flash up
  // before the first request starts.
  if (isLoading || (!data && !hasFailed)) return <Skeleton style={styles.loading} />;
  // Drops older data after a failure, so that outdated figures don't pass for current ones.
  const known = hasFailed ? undefined : data;
  // The fallbacks use `??` and not `||`, because 0 is a valid figure: a customer without active
  // EMIs sees "0", and "**" appears only if the number is missing.
  return (
    <View style={styles.figures}>
      <View style={styles.figure}>
        <VynText size="xxs" color="white">
          Active EMIs
        </VynText>
        <VynText size="xl" fontStyle="bold" color="white">
          {known?.activeEmi ?? '**'}
        </VynText>
      </View>
      <View style={styles.figure}>
        <VynText size="xxs" color="white">
          Total amount
        </VynText>
        <MoneyComp
          amount={known?.totalEmiAmount ?? '****'}
          size="xl"
          textColor={THEME.text_white}
          adjustsFontSizeToFit
          numberOfLines={1}
        />
      </View>
    </View>
  );
}

/** Link to the EMI charges. Hidden until the charges are loaded. */
function ChargesLink({ onPress }: { onPress: () => void }) {
  // Missing data and an empty `installment` list both give undefined here and hide the link, so it
  // can't open a drawer that has no plan to show.
  const hasPlan = emiCharges.useData(({ data }) => data?.installment[0] !== undefined);
  return hasPlan ? <TopLink icon="receipt" text="EMI charges" onPress={onPress} /> : null;
}

/**
 * Both links have `flex: 1`: together they share the row equally, and if the charges link is
 * hidden, the other takes the full width.
 */
const TopLink = ({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.link}>
    <Icon name={icon} size={18} color={THEME.text_white} />
    <VynText size="xxs" fontStyle="semiBold" color="white" numberOfLines={1}>
      {text}
    </VynText>
  </Touchable>
);

/**
 * The background of `link` appends two hex digits to the white as its opacity: 24 is 36 of 255,
 * about 14%. This needs `THEME.bg_white` to be a six-digit hex colour.
 */
const styles = StyleSheet.create({
  sections: { gap: DIMENSIONS.SPACING.m },
  ground: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.m,
    paddingBottom: DIMENSIONS.SPACING.r,
    borderBottomLeftRadius: DIMENSIONS.BORDER_RADIUS_3,
    borderBottomRightRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.tabs_top_primary,
  },
  loading: { width: DIMENSIONS.CONTAINER_WIDTH, height: 48, opacity: 0.3 },
  figures: { flexDirection: 'row', width: DIMENSIONS.CONTAINER_WIDTH },
  figure: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  links: { flexDirection: 'row', width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm },
  link: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    gap: DIMENSIONS.SPACING.s,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: `${THEME.bg_white}24`,
  },
});
