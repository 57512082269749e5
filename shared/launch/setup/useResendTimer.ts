import { useSecondsLeft } from '../../../ui/useSecondsLeft';

/** Lets a code be sent again once the seconds have been counted down to 1. */
export function useResendTimer(seconds = 40) {
  const { left, restart } = useSecondsLeft(seconds, 1);
  return { timer: left, enableOtpButton: left === 1, restart };
}
