/*
 * Asks how the invited person is related to the customer. The choice starts from the stored
 * relationship, is held locally and goes into `FamilyInviteState` when "Continue" is pressed. The
 * page serves two routes: opened from the confirmation page it leads back there, otherwise it
 * leads on to the limit page.
 */
import { useState } from 'react';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { RadioRows } from '../../../ui/forms/RadioRows';
import { FamilyBox } from '../FamilyBox';
import { FamilyInviteState } from '../FamilyInviteState';
import { relationMapping } from '../relations';
import { InvitePage } from './InvitePage';

/**
 * The radio rows work with positions, so this list turns an index into a label and back. Its order
 * is also the order of the rows, and the label itself is what gets stored, for example 'Sister'.
 */
const labels = Object.values(relationMapping);
const pageName = 'SelectRelationShip';

export default function SelectRelationShip() {
  const navigation = useNavigation();
  // The page can be opened without params. The empty object keeps the destructuring from throwing,
  // and `calledFrom` is then undefined.
  const { calledFrom } = useParams('SelectRelationShip') ?? {};
  const [chosen, setChosen] = useState(FamilyInviteState.relationship);

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.FAMILY_JOURNEY, { Screen_Name: 'Relationship_Select' });
  });

  const goOn = () => {
    FamilyInviteState.relationship = chosen;
    EventLogger.actionEvent({ action: 'continueClick', pageName });
    navigation.navigate(calledFrom === 'FamilyConfirmDetails' ? 'FamilyConfirmDetails' : 'AssignLimit');
  };

  // While nothing is chosen, the rows get undefined instead of the -1 that `indexOf` would return.
  return (
    <InvitePage
      icon="group"
      title={`How is ${FamilyInviteState.fName || 'this person'} related to you?`}
      footer={
        <VynButton
          text="Continue"
          type={chosen ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          onPress={goOn}
        />
      }
    >
      <FamilyBox>
        <RadioRows
          label="Relationship"
          options={labels}
          chosen={chosen ? labels.indexOf(chosen) : undefined}
          onChoose={(index) => setChosen(labels[index])}
        />
      </FamilyBox>
    </InvitePage>
  );
}
