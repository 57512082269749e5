import { type ComponentType, useState } from 'react';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { Redirect, type RedirectProps } from '../../ui/Redirect';

/**
 * Returns the page that should open instead of a step of the card application. Returns undefined if the customer can do
 * the step now.
 */
export type Elsewhere = () => RedirectProps | undefined;

/**
 * Wraps a step of the card application. If the customer already has a card, the home page opens instead, because push
 * notifications can open the step for card holders too. The check only runs when the page opens, because completing the
 * step can change the result.
 */
export const forApplicants = (Step: ComponentType, elsewhere?: Elsewhere) =>
  function ApplicantsStep() {
    const [detour] = useState(() => {
      const { cardToken, isMigrationFlow } = GLOBAL_DATA;
      return cardToken && !isMigrationFlow ? ({ backTo: 'HomeScreen' } as const) : elsewhere?.();
    });
    return detour ? <Redirect {...detour} /> : <Step />;
  };
