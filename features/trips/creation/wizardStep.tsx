import type { ComponentType } from 'react';
import { Redirect } from '../../../ui/Redirect';
import type { Place } from '../trip/Place';
import { useTripCreationStore } from './useTripCreationStore';

/** Wraps a later step of creating a trip. Redirects to the first step if no destination is chosen. */
export const wizardStep = (Step: ComponentType<{ destination: Place }>) =>
  function WizardStep() {
    const destination = useTripCreationStore((trip) => trip.destinationSelected);
    return destination ? <Step destination={destination} /> : <Redirect to="SelectDestination" />;
  };
