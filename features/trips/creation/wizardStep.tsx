import type { ComponentType } from 'react';
import { Redirect } from '../../../ui/Redirect';
import type { Place } from '../trip/Place';
import { useTripCreationStore } from './useTripCreationStore';

/**
 * Higher-order component for the second and all later steps of creating a trip. If the customer hasn't chosen a
 * destination, opens the first step instead.
 */
export const wizardStep = (Step: ComponentType<{ destination: Place }>) =>
  function WizardStep() {
    const destination = useTripCreationStore((trip) => trip.destinationSelected);
    return destination ? <Step destination={destination} /> : <Redirect to="SelectDestination" />;
  };
