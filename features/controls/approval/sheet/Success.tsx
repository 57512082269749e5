/*
 * Shows the good result of an activation and moves the flow on by itself, without a tap.
 */
import { useEffect } from 'react';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { AnnouncedText } from '../../../../ui/AnnouncedText';
import { StatusMark } from '../../../../ui/icons/StatusMark';
import { StepFrame } from './StepFrame';

const VISIBLE_MS = 1600;

/** Shows for a moment that a card control was switched on, then calls `successCallBack`. */
export function Success() {
  // The callback is optional. Without one, the step stays until something else changes the sheet.
  const { title, successCallBack } = useSwipeToPay((state) => state.data.SUCCESS);

  useEffect(() => {
    const timer = setTimeout(() => successCallBack?.(), VISIBLE_MS);
    // If the step goes away within the 1600 ms, the callback is never called. A new callback
    // restarts the full time.
    return () => clearTimeout(timer);
  }, [successCallBack]);

  return (
    <StepFrame heading="Swipe To Pay">
      <StatusMark isGood />
      <AnnouncedText size="m" fontStyle="semiBold">
        {title ?? 'Activated Successfully'}
      </AnnouncedText>
    </StepFrame>
  );
}
