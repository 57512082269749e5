import { useId } from 'react';
import { keepAwake } from '../../platform/keepAwake';
import { useFocusEffect } from './useFocusEffect';

/**
 * Keeps the phone from locking itself while the page is focused, because iOS cancels running requests when the phone
 * locks.
 */
export function useKeepAwake(): void {
  const tag = useId();
  useFocusEffect(() => {
    keepAwake.activate(tag).catch(() => {});
    return () => void keepAwake.deactivate(tag).catch(() => {});
  });
}
