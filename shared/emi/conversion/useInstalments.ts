import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { type CalculatedEmi, calculateInstalments } from './calculateInstalments';

type Request = Parameters<typeof calculateInstalments>[0];

interface Calculation {
  emi?: CalculatedEmi;
  /** Reason why the amount can't be converted to EMIs. */
  reason?: string;
  isLoading: boolean;
  hasFailed: boolean;
}

/** Reason why no instalments were calculated: a text from the backend, or the HTTP status of the failed request. */
interface Hindrance {
  reason?: string;
  status?: number;
}

const nothing: Calculation = { isLoading: false, hasFailed: false };

/** Calculates the instalments of an amount and stores the selected tenure. The first tenure is selected by default. */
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

  /**
   * Calculates the instalments. Returns the reason if the amount can't be converted to EMIs or the request has failed,
   * otherwise an empty object.
   */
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
      // A response without plans and without a reason counts as failed, so that the customer can try again.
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
    /**
     * Clears the calculated instalments and ignores a pending response. Call this function when the amount has changed.
     */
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
