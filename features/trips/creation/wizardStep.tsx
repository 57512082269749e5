import type { ComponentType } from 'react';
import { Redirect } from '../../../ui/Redirect';
import type { Place } from '../trip/Place';
import { useTripCreationStore } from './useTripCreationStore';

/** A step after the first one: a customer who comes without a destination chooses that. */
export const wizardStep = (Step: ComponentType<{ destination: Place }>) =>
  function WizardStep() {
    const destination = useTripCreationStore((trip) => trip.destinationSelected);
    return destination ? <Step destination={destination} /> : <Redirect to="SelectDestination" />;
  };
