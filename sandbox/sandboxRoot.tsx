/*
 * Starts the sandbox once, when `sandboxRoot` is called, and keeps the outcome in a variable
 * outside the component. The component renders nothing while it waits, then either the app with
 * the phone overlay or the error's message.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { rootRoutes, tabRoutes } from '../app/routeTable';
import { DIMENSIONS } from '../ui/theme/THEME';
import { VynText } from '../ui/VynText';
import { startSandbox } from './browser';
import { installPhone } from './phone/installPhone';
import { PhoneOverlay } from './phone/PhoneOverlay';

installPhone();

/** Wraps the app in sandbox builds, so that the app only renders after the simulated phone is ready. */
export function sandboxRoot(App: ComponentType): ComponentType {
  let start: { error?: Error } | undefined;
  const started = startSandbox({ routes: [...tabRoutes, ...rootRoutes] }).then(
    () => {
      start = {};
    },
    (error) => {
      // Handling the rejection here lets `started` fulfil after a failure too, so the redraw below
      // also happens for errors.
      start = { error };
    },
  );
  return function SandboxRoot() {
    const [, redraw] = useState({});
    useEffect(() => {
      // Changing `start` doesn't make React render again, but a new state object does.
      if (!start) started.then(() => redraw({}));
    }, []);
    if (start?.error)
      return <VynText style={{ padding: DIMENSIONS.SPACING.l }}>{start.error.message}</VynText>;
    if (!start) return null;
    return (
      <>
        <App />
        <PhoneOverlay />
      </>
    );
  };
}
