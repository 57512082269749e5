import { useEffect } from 'react';
import { useSwipeToPay } from '../../../../shared/controls/approval/store/useSwipeToPay';
import { AnnouncedText } from '../../../../ui/AnnouncedText';
import { StatusMark } from '../../../../ui/icons/StatusMark';
import { StepFrame } from './StepFrame';

/** Milliseconds in which the title can be read. */
const SHOWN = 1600;

/** Confirms what was switched on, then leads on by itself. */
export function Success() {
  const { title, successCallBack } = useSwipeToPay((state) => state.data.SUCCESS);

  useEffect(() => {
    const timer = setTimeout(() => successCallBack?.(), SHOWN);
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
