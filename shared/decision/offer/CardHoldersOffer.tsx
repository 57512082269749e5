/*
 * Arranges the offer page from top to bottom: the animated card, the credit limit, the caller's
 * own parts, a panel for each benefit, and the brand footer. The component keeps no state and
 * fetches nothing. The caller supplies the limit, the loading flag and the footer buttons, and can
 * control and observe the scrolling through `scroller` and `onScrollBeginDrag`.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { BrandAndBankFooter } from '../../../ui/branding/BrandAndBankFooter';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AnimatingQuorvel } from './AnimatingQuorvel';

/**
 * One panel in the list of benefits, with the icon on the left and the two texts beside it.
 */
export interface Benefit {
  icon: IconName;
  /**
   * Bold heading, which shrinks to fit on one line. It is also the React key, so two benefits on a
   * page must not have the same heading.
   */
  text: string;
  /**
   * Smaller text below the heading. It is cut off after three lines.
   */
  subText2: string;
}

interface CardHoldersOfferProps {
  isLoading: boolean;
  /**
   * Undefined while no valid limit is known. The value goes to `MoneyComp` as it is.
   */
  limit: number | undefined;
  benefits: readonly Benefit[];
  /** Other parts of the offer, shown below the credit limit. */
  children?: ReactNode;
  /**
   * Buttons in the footer. The applicant can only leave the page with these buttons, because the back button does
   * nothing.
   */
  footer: ReactNode;
  /**
   * Gives the caller the inner `ScrollView`, for example to scroll to a certain part of the offer.
   */
  scroller?: Ref<ScrollView>;
  /**
   * Called when the customer starts to drag the page, but not when code scrolls it through
   * `scroller`.
   */
  onScrollBeginDrag?: () => void;
}

/** Layout of the page with the bank's offer, after the bank has approved the application. */
export const CardHoldersOffer = ({
  isLoading,
  limit,
  benefits,
  children,
  footer,
  scroller,
  onScrollBeginDrag,
}: CardHoldersOfferProps) => (
  <Screen
    navigation={useNavigation()}
    onBackPress={() => true}
    isLoading={isLoading}
    statusBgColor={THEME.bg_primary_background}
    screenBgColor={THEME.bg_primary_background}
    footer={footer}
  >
    <ScrollView
      tabIndex={0}
      ref={scroller}
      onScrollBeginDrag={onScrollBeginDrag}
      contentContainerStyle={styles.page}
    >
      <View style={styles.card}>
        <AnimatingQuorvel />
      </View>
      <View style={styles.limit}>
        <VynText color={THEME.text_body_main}>Your credit limit</VynText>
        <MoneyComp amount={limit} hideSuperScript size="t36" />
      </View>
      {children}
      {benefits.map(({ icon, text, subText2 }) => (
        <View key={text} style={styles.benefit}>
          <RoundIcon name={icon} size={48} />
          <View style={styles.texts}>
            <View style={styles.tag}>
              <VynText size="xxxs" fontStyle="semiBold" color="primary">
                Benefits
              </VynText>
            </View>
            <VynText size="s" fontStyle="bold" textAlign="left" numberOfLines={1} adjustsFontSizeToFit>
              {text}
            </VynText>
            <VynText size="xxs" textAlign="left" numberOfLines={3} color={THEME.text_body_main}>
              {subText2}
            </VynText>
          </View>
        </View>
      ))}
      <BrandAndBankFooter />
    </ScrollView>
  </Screen>
);

/**
 * The card is as wide as the screen, although the column around it has its own width, because the
 * animation clips whatever leaves its box. The animation fills its parent, so the parent needs a
 * fixed height: on a screen 800 points high, the box gets 240 points and the card 88% of that,
 * about 211.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  card: { width: SCREEN_WIDTH, alignSelf: 'center', height: SCREEN_HEIGHT * 0.3 },
  limit: { alignItems: 'center', marginBottom: DIMENSIONS.SPACING.s },
  benefit: { ...PANEL_STYLE, flexDirection: 'row', gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: DIMENSIONS.SPACING.s,
    paddingVertical: DIMENSIONS.SPACING.xxs,
    borderRadius: 8,
    backgroundColor: THEME.bg_blue_tint,
  },
});
