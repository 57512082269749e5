/*
 * Tells the applicant the revised credit limit and waits for a single confirmation. The amount and
 * the function that leads on come from the route parameters, while the name on the pictured card
 * comes from the session. The page only displays these values: it sends no request and stores
 * nothing, so the new limit must be settled before the page opens.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { useInsets } from '../../../ui/useInsets';
import { VynText } from '../../../ui/VynText';

/** Page with the new credit limit after the bank has changed it. */
export default function RevisedOffer() {
  const navigation = useNavigation();
  // The empty object lets the page render even without route parameters. `revisedCreditLimit` is
  // then undefined, and "Okay" opens `StatusScreen`.
  const { revisedCreditLimit, goToOfferScreen } = useParams('RevisedOffer') ?? {};
  // The inset is added to the padding of the scrolled content, so an inset of 44 puts the card 44
  // plus `SPACING.l` below the top. The card starts clear of a notch this way, and the space
  // scrolls away with the content.
  const { top } = useInsets();
  const firstName = useSession((data) => data.embosserNameLine1);
  const lastName = useSession((data) => data.embosserNameLine2);

  // `goToOfferScreen` is missing after the page was reloaded in a browser, because route parameters can't store
  // functions. `StatusScreen` then finds the next page.
  const goOn = () => (goToOfferScreen ? goToOfferScreen() : navigation.navigate('StatusScreen'));
  // The background is black, so the status bar needs light content and each text sets a light
  // colour of its own. A new text without a colour might not be readable here.
  return (
    <Screen
      navigation={navigation}
      showStatusBar={false}
      barStyle="light-content"
      screenBgColor={THEME.bg_black}
      footer={<VynButton text="Okay" onPress={goOn} />}
    >
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.page, { paddingTop: top + DIMENSIONS.SPACING.l }]}
      >
        <View style={styles.card}>
          <QuorvelFront firstName={firstName} lastName={lastName} />
        </View>
        <PageTitle size="l" fontStyle="bold" color="white" style={styles.text}>
          Your credit limit has to be revised!
        </PageTitle>
        <VynText color="white" style={styles.text}>
          Since you have recently availed of a credit-based product from Federal Bank, we need to revise your
          credit limit as follows
        </VynText>
        <View style={styles.limit}>
          <VynText color="white">Your Revised Credit Limit</VynText>
          <MoneyComp amount={revisedCreditLimit} hideSuperScript size="t36" textColor={BRIGHT_BLUE} />
        </View>
        <BrandAndBankContainer logoColor="white" bankLogoSize={BANK_LOGO} />
      </ScrollView>
    </Screen>
  );
}

/** Lighter blue, because the normal blue is hard to read on a black background. */
const BRIGHT_BLUE = '#8FA6FF';
/**
 * Defined outside the component, so that each render passes the same object to
 * `BrandAndBankContainer`.
 */
const BANK_LOGO = { width: 96, height: 40 };
/**
 * In `card`, `perspective` comes before the rotations because transforms build on each other in
 * order; it gives the tilt its depth, and without it the card would only look squeezed. Transforms
 * don't change the layout, so the fixed height reserves the room for the tilted card: 272 on a
 * screen 800 high.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  card: {
    height: SCREEN_HEIGHT * 0.34,
    justifyContent: 'center',
    transform: [{ perspective: 800 }, { rotateX: '10deg' }, { rotateY: '-20deg' }, { rotateZ: '5deg' }],
  },
  text: { width: SCREEN_WIDTH * 0.85, lineHeight: 23 },
  limit: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignItems: 'center',
    padding: DIMENSIONS.SPACING.r,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: THEME.text_white,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
});
