/*
 * Lets the customer lock the primary card after choosing a reason. The status of the card decides
 * first whether the form is shown at all or the customer is sent to the controls page. In the
 * form, the footer button only opens a confirmation sheet, and the button in that sheet starts the
 * request. The result then decides separately whether the sheet closes and whether the page
 * closes, so after a refusal the customer is still on the form and can try again. The reason and
 * the typed text stay in the state of the form.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { CardDetails } from '../../../shared/card/details/CardDetails';
import { CardDetailsList } from '../../../shared/card/details/CardDetailsList';
import { nameOf } from '../../../shared/controls/questionTexts';
import { ControlsModal } from '../../../shared/controls/quick/ControlsModal';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton } from '../../../ui/buttons/VynButton';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { useSheetChange } from '../../../ui/sheets/useSheetChange';
import { TextInput } from '../../../ui/TextInput';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { setCardLock } from './setCardLock';

/**
 * The first entry is preselected when the form opens. The entry 'Other' is also compared by its
 * text to show the input field, so both places have to change together.
 */
const reasons = [
  'My card is misplaced',
  'I’m travelling abroad',
  'I want to stop usage temporarily',
  'Other',
] as const;
/**
 * Union of the exact texts above, so a comparison with a text that isn't in the list doesn't
 * compile.
 */
type Reason = (typeof reasons)[number];

/**
 * Page on which the customer locks the card temporarily. Deep links can open this page for any card, so it redirects to
 * the controls page if the card can't be locked.
 */
export default function LockCard() {
  // The initializer runs once, when the page opens. A later change of the status, such as the lock
  // made on this very page, therefore can't trigger the redirect while the page is closing itself.
  const [cardStatus] = useState(() => new CardDetailsList().getPrimaryCardDetails()?.cardStatus);
  // A card with a status that the app doesn't know may still work, so the customer can lock it.
  const isOutOfUse =
    cardStatus && cardStatus !== 'ACTIVE' && Object.hasOwn(CardDetails.cardStatus, cardStatus);
  // For example, LOST is a known status other than ACTIVE, so it redirects, while 'frozen' is no
  // key of the known statuses and shows the form. A missing status shows the form too.
  return isOutOfUse ? <Redirect to="QuorvelControls" /> : <Reasons />;
}

/** Asks for a reason to lock the card. The reason isn't sent to the backend. */
function Reasons() {
  const navigation = useNavigation();
  const [chosen, setChosen] = useState<Reason>(reasons[0]);
  // Kept here and not in the input field, because the field is unmounted when another reason is
  // chosen. The text is there again if the customer returns to 'Other'.
  const [reasonTyped, setReasonTyped] = useState('');
  const [showModal, setShowModal] = useState(false);
  const { isBusy, run, forget } = useSheetChange();
  const card = new CardDetailsList().getPrimaryCardDetails();
  const name = nameOf(card?.network);
  useFocusEffect(() => analytics.event('Page_LockCard'));

  // Used for the header's back button, for the back press of the screen and after a lock. In React
  // Native's back handling, true means that the press has been dealt with.
  const leave = () => {
    navigation.pop();
    return true;
  };
  // Forgets the running change before hiding the sheet, so that its late result isn't taken for
  // that of a sheet opened afterwards.
  const close = () => {
    forget();
    setShowModal(false);
  };
  const lock = async () => {
    // Has three outcomes: true if the card is locked, false if the lock was refused, and undefined
    // if the result isn't known. With false, the sheet closes but the page stays open.
    let isLocked: boolean | undefined;
    const isAwaited = await run(async () => {
      isLocked = card && (await setCardLock(card, 'LOCK', 'long'));
    });
    if (isAwaited) close();
    // Closes the page even if it isn't known yet whether the card is locked. The page with the card controls shows the
    // last known state.
    if (isLocked || (isAwaited && isLocked === undefined)) navigation.whenFocused(leave);
  };

  return (
    <Screen
      navigation={navigation}
      onBackPress={leave}
      screenBgColor={THEME.bg_primary_background}
      footer={<VynButton text="Lock card" isHarmless onPress={() => setShowModal(true)} />}
    >
      <CommonHeader text={`Lock ${name}`} onBackPress={leave} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <VynText fontStyle="semiBold" textAlign="left">
          Why do you want to lock your card?
        </VynText>
        <View accessibilityRole="radiogroup" style={styles.reasons}>
          {reasons.map((reason) => (
            <Touchable
              key={reason}
              role="radio"
              state={{ checked: reason === chosen }}
              onPress={() => setChosen(reason)}
              style={styles.reason}
            >
              <RadioMark isChosen={reason === chosen} />
              <VynText textAlign="left">{reason}</VynText>
            </Touchable>
          ))}
        </View>
        {chosen === 'Other' && (
          <TextInput
            accessibilityLabel="Your reason"
            placeholder="Tell us more (optional)"
            maxLength={100}
            value={reasonTyped}
            onChangeText={setReasonTyped}
            style={styles.input}
          />
        )}
        <VynText size="xxs" color={THEME.text_gray} textAlign="left">
          {`Payments with ${name} will be declined until you unlock it. You can unlock it at any time.`}
        </VynText>
      </ScrollView>
      <ControlsModal
        setModal={showModal}
        current="lock"
        network={card?.network}
        valueForControl
        setLoader={isBusy}
        hideModal={close}
        handleControls={lock}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  reasons: { gap: DIMENSIONS.SPACING.s },
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 56,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
  },
  input: {
    height: 56,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_white,
    color: THEME.text_black,
    fontFamily: THEME.text_font_family,
    fontSize: THEME.text_size_xs,
  },
});
