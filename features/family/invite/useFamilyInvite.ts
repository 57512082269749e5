/*
 * Sends an invitation and turns the outcome into navigation, a refusal or a failure that the page
 * can show. `confirm`, `retry` and `override` all go through `send`, which does nothing while the
 * invitation is null. A refusal stays until it is closed, answered with a reminder or overridden;
 * a failure stays until the next attempt starts.
 */
import { useState } from 'react';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { shareReferral } from '../../../shared/sharing/shareReferral';
import type { FamilyInviteState } from '../FamilyInviteState';
import { replaceKeywordFromShareText } from '../replaceKeywordFromShareText';
import { type Invitation, postFamilyInvite, type Refusal } from './postFamilyInvite';

const pageName = 'FamilyConfirmDetails';

/**
 * The keys are the kinds of `Refusal`, so the default case in `send` can look up each of them.
 */
const names = {
  invitedBefore: 'Already_Invited',
  memberAlready: 'Already_a_member',
  hasOtherOffer: 'Already_has_an_offer',
};

/** Returns the invitation data to log for analytics, without details that identify the invited person. */
export const eventDataOf = ({ limit, relationship, cardType }: typeof FamilyInviteState) => ({
  limit,
  relationship,
  cardType,
});

/** Sends the invitation. Returns whether the request is running, and why the invitation was refused or failed. */
export function useFamilyInvite(invitation: Invitation | null) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  // Tells a running override apart from a normal request, which `isBusy` alone can't do.
  const [isOverriding, setIsOverriding] = useState(false);
  const [refusal, setRefusal] = useState<Refusal | null>(null);
  const [failure, setFailure] = useState<'failed' | 'unknown' | null>(null);

  const send = (isOverride: boolean) =>
    invitation &&
    run(async () => {
      // Removes the message of the previous attempt, so that it doesn't stay on the page during
      // the new one.
      setFailure(null);
      setIsOverriding(isOverride);
      const outcome = await postFamilyInvite(invitation, isOverride);
      setIsOverriding(false);
      switch (outcome.is) {
        case 'sent':
          // Hands the navigation to `run` as a function instead of navigating inside the task.
          return () => navigation.navigate('FamilySuccess');
        case 'failed':
        case 'unknown':
          return setFailure(outcome.is);
        // Sets neither a refusal nor a failure, so the page shows no message for an ended session.
        case 'signedOut':
          return;
        // Only the three refusals are left here, which is why TypeScript accepts `outcome` as a
        // `Refusal`.
        default:
          amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { Action_Name: names[outcome.is] });
          setRefusal(outcome);
      }
    });

  return {
    isBusy,
    isOverriding,
    refusal,
    failure,
    closeRefusal: () => setRefusal(null),
    retry: () => send(false),

    confirm() {
      // Returns before the logging, so a press with incomplete details isn't counted as a
      // confirmation.
      if (!invitation) return;
      EventLogger.actionEvent({ action: 'ConfirmClick', pageName, data: eventDataOf(invitation) });
      logAppsFlyerEvent('FAMILY_CONFIRM_DETAILS');
      send(false);
    },
    remind() {
      const { link, shareTextRemindRegular } = remoteConfigValues.myfamily;
      const text = replaceKeywordFromShareText(shareTextRemindRegular, invitation?.fName);
      shareReferral('share', text, link, false);
      EventLogger.actionEvent({ action: 'family_remind_clicked', pageName });
      setRefusal(null);
    },
    override() {
      EventLogger.actionEvent({ action: 'family_override_clicked', pageName });
      // Hides the sheet before the second request starts. If the backend refuses again, `send`
      // sets a new refusal and the sheet returns.
      setRefusal(null);
      send(true);
    },
  };
}
