import { useEffect, useRef, useState } from 'react';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { analytics } from '../../../platform/analytics';
import { appUpdate } from '../../../platform/appUpdate';
import { os } from '../../../platform/os';
import type { Unsubscribe } from '../../../platform/Unsubscribe';
import { completeUpdate, startFlexibleUpdate } from '../../../shared/launch/start/AppUpdate';
import { useUpiLock } from '../../../shared/upi/useUpiLock';
import type { UpdateModalState } from './UpdateModal';

/**
 * Step that the update sheet shows for each install status of the Play Store. The sheet doesn't change for pending (1),
 * installing (3) and installed (4).
 */
const faces: Readonly<Record<number, UpdateModalState | 'unchanged'>> = {
  1: 'unchanged',
  2: 'progress',
  3: 'unchanged',
  4: 'unchanged',
  11: 'install',
};
const FAILED = 5;

const { UPDATE_PAGE_VIEW, UPDATE_ACTION_TAKEN } = amplitudeEvents;

/** Offers an app update when the home tab opens, and shows the progress until the update is installed. Android only. */
export function useSoftUpdate() {
  const [face, setFace] = useState<UpdateModalState | null>(null);
  const stopListening = useRef<Unsubscribe>(undefined);

  useEffect(() => {
    let isOver = false;
    if (os.name === 'android')
      appUpdate.checkAppUpdate((isAvailable) => {
        if (!isAvailable || isOver) return;
        const kind = { app_update_type: 'Soft' };
        analytics.event('Update_page_view', kind);
        amplitudeLogEvent(UPDATE_PAGE_VIEW, kind);
        useUpiLock.getState().lock('UPDATE_REQUIRED');
        setFace('offer');
      });
    return () => {
      isOver = true;
      stopListening.current?.();
    };
  }, []);

  const onStartAppUpdate = () => {
    analytics.event('Action_update_in_background');
    amplitudeLogEvent(UPDATE_ACTION_TAKEN, { action_name: 'Update_In_Background' });
    setFace(null);
    let newest: UpdateModalState | undefined;
    stopListening.current?.();
    stopListening.current = appUpdate.onInstallStatus((status) => {
      if (status === FAILED) {
        analytics.event('Page_Update_something_looks_wrong');
        amplitudeLogEvent(UPDATE_PAGE_VIEW, { screen_name: 'Something_looks_wrong' });
      }
      const next = faces[status] ?? 'failure';
      // Ignores an install status that hasn't changed. Otherwise a sheet that the customer has closed would open again.
      if (next === 'unchanged' || next === newest) return;
      newest = next;
      setFace(next);
    });
    startFlexibleUpdate();
  };

  const onInstallUpdateLater = () => {
    analytics.event('Action_install_later');
    amplitudeLogEvent(UPDATE_ACTION_TAKEN, { action_name: 'Install_Later' });
    stopListening.current?.();
    setFace(null);
  };

  return {
    face,
    onUpdate: onStartAppUpdate,
    onInstall: completeUpdate,
    onInstallLater: onInstallUpdateLater,
    onClose: () => setFace(null),
  };
}
