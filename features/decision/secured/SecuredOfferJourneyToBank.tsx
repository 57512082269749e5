/*
 * Leads from an invitation to the bank's website in a fixed order: the footer button asks for
 * permissions through `askForCall`, then a login token is fetched, and then `PostofferWebview`
 * opens with it. A refusal ends this path early and opens `KycPermissionModal`, whose button goes
 * to the phone's settings. The path runs inside `useTask`, whose `isBusy` disables the button
 * meanwhile, and `modalType` holds the refusal that the dialog explains.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { showToast } from '../../../core/logging/showToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { links } from '../../../platform/links';
import { CARD_ASPECT_RATIO, QuorvelFront } from '../../../shared/card/face/QuorvelFront';
import { interestText, limitText } from '../../../shared/fd/depositFigures';
import { askForCall, type Refusal } from '../../../shared/kyc-hub/call/askForCall';
import { KycPermissionModal } from '../../../shared/kyc-hub/call/KycPermissionModal';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { readVendorToken } from './readVendorToken';

/** Page that invites the applicant to open the fixed deposit for a secured card on the bank's website. */
export default function SecuredOfferJourneyToBank() {
  const navigation = useNavigation();
  // One of the two values is enough to show both figures below: with only a `multiplier` of 1.1,
  // `fdInterestRate ?? multiplier` is 1.1. A rate of 0 counts as present too, because `??` skips
  // only null and undefined.
  const { fdInterestRate, multiplier } = useParams('SecuredOfferJourneyToBank') ?? {};
  const bankCode = useSession((data) => data.bankCode);
  /** Applicants of the bank SBM can't go back. Other customers can, because they only come here by a deep link. */
  const isSbmApplicant = useSession(
    (data) => data.bankCode === PRODUCT_CONSTANTS.banks.SBM && !data.cardToken,
  );
  const { isBusy, run } = useTask();
  // null keeps the dialog closed.
  const [modalType, setModalType] = useState<Refusal | null>(null);

  // Hands the navigation back as a function for `run` to carry out. After an error it returns
  // nothing, so the applicant stays on this page and can press the button again.
  const handleCompleteApplication = async () => {
    try {
      const token = await readVendorToken();
      return () => navigation.navigate('PostofferWebview', { token });
    } catch (error) {
      // An expired session shows no toast here, unlike other errors.
      if (!isSessionExpired(error)) showToast('Something Went Wrong!');
    }
  };
  // Permissions come before the token, so no token is requested while one of them is refused.
  const askPermissions = () =>
    run(async () => {
      // If the permission request fails, the applicant can press the button again.
      const refusal = await askForCall('SecuredOfferJourneyToBank', [
        'blocked',
        'denied',
        'unavailable',
      ]).catch(() => undefined);
      // There are three outcomes: undefined means that the request itself failed and ends the task
      // without a dialog, null means that nothing was refused, and a `Refusal` says what the
      // dialog has to explain.
      if (refusal === undefined) return;
      // Also runs for null, which clears the refusal of an earlier attempt.
      setModalType(refusal);
      if (!refusal) return handleCompleteApplication();
    });
  // The dialog closes even if the settings can't be opened, because that error is swallowed first.
  // Nothing is checked again here: the applicant presses the footer button once more, and that
  // starts a new permission request.
  const handlePermissonModalAction = async () => {
    await links.openAppSettings().catch(() => {});
    setModalType(null);
  };

  // `isSbmApplicant` controls both ways back and has to stay the same for them: returning true
  // from `onBackPress` holds the system's back action, and the arrow isn't rendered.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => isSbmApplicant}
      barStyle="light-content"
      statusBgColor="#000000"
      screenBgColor="#000000"
      footer={
        <VynButton
          text="Complete Your Application"
          loading={isBusy}
          disabled={isBusy}
          onPress={askPermissions}
        />
      }
    >
      {!isSbmApplicant && (
        <BackArrow
          icon="arrow-back"
          color={THEME.text_white}
          onPress={navigation.goBack}
          style={styles.back}
        />
      )}
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <QuorvelFront />
        </View>
        <View style={styles.texts}>
          <VynText size="r" color="white">
            Claim Your
          </VynText>
          <PageTitle size="xl" fontStyle="bold" color="white">
            {`${bankCode ? `${bankCode.toUpperCase()} ` : ''}Quorvel Credit Card`}
          </PageTitle>
          <VynText color="white">Complete Your Application Today!</VynText>
        </View>
        {/*
         * The interest rate and the credit limit are hidden if a deep link has opened the page, because their values
         * are missing then.
         */}
        {(fdInterestRate ?? multiplier) !== undefined && (
          <View style={styles.figures}>
            <Figure label={'Earn interest\non FD up to'} value={interestText(fdInterestRate)} />
            <View style={styles.bar} />
            <Figure label={'Credit limit\non FD up to'} value={limitText(multiplier)} />
          </View>
        )}
        <View style={styles.line} />
        <View style={styles.note}>
          <Icon name="receipt" color={THEME.text_white} />
          <VynText color="white" textAlign="left" style={styles.noteText}>
            Keep Your Aadhaar & PAN card handy.
          </VynText>
        </View>
      </ScrollView>
      <KycPermissionModal
        isVisible={modalType !== null}
        modalType={modalType}
        handleGrantPermission={handlePermissonModalAction}
      />
    </Screen>
  );
}

/**
 * Equal shares of the row keep the bar between two figures in the middle. The line breaks in the
 * labels give both the same number of lines, so that the values stand at the same height.
 */
const Figure = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.figure}>
    <VynText size="xxs" color="white">
      {label}
    </VynText>
    <VynText size="xl" fontStyle="bold" color="white">
      {value}
    </VynText>
  </View>
);

/**
 * The card takes 42% of the screen's width, such as 168 on a screen of 400. Its height follows
 * from the ratio of width to height.
 */
const CARD_WIDTH = SCREEN_WIDTH * 0.42;
/**
 * White with an opacity of 20%: the last two digits are the alpha value, and hexadecimal 33 is 51
 * of 255.
 */
const line = '#FFFFFF33';
/**
 * `flexGrow` in `page` centres short content on the screen and still lets longer content scroll.
 * `back` lies over the page without taking up space, and it needs its `zIndex` because the scroll
 * view is rendered after it and would otherwise cover it.
 */
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  back: { position: 'absolute', top: ARROW_TOP, left: '7.5%', zIndex: 1 },
  card: { width: CARD_WIDTH, height: CARD_WIDTH / CARD_ASPECT_RATIO },
  texts: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  figures: { flexDirection: 'row', alignItems: 'center', width: DIMENSIONS.CONTAINER_WIDTH },
  figure: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  bar: { width: 1, height: 48, backgroundColor: line },
  line: { width: DIMENSIONS.CONTAINER_WIDTH, height: 1, backgroundColor: line },
  note: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: line,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  noteText: { flex: 1 },
});
