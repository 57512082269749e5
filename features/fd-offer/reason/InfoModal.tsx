/*
 * Shows a sheet with a title, a list of points and a footnote, all looked up in `contents` by the
 * `type` that the page passes in. The page owns the open state: `Buttons` supplies the type, and
 * `closeModal` has to clear it. The points come from functions that run on each render, because
 * one of them contains an amount from `FdDetailsState`.
 */
import { StyleSheet, View } from 'react-native';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * A function, not a constant, so that the amount is read from the config when the sheet renders. A
 * constant would keep the amount from the moment this module was loaded. Each point is also its
 * React key, so no two points may be the same.
 */
const featuresOfTheCard = () => [
  'Open an FD, get an assured credit card for free.',
  `Option to get Lifetime free Metal Card by making FD of ${getMoney(FdDetailsState.config.metalStatus.amountRequiredToUnlock, true)} or more. Zero fees - no joining or annual fees`,
  'Enjoy 5X rewards on your card and redeem them instantly via our App- first time in India! Take advantage of attractive discounts with our various merchant tie-ups like Swiggy, Yatra, Ola, 1MG, etc*',
  'Take control of your card. Set or reset your card PIN / Enable online transactions and contactless payments / Pay bill and manage the card through our smart Quorvel App',
  'Ease your burden of payments by converting your purchases to EMI',
  'Convenience and banking in your control - Use our super cool features like swipe-to-pay and avoid hassles of OTP.',
];

const reasonsForAnFd = () => [
  'With an FD, you can get a card without a credit score or proof of income.',
  'The FD money stays yours. The bank keeps it in your name and pays you interest.',
  'Pay every card bill on time to improve your credit score.',
  'You can close your FD at any time. The bank will first take your card dues from the FD money.',
];

/**
 * The keys define `InfoType`. Each entry needs the same three fields, because `InfoModal` reads
 * them without knowing which entry it got.
 */
const contents = {
  whyFd: { title: 'Why FD?', pointsOf: reasonsForAnFd, footnote: '' },
  features: {
    title: 'Card Features',
    pointsOf: featuresOfTheCard,
    footnote: '*TnC apply / Merchant offers are subject to changes',
  },
};
export type InfoType = keyof typeof contents;

interface InfoModalProps {
  /**
   * Null while no sheet is open.
   */
  type: InfoType | null;
  isVisible: boolean;
  /**
   * Called by the "Got it" button and by the `Drawer`. It must make `isVisible` false, because
   * nothing in here hides the sheet.
   */
  closeModal: () => void;
}

/** Lists the advantages of a fixed deposit or of the card. */
export function InfoModal({ type, isVisible, closeModal }: InfoModalProps) {
  // `type` is already null during the closing animation, so the sheet keeps showing the last content.
  const shown = useLastNonNull(type);
  // True until a button has been pressed for the first time. The hook above has to stay before
  // this return, because React needs the same hooks in each render.
  if (!shown) return null;
  const { title, pointsOf, footnote } = contents[shown];
  return (
    <Drawer isVisible={isVisible} closeModal={closeModal} label={title} propagateSwipe>
      <DrawerMarker />
      <SheetScroll
        footer={
          <View style={styles.footer}>
            <VynButton text="Got it" onPress={closeModal} />
          </View>
        }
      >
        <View style={styles.content}>
          <VynText size="l" fontStyle="bold" accessibilityRole="header">
            {title}
          </VynText>
          {pointsOf().map((point) => (
            <View key={point} style={styles.point}>
              <View style={styles.dot} />
              <VynText textAlign="left" style={styles.text}>
                {point}
              </VynText>
            </View>
          ))}
          {footnote !== '' && (
            <VynText size="xxxs" color={THEME.text_gray}>
              {footnote}
            </VynText>
          )}
        </View>
      </SheetScroll>
    </Drawer>
  );
}

/**
 * The radius is half of this size, which makes the dot round. With a line height of 21, the middle
 * of the first line is at 10.5; the top margin of 8 puts the middle of the dot at 8 + 3 = 11.
 */
const DOT = 6;
const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
  point: { flexDirection: 'row', gap: DIMENSIONS.SPACING.sm },
  dot: {
    width: DOT,
    height: DOT,
    marginTop: 8,
    borderRadius: DOT / 2,
    backgroundColor: THEME.waitlist_blue,
  },
  text: { flex: 1, lineHeight: 21 },
  footer: { paddingTop: DIMENSIONS.SPACING.sm },
});
