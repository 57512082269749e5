import { useEffect, useState } from 'react';
import { NavigationService } from '../../core/navigation/NavigationService';
import { network } from '../../platform/network';
import { LayerWindow } from '../sheets/LayerWindow';
import { AwaitNetwork } from './AwaitNetwork';

/** Milliseconds without a connection that pass without a word: phones change between networks all the time. */
const PATIENCE = 3000;

/**
 * Stands once, over all pages and their sheets. Whatever lies below stays as it is and goes on: a half-filled form, a
 * SIM that is being bound, a video call.
 */
export function NoNetworkHost() {
  const [isOffline, setIsOffline] = useState(false);
  const [isShown, setIsShown] = useState(false);
  useEffect(
    () =>
      network.subscribe(({ isConnected }) => {
        // Null: not known yet.
        if (isConnected !== null) setIsOffline(!isConnected);
      }),
    [],
  );
  useEffect(() => {
    if (!isOffline) return;
    const timer = setTimeout(() => {
      // A start of the app waits on a page of its own.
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
