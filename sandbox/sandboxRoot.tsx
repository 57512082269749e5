import { type ComponentType, useEffect, useState } from 'react';
import { rootRoutes, tabRoutes } from '../app/routeTable';
import { startSandbox } from './browser';
import { installPhone } from './phone/installPhone';
import { PhoneOverlay } from './phone/PhoneOverlay';

installPhone();

/** The app of a build that talks to the sandbox: it starts once its phone is ready. */
export function sandboxRoot(App: ComponentType): ComponentType {
  const started = startSandbox({ routes: [...tabRoutes, ...rootRoutes] });
  return function SandboxRoot() {
    const [start, setStart] = useState<{ error?: Error }>();
    useEffect(() => {
      started.then(
        () => setStart({}),
        (error) => setStart({ error }),
      );
    }, []);
    if (start?.error) throw start.error;
    if (!start) return null;
    return (
      <>
        <App />
        <PhoneOverlay />
      </>
    );
  };
}
