/*
 * Shows the whole invitation for a last check and sends it once the customer has agreed to the
 * terms. The details are a copy of the shared FamilyInviteState, refreshed on each focus; edits
 * happen on the other pages, which write to that shared object. `completeInvitation` turns the
 * copy into something sendable, and useFamilyInvite owns the sending with its busy, failed and
 * refused states. This page only maps those states to the button, the error screen and the
 * RefusalSheet.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { FormHeaders } from '../../../ui/forms/FormHeaders';
import { ARROW_TOP } from '../../../ui/headers/BackArrow';
import { LegalLink } from '../../../ui/LegalLink';
import { getMoney } from '../../../ui/money/getMoney';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { FamilyBox } from '../FamilyBox';
import { FamilyInviteState } from '../FamilyInviteState';
import { ConfirmRow } from './ConfirmRow';
import { cardFees, feeText } from './cardFees';
import { completeInvitation } from './postFamilyInvite';
import { RefusalSheet } from './RefusalSheet';
import { eventDataOf, useFamilyInvite } from './useFamilyInvite';

const pageName = 'FamilyConfirmDetails';
const ground = THEME.bg_primary_background;

/**
 * Takes the place of the fee under the card type if loading has failed. While the fees are still
 * loading, the row has no note.
 */
const unreadFee = 'We couldn’t load the joining fee of this card.';
/**
 * The keys match the values of `sending.failure`, which picks the description on the error screen.
 * The two cases stay apart because after 'unknown' the invitation may already have gone out.
 */
const texts = {
  failed: 'We are unable to proceed with your request. Please Retry',
  unknown: 'We don’t know yet if your invitation was sent. Tap Retry to check.',
};

/**
 * Busy is checked first, so the button shows the loading state during sending even though consent
 * and details are still complete.
 */
function buttonType(canConfirm: boolean, isBusy: boolean): VynButtonTypes {
  if (isBusy) return VynButtonTypes.LOADING;
  return canConfirm ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE;
}

export default function FamilyConfirmDetails() {
  const navigation = useNavigation();
  // Copies the object, because other pages change FamilyInviteState in place with Object.assign.
  // Holding the shared object itself would give React the same reference after an edit, and
  // `setInvite` would then not cause a render.
  const [invite, setInvite] = useState(() => ({ ...FamilyInviteState }));
  // Starts unticked and isn't touched by the focus effect, so refreshing the details leaves the
  // customer's answer as it is.
  const [hasConsent, setHasConsent] = useState(false);
  // Null while the invitation can't be sent yet, which keeps the button inactive even with
  // consent. It is derived on each render, so it follows `invite` after an edit.
  const invitation = completeInvitation(invite);
  const sending = useFamilyInvite(invitation);
  const { data: fees, hasFailed: areFeesUnread } = cardFees.useData();

  useFocusEffect(() => {
    // One copy serves both the page and the log event. Reading `invite` for the event would give
    // the values from before the edit, since `setInvite` takes effect with the next render.
    const current = { ...FamilyInviteState };
    // Updates the invitation on this page when the page gets the focus, because the customer may have changed a detail
    // on another page.
    setInvite(current);
    // The card type row needs the fees for its note. Sending doesn't wait for them here, as the
    // button depends on consent, the invitation and the busy state.
    cardFees.fetchIfNeeded();
    EventLogger.pageEvent({ pageName, data: eventDataOf(current) });
    amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { Screen_Name: 'Final_Family_Confirmation' });
  });

  const { fName, lName, phoneNo, relationship, limit, cardType } = invite;
  /**
   * Returns the props that let the customer edit a detail. Uses `push` to open the detail's page, so that Back returns
   * to this summary.
   */
  const edit = (page: 'FamilyInvite' | 'SelectRelationShip' | 'AssignLimit' | 'SelectCard') => ({
    isFixed: sending.isBusy,
    // The pages get `calledFrom` so that they can tell an edit from the first pass. FamilyInvite,
    // for example, then returns here and skips the relationship page.
    onEdit: () => {
      // Ignores the second press of a double tap, because on a phone this press can still arrive after the page has
      // opened.
      if (navigation.isFocused()) navigation.push(page, { calledFrom: pageName });
    },
  });
  // A card type other than 'FM', including a missing one, is shown as plastic with the 'FP' fee
  // and the "Get Metal" offer.
  const isMetal = cardType === 'FM';
  // Back does nothing while the invitation is being sent, because the invitation can't be changed any more.
  const goBack = () => !sending.isBusy && navigation.goBack();

  // Ordinary sending shows only in the button, while overriding a refusal puts the whole screen
  // into its loading state. The two ways back are guarded separately: `onBackPress` returns true
  // during sending to hold the system's Back, and `goBack` covers the arrow in the title.
  return (
    <>
      <Screen
        navigation={navigation}
        onBackPress={() => sending.isBusy}
        statusBgColor={ground}
        screenBgColor={ground}
        isLoading={sending.isOverriding}
        isError={sending.failure !== null}
        errorConfig={{
          errorTitle: 'Oh no!',
          errorDescription: sending.failure ? texts[sending.failure] : undefined,
          onRetryPress: sending.retry,
        }}
        footer={
          <VynButton
            text="Confirm Details"
            type={buttonType(hasConsent && invitation !== null, sending.isBusy)}
            onPress={sending.confirm}
          />
        }
      >
        <ScrollView contentContainerStyle={styles.page}>
          <FormHeaders.NewTitle title="Confirm Details" navigation={{ goBack }} />
          <FamilyBox>
            <ConfirmRow
              icon="person"
              label="Name"
              value={`${fName ?? ''} ${lName ?? ''}`.trim()}
              {...edit('FamilyInvite')}
            />
            <ConfirmRow
              icon="call"
              label="Phone Number"
              value={phoneNo ? `+91 ${phoneNo}` : ''}
              {...edit('FamilyInvite')}
            />
            <ConfirmRow
              icon="group"
              label="Relationship"
              value={relationship ?? ''}
              {...edit('SelectRelationShip')}
            />
            <ConfirmRow
              icon="account-balance"
              label="Limit Assigned"
              value={limit === null ? '' : getMoney(limit, true)}
              {...edit('AssignLimit')}
            />
            <ConfirmRow
              icon="credit-card"
              label="Card Type"
              value={isMetal ? 'metal' : 'plastic'}
              note={fees ? feeText(fees[isMetal ? 'FM' : 'FP']) : areFeesUnread ? unreadFee : ''}
              offer={isMetal ? undefined : 'Get Metal'}
              {...edit('SelectCard')}
            />
          </FamilyBox>
          <CheckBoxContainer
            isChecked={hasConsent}
            onChecked={setHasConsent}
            text={[
              'I have read Quorvel ',
              <LegalLink key="tnc" size="xxs" document="tnc">
                Terms and Conditions
              </LegalLink>,
              ' and ',
              <LegalLink key="privacy" size="xxs" document="privacy">
                Privacy Policy
              </LegalLink>,
              ' and grant communication permissions',
            ]}
          />
        </ScrollView>
      </Screen>
      <RefusalSheet
        refusal={sending.refusal}
        fName={fName ?? ''}
        onClose={sending.closeRefusal}
        onRemind={sending.remind}
        onOverride={sending.override}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingTop: ARROW_TOP, paddingBottom: DIMENSIONS.SPACING.l },
});
