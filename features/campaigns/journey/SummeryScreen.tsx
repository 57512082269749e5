/*
 * Shows a step through `StepPage`, with a button only if the data enables it. The button either
 * loads the next step in place or leaves for the offers.
 */
import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import type { JourneyStep } from './JourneyStep';
import { StepPage } from './StepPage';

export function SummeryScreen({ data, goOn }: JourneyStep) {
  const navigation = useNavigation();
  // With any other redirect type, or none, the button opens the offers.
  const isRefresh = stringAt('proceedButton.redirectType', data) === 'PAGE_REFRESH';
  return (
    <StepPage
      data={data}
      footer={
        booleanAt('proceedButtonEnabled', data) && (
          <VynButton
            text={stringAt('proceedButton.text', data)}
            onPress={isRefresh ? goOn : () => navigation.navigate('Offers')}
          />
        )
      }
    />
  );
}
