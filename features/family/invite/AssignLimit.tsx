/*
 * Lets the customer pick the family member's monthly limit during the invitation. A pick stays in
 * local state until "Continue" copies it into the shared FamilyInviteState and opens
 * FamilyConfirmDetails, which takes its own copy of that state when it gets the focus.
 */
import { useState } from 'react';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { VynText } from '../../../ui/VynText';
import { FamilyBox } from '../FamilyBox';
import { FamilyInviteState } from '../FamilyInviteState';
import { isLimitEnough } from '../familyLimits';
import { InvitePage } from './InvitePage';
import { LimitChoice } from './LimitChoice';
import { useCardLimit } from './useCardLimit';

const pageName = 'AssignLimit';

export default function AssignLimit() {
  const navigation = useNavigation();
  const cardLimit = useCardLimit();
  const [chosen, setChosen] = useState<number | null>(null);
  // The first value that isn't null or undefined wins. With a card limit of 100000 and a stored
  // limit of 50000, the page starts at 50000, and tapping 25000 replaces that until the next
  // focus.
  const limit = chosen ?? FamilyInviteState.limit ?? cardLimit;

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { Screen_Name: 'Limit_Select' });
    // Discards a limit that the customer selected without pressing "Continue".
    setChosen(null);
  });

  // The state has to be written before navigating, since the summary reads FamilyInviteState on
  // focus and not from route params. The card type is written together with the limit, so passing
  // through this page also drops an earlier choice of metal.
  const goOn = () => {
    // Resets the card to plastic. The customer can choose a metal card on the next page.
    Object.assign(FamilyInviteState, { limit, cardType: 'FP' });
    EventLogger.actionEvent({ action: 'continueClick', pageName });
    navigation.navigate('FamilyConfirmDetails');
  };

  return (
    <InvitePage
      icon="account-balance"
      title={`Decide monthly spends limit for ${FamilyInviteState.fName || 'your family member'}`}
      subtitle="Maximum spends allowed for your family member will be based on the limit you set"
      footer={
        <VynButton
          text="Continue"
          type={isLimitEnough(limit) ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={goOn}
        />
      }
    >
      <FamilyBox>
        <VynText fontStyle="bold" textAlign="left">
          Enter Monthly Limit
        </VynText>
        <LimitChoice limit={limit} onChoose={setChosen} cardLimit={cardLimit} />
      </FamilyBox>
    </InvitePage>
  );
}
