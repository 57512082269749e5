/*
 * Builds a congratulation page from a prize: large picture or number of points, a sentence naming
 * the prize, and the code if there is one. Points are worded differently from other prizes, which
 * `kindOf` decides. The page scrolls, and confetti is rendered after it and so lies on top. Both
 * the "Done" button and the modal layer report closing through `closeModal`; the parent owns the
 * visibility.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { shareReferral } from '../../../shared/sharing/shareReferral';
import { tinted, VynButton } from '../../../ui/buttons/VynButton';
import { Confetti } from '../../../ui/Confetti';
import { ModalLayer } from '../../../ui/sheets/ModalLayer';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';
import { CopyCode } from './CopyCode';
import { HeaderImage } from './HeaderImage';
import { kindOf, type Prize } from './Prize';

interface JackpotModalProps {
  isVisible: boolean;
  closeModal: () => void;
  data: Prize | null;
  /** True to show a button that invites friends to the app. */
  showReferral?: boolean;
  /**
   * Extends the sentence with " in" and the name; without it, the sentence ends after the prize.
   */
  campaignName?: string;
}

/** Congratulates the customer on a prize, in a full-screen modal. */
export function JackpotModal({ isVisible, closeModal, data, showReferral, campaignName }: JackpotModalProps) {
  const prize = useLastNonNull(data);
  // The insets are added to a padding of 24, so that the content keeps clear of the status bar and
  // the home indicator: an inset of 47 gives 71.
  const { top, bottom } = useInsets();
  // Comes after both hooks, since a hook behind an early return would break React's fixed hook
  // order.
  if (!prize) return null;
  const { stampName, stampDesc, couponCode } = prize;
  // For points, the sentence says "reward points" and the description is left out. Other prizes
  // use `stampName`, or "a prize" if it is undefined.
  const isPoints = kindOf(prize).shows === 'points';
  // The suffix F2 is the alpha channel, 242 / 255, so the backdrop is about 95% opaque.
  return (
    <ModalLayer
      fills
      isVisible={isVisible}
      onClose={closeModal}
      label="You have won a prize"
      entrance="fade"
      backdropColor={`${THEME.bg_black}F2`}
    >
      <ScrollView
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}
      >
        <HeaderImage prize={prize} />
        <VynText size="xl" fontStyle="bold" color="white" accessibilityRole="header" style={styles.text}>
          Congratulations!
        </VynText>
        <VynText size="m" color="white" style={styles.text}>
          {`You have won ${(isPoints ? 'reward points' : stampName) ?? 'a prize'}${campaignName ? ` in ${campaignName}` : ''}.`}
        </VynText>
        {!isPoints && stampDesc && (
          <VynText color="white" style={styles.text}>
            {stampDesc}
          </VynText>
        )}
        {couponCode && <CopyCode code={couponCode} />}
        <View style={styles.buttons}>
          <VynButton text="Done" onPress={closeModal} />
          {showReferral && (
            <VynButton
              text="Invite your friends"
              {...tinted}
              onPress={() => shareReferral('share', null, null, false)}
            />
          )}
        </View>
      </ScrollView>
      <Confetti height={SCREEN_HEIGHT} />
    </ModalLayer>
  );
}

/**
 * `flexGrow` stretches short content to the full page, which lets `justifyContent` centre it
 * vertically; longer content grows past the page and scrolls.
 */
const styles = StyleSheet.create({
  page: { width: SCREEN_WIDTH, flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
  text: { width: DIMENSIONS.CONTAINER_WIDTH, lineHeight: 30 },
  buttons: { gap: DIMENSIONS.SPACING.sm, marginTop: DIMENSIONS.SPACING.l },
});
