import { type ComponentType, useState } from 'react';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { Redirect, type RedirectProps } from '../../ui/Redirect';

/** Returns the page to open instead of an application step. Undefined if the customer can do the step now. */
export type Elsewhere = () => RedirectProps | undefined;

/**
 * Wraps a step of the card application, because push notifications can open the step for every customer. Customers who
 * already have the card go to the home page. This is only checked when the page opens, because the step itself can
 * change the result.
 */
export const forApplicants = (Step: ComponentType, elsewhere?: Elsewhere) =>
  function ApplicantsStep() {
    const [detour] = useState(() => {
      const { cardToken, isMigrationFlow } = GLOBAL_DATA;
      return cardToken && !isMigrationFlow ? ({ backTo: 'HomeScreen' } as const) : elsewhere?.();
    });
    return detour ? <Redirect {...detour} /> : <Step />;
  };
