/*
 * Turns the state of the shared deposits query into one of three contents: a retry message, a
 * loading skeleton or the header for the loaded accounts. For loaded accounts, `totalDeposit`
 * first reduces the list to one amount, and `getFdCardHeaderText` then picks the content from that
 * amount. The texts and the arrow open the deposits page in all three states.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { DepositIllustration } from '../../../shared/card/banners/bannerPictures';
import { deposits, type FdAccount } from '../../../shared/fd/deposits';
import { BannerStatus, BannerType, getFDBannerType, totalOf } from '../../../shared/fd/fdBannerTexts';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BannerButton } from './BannerButton';
import { BannerTexts } from './BannerTexts';
import { FeatureBanner } from './FeatureBanner';

/** Shows the total of the customer's fixed deposits, or "Processing" while the bank is opening the first one. */
export function LiteBanner({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // `hasFailed` is checked before `accounts` in the content below, so after a failure the retry
  // message is shown even if accounts are still at hand. The three conditions exclude each other,
  // so exactly one content is rendered.
  const { data: accounts, hasFailed } = deposits.useData();
  const open = () => navigation.navigate('MyFDPage');
  return (
    <FeatureBanner
      heading="My Fixed Deposit"
      picture={<DepositIllustration />}
      onPress={open}
      onArrowPress={open}
      arrowLabel="Open my fixed deposits"
      action={hasFailed && <BannerButton text="Retry" onPress={deposits.fetchIfNeeded} />}
    >
      {hasFailed && <BannerTexts title="We couldn’t load your FDs" text="Please try again." />}
      {!hasFailed && !accounts && (
        <View role="status" aria-busy aria-label="Loading" style={styles.loading}>
          <Skeleton style={styles.line} />
          <Skeleton style={styles.amount} />
        </View>
      )}
      {!hasFailed && accounts && getFdCardHeaderText(totalDeposit(accounts))}
    </FeatureBanner>
  );
}

/**
 * Uses the maturity amount from `getFDBannerType` for the `FED_FD_BANNER` type and the sum from
 * `totalOf` for the other types. For example, with a maturity amount of 5300 and a sum of 5000,
 * that type gives 5300 and another type gives 5000.
 */
function totalDeposit(accounts: FdAccount[]): number {
  const { banner, maturityAmount } = getFDBannerType(accounts);
  return banner === BannerType.FED_FD_BANNER ? maturityAmount : totalOf(accounts);
}

/**
 * Read once when the module loads. `badgeColor` is applied as a style of the badge, whereas
 * `textColor` is passed as a plain colour.
 */
const { textColor, badgeColor } = BannerStatus.PENDING.style;

/**
 * The amount alone decides the content: 5000 shows the total, and 0 falls through to the badge.
 * The list of accounts isn't consulted again here.
 */
function getFdCardHeaderText(total: number) {
  if (total > 0)
    return (
      <>
        <VynText size="xxs" color={THEME.text_body_main} textAlign="left">
          Total Fixed Deposit
        </VynText>
        <MoneyComp amount={total} size="l" adjustsFontSizeToFit numberOfLines={1} />
      </>
    );
  return (
    <>
      <VynText fontStyle="semiBold" textAlign="left">
        Your Fixed Deposit Creation is
      </VynText>
      <View style={[styles.badge, badgeColor]}>
        <VynText size="xxs" fontStyle="bold" color={textColor}>
          Processing
        </VynText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  loading: { gap: DIMENSIONS.SPACING.s },
  line: { width: 120, height: 14 },
  amount: { width: 150, height: 26 },
  badge: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
});
