import { useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useTask } from '../../../core/navigation/useTask';
import { sendOnce } from '../../../core/requests/sendOnce';
import { VynButton } from '../../../ui/buttons/VynButton';
import type { JourneyStep } from './JourneyStep';
import { postchoices } from './journeyRequests';
import { StepPage } from './StepPage';

/** Lets the customer choose between several ways to continue the campaign, such as "My phone" or "My travels". */
export function ChoiceScreen({ data, goOn }: JourneyStep) {
  const { isBusy, run } = useTask();
  const [chosen, setChosen] = useState<string>();

  const choose = (displayText: string, id: string) =>
    run(async () => {
      EventLogger.actionEvent({
        action: `InsuranceChoiceAction-${displayText}`,
        pageName: 'InsuranceChoice',
      });
      setChosen(id);
      const choiceUuid = stringAt('choiceUUId', data) ?? '';
      const selection = { choiceUuid, selectionUUIds: [id] };
      // Opens the next step even if the response is lost. If the backend hasn't stored the customer's choice, the next
      // step asks the customer to choose again.
      const sent = await sendOnce({ id: `choice ${choiceUuid}`, send: () => postchoices(selection) });
      if (sent.is !== 'refused') return () => goOn();
      return isSessionExpired(sent.error) ? undefined : () => goOn(choiceUuid);
    });

  return (
    <StepPage
      data={data}
      footer={(objectsAt('selections', data) ?? []).map((selection) => {
        const displayText = stringAt('displayText', selection) ?? '';
        const id = stringAt('choiceSelectionUUId', selection) ?? '';
        return (
          <VynButton
            key={id}
            text={displayText}
            color={stringAt('metaData.buttonColour', selection)}
            loading={isBusy && chosen === id}
            disabled={isBusy}
            onPress={() => choose(displayText, id)}
          />
        );
      })}
    />
  );
}
