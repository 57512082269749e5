import { useEffect, useState } from 'react';
import { NavigationService } from '../../core/navigation/NavigationService';
import { network } from '../../platform/network';
import { LayerWindow } from '../sheets/LayerWindow';
import { AwaitNetwork } from './AwaitNetwork';

/**
 * Delay before the offline message appears, in milliseconds. Shorter interruptions are normal, because phones often
 * switch between networks.
 */
const PATIENCE = 3000;

/**
 * Shows an offline message over all pages and sheets. The pages below stay mounted, so that a half-filled form or a
 * video call can continue. Render this component only once.
 */
export function NoNetworkHost() {
  const [isOffline, setIsOffline] = useState(false);
  const [isShown, setIsShown] = useState(false);
  useEffect(
    () =>
      network.subscribe(({ isConnected }) => {
        // `isConnected` is null until the connection state is known.
        if (isConnected !== null) setIsOffline(!isConnected);
      }),
    [],
  );
  useEffect(() => {
    if (!isOffline) return;
    const timer = setTimeout(() => {
      // While the app starts, the page `NoNetwork` already shows the offline message.
      if (new NavigationService().currentRouteName !== 'NoNetwork') setIsShown(true);
    }, PATIENCE);
    return () => clearTimeout(timer);
  }, [isOffline]);

  if (!isShown) return null;
  return (
    <LayerWindow label="No Internet Connection" onBack={() => {}}>
      <AwaitNetwork onConnected={() => setIsShown(false)} />
    </LayerWindow>
  );
}
