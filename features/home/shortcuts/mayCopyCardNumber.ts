import { toast } from '../../../platform/toast';
import { useCallStateStore } from '../../launch/guards/useCallStateStore';

/** During a call the customer is told why not: whoever asks for the number on the phone is no bank. */
export function mayCopyCardNumber(): boolean {
  const isOnCall = useCallStateStore.getState().isVisible;
  if (isOnCall) toast.show('End your call to copy card number. This is a security precaution.', 'long');
  return !isOnCall;
}
