import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { type CalculatedEmi, calculateInstalments } from './calculateInstalments';

type Request = Parameters<typeof calculateInstalments>[0];

interface Calculation {
  emi?: CalculatedEmi;
  /** Why there are no plans. */
  reason?: string;
  isLoading: boolean;
  hasFailed: boolean;
}

/** Why there are no plans: the backend's words, or the status with which it refused to say. */
interface Hindrance {
  reason?: string;
  status?: number;
}

const nothing: Calculation = { isLoading: false, hasFailed: false };

/** What an amount costs by the month, and the tenure that the customer has chosen: the first until then. */
export function useInstalments() {
  const [calculation, setCalculation] = useState(nothing);
  const [selectedInstalmentIndex, setSelectedInstalmentIndex] = useState(0);
  const newest = useRef<Request | undefined>(undefined);
  useEffect(
    () => () => {
      newest.current = undefined;
    },
    [],
  );

  /** An answer that is no longer asked for says nothing. */
  const calculate = async (request: Request): Promise<Hindrance> => {
    newest.current = request;
    const isNewest = () => newest.current === request;
    setCalculation({ ...nothing, isLoading: true });
    setSelectedInstalmentIndex(0);
    try {
      const answer = await calculateInstalments(request);
      if (!isNewest()) return {};
      if ('instlDetails' in answer) {
        setCalculation({ ...nothing, emi: answer });
        return {};
      }
      const { reason } = answer;
      // Without plans and without a word why there are none, it can be asked again.
      setCalculation({ ...nothing, reason, hasFailed: !reason });
      return { reason: reason ?? 'Service Unavailable' };
    } catch (error) {
      if (!isNewest()) return {};
      setCalculation({ ...nothing, hasFailed: true });
      showStandardErrorToast(error);
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in calculateEmi ${error}`);
      return { status: httpStatusOf(error) };
    }
  };

  return {
    ...calculation,
    calculate,
    /** The amount has changed: what was calculated for another one goes, also an answer on its way. */
    drop() {
      newest.current = undefined;
      setCalculation(nothing);
    },
    selectedInstalmentIndex,
    detail: calculation.emi?.instlDetails[selectedInstalmentIndex],
    changeTenure(index: number) {
      if (index >= 0) setSelectedInstalmentIndex(index);
    },
  };
}
