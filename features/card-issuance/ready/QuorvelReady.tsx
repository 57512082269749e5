/*
 * Shows the customer's new card, collects two consents and then activates the card. The button
 * starts `activate`, whose outcome decides between the confirmation dialog, the SIM page, the bank
 * account verification and staying here for another try. The dialog depends on the outcome and on
 * the card status in the session, so it also opens when the status changes later. Both ways to the
 * status page go through `leave`, which ends the migration flow before navigating.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getProductType } from '../../../core/helpers/product';
import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import type { ProductType } from '../../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { setMigrationFlag } from '../../../shared/fd/migrationScreen';
import { ScreenRecordGuard } from '../../../shared/launch/guards/ScreenRecordGuard';
import { getChannelsAndVendors } from '../../../shared/launch/router/getChannelsAndVendors';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { SquareCheckBox } from '../../../ui/forms/SquareCheckBox';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { type Activation, activateVirtualCard } from './activateVirtualCard';
import { getFullBankName } from './getFullBankName';
import { VirtualCardModal } from './VirtualCardModal';

const pageName = 'Page_CardReady';

/** Page on which the customer activates a new virtual card, after agreeing to two consents. */
export default function QuorvelReady() {
  const navigation = useNavigation();
  const riskType = useParams('QuorvelReady')?.riskType;
  const firstName = useSession((data) => data.embosserNameLine1);
  const lastName = useSession((data) => data.embosserNameLine2);
  // Stays undefined until the product type has been read. Until then the page shows its loading
  // state and `activate` does nothing.
  const [productType, setProductType] = useState<ProductType>();
  const [vcActivationConsent, setVcActivationConsent] = useState(false);
  const [controlsConsent, setControlsConsent] = useState(false);
  const [activation, setActivation] = useState<Activation>();
  const isActive = useSession((data) => data.cardStatus[0]) === 'ACTIVE';
  // Keeps the status from the first render, since `useState` ignores later arguments. If the card
  // was inactive then and is active now, it was activated in between. If it was already active,
  // only the outcome 'DONE' can open the dialog.
  const [wasActive] = useState(isActive);
  const { isBusy, run } = useTask();
  /**
   * True if the card was activated on this page. Also checks `isActive`, because the response to the activation can get
   * lost.
   */
  const isDone = activation === 'DONE' || (isActive && !wasActive && activation !== 'SIM_FIRST');
  const isRisky = riskType === 'HIGH';
  const bank = getFullBankName();

  useEffect(() => {
    // Screen recording stays blocked after this page, because the next pages also show the card.
    ScreenRecordGuard.forbidScreenRecord();
    // A failed lookup falls back to 'UNSECURED'. Without a fallback, `productType` would stay
    // undefined and the page would load forever.
    getProductType().then(setProductType, () => setProductType('UNSECURED'));
  }, []);

  useFocusEffect(() => {
    analytics.event(pageName);
    postHogCapture.screen({ pageName });
  });

  /**
   * Resets `isMigrationFlow` and opens the next page. `isMigrationFlow` can't be reset earlier, because the texts on
   * this page depend on it.
   */
  const leave = (route: 'SimVcActivated' | 'StatusScreen') => () => {
    setMigrationFlag();
    navigation.navigate(route);
  };
  // Runs as a task, so `isBusy` can cover the page while the request is under way. The callback
  // returns a function when the customer has to go to another page, and nothing when they stay.
  const activate = () =>
    run(async () => {
      if (!productType) return;
      analytics.event('Action_ActivateVirtualCard');
      const outcome = await activateVirtualCard(productType);
      // Must be stored even when another page follows: the session already says ACTIVE after
      // 'SIM_FIRST', and only this value keeps `isDone` false then.
      setActivation(outcome);
      // `leave` returns a function, so this hands the navigation to `run` and doesn't navigate
      // yet.
      if (outcome === 'SIM_FIRST') return leave('SimVcActivated');
      // 'DONE' and 'FAILED' end here. The first shows the dialog through `isDone`, and the second
      // leaves the consents ticked for another try.
      if (outcome !== 'BANK_ACCOUNT_FIRST') return;
      // Looks up the way to the verification while the task is still running, so that only the
      // navigation itself is left for the returned function.
      const openWay = await getChannelsAndVendors();
      return () => openWay(navigation);
    });
  // Customers with the risk type 'HIGH' go on to the status page without pressing "Done". The
  // condition waits for `isBusy` to end, so the running task is finished first.
  useFocusedTimeout(0, leave('StatusScreen'), isDone && isRisky && !isBusy);

  // Logs the press before leaving. The second pair of parentheses is needed because `leave` only
  // builds the function that navigates.
  const finish = () => {
    EventLogger.actionEvent({ pageName, action: 'Action_ActivateVirtualCard_Modal' });
    leave('StatusScreen')();
  };

  // Derived on each render, so unticking either box turns the button off again. With one of two
  // boxes ticked, the result is false.
  const canActivate = vcActivationConsent && controlsConsent;
  // The loading state also covers a finished activation with high risk, until the status page
  // opens. The dialog isn't mounted before `productType` is known, because it needs that value to
  // choose its texts.
  return (
    <Screen
      navigation={navigation}
      isLoading={isBusy || !productType || (isDone && isRisky)}
      // The back button does nothing, because the customer can't use the app until the card is active.
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.tabs_top_primary}
      footer={
        <>
          <Consent
            text={`I wish to activate my Virtual Card and receive the physical copy of my ${bank} Quorvel Co-branded Credit Card on my Communication address.`}
            isChecked={vcActivationConsent}
            onChange={setVcActivationConsent}
          />
          <Consent
            text="I confirm to receive credit card statements within the Quorvel App"
            isChecked={controlsConsent}
            onChange={setControlsConsent}
          />
          <VynButton
            text="Get Your Quorvel"
            type={canActivate ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            {...(canActivate ? onDark.active : onDark.inactive)}
            borderRadius={8}
            width="auto"
            onPress={activate}
          />
        </>
      }
    >
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.face}>
          <QuorvelFront firstName={firstName} lastName={lastName} />
        </View>
        <View style={styles.title}>
          <PageTitle size="xxl" fontStyle="bold" color={THEME.bg_blue_tint}>
            Congratulations
          </PageTitle>
          <VynText size="s" color="white">
            {`Your ${bank} Quorvel credit card is ready`}
          </VynText>
        </View>
        <BrandAndBankContainer
          logoColor="white"
          brandLogoSize={{ width: 50, height: 40 }}
          bankLogoSize={{ width: 80, height: 40 }}
        />
      </ScrollView>
      {productType && <VirtualCardModal isVisible={isDone} productType={productType} onDone={finish} />}
    </Screen>
  );
}

