import { type ComponentType, useState } from 'react';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { Redirect, type RedirectProps } from '../../ui/Redirect';

/** Where somebody goes for whom a step isn't, or not yet; undefined: it is. */
export type Elsewhere = () => RedirectProps | undefined;

/**
 * For the steps of an application. A message may name one to anybody: a customer who has the card already goes home.
 * That is asked once, as the page opens: what it does itself may change the answer.
 */
export const forApplicants = (Step: ComponentType, elsewhere?: Elsewhere) =>
  function ApplicantsStep() {
    const [detour] = useState(() => {
      const { cardToken, isMigrationFlow } = GLOBAL_DATA;
      return cardToken && !isMigrationFlow ? ({ backTo: 'HomeScreen' } as const) : elsewhere?.();
    });
    return detour ? <Redirect {...detour} /> : <Step />;
  };
