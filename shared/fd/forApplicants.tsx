import { type ComponentType, useState } from 'react';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { Redirect, type RedirectProps } from '../../ui/Redirect';

/**
 * Returns the page that should open instead of a step of the card application. Returns undefined if the customer can do
 * the step now.
 */
export type Elsewhere = () => RedirectProps | undefined;

/**
 * Wraps a step of the card application. Customers who already have a card go to the home page instead, because push
 * notifications can open the step for them too. The check only runs when the page opens, because completing the step
 * can change the result.
 */
export const forApplicants = (Step: ComponentType, elsewhere?: Elsewhere) =>
  function ApplicantsStep() {
    const [detour] = useState(() => {
      const { cardToken, isMigrationFlow } = GLOBAL_DATA;
      return cardToken && !isMigrationFlow ? ({ backTo: 'HomeScreen' } as const) : elsewhere?.();
    });
    return detour ? <Redirect {...detour} /> : <Step />;
  };