interface ConsentProps {
  text: string;
  isChecked: boolean;
  onChange: (isChecked: boolean) => void;
}

/**
 * The text is passed to the check box as its label and is also drawn beside it, so both must stay
 * the same. The consents appear in the order in which they are rendered, and the tests rely on
 * this when they press the first or second box.
 */
const Consent = ({ text, isChecked, onChange }: ConsentProps) => (
  <View style={styles.consent}>
    <SquareCheckBox
      size={20}
      label={text}
      isChecked={isChecked}
      onChange={onChange}
      CheckBoxStyle={styles.box}
    />
    <VynText size="xxs" color="white" textAlign="left" style={styles.consentText}>
      {text}
    </VynText>
  </View>
);

/** Colors of the buttons. The default blue isn't visible on this page's dark background. */
const onDark = {
  active: { color: THEME.bg_white, textColor: THEME.tabs_top_primary },
  inactive: { color: '#FFFFFF26', textColor: '#FFFFFFB3' },
};

/**
 * `flexGrow` lets the content fill the screen and be centered when it is short, yet scroll when it
 * is taller. The card face takes 40% of the screen height, for example 320 of 800.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  face: { height: SCREEN_HEIGHT * 0.4, alignItems: 'center' },
  title: { gap: DIMENSIONS.SPACING.xs, marginBottom: DIMENSIONS.SPACING.s },
  consent: { flexDirection: 'row' },
  consentText: { flex: 1, lineHeight: 18 },
  box: { borderColor: THEME.bg_white },
});
