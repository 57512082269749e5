import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynLoader } from '../../../ui/VynLoader';
import { JourneyPage } from './JourneyPage';
import { useJourney } from './useJourney';

/** Begins a journey: the company names the aggregator, and the line to it opens. */
export default function AALoader() {
  const navigation = useNavigation();
  useEffect(() => {
    const { start, abandon } = useJourney.getState();
    start().then((isOpen) => {
      if (isOpen) navigation.whenInFront(() => navigation.navigate('AccountAggregatorOTP'));
    });
    const { begun } = useJourney.getState();
    // The loader lies below all other pages of the journey.
    return () => abandon(begun);
  }, [navigation]);
  return (
    <JourneyPage>
      <VynLoader />
    </JourneyPage>
  );
}
