/*
 * Renders one `LateSheet` for each name that `useNeededSheets` returns. Each loads its own code
 * after mounting and draws nothing until then. If loading fails or `SheetBoundary` reports a
 * failure, `forgetSheet` is called with the name, so that the next press can mount a fresh
 * `LateSheet` and try again.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { tellServiceFailure } from '../core/errors/tellServiceFailure';
import { sendErrorToFirebase } from '../core/logging/sendErrorToFirebase';
import type { ScreenLoader } from '../core/navigation/Routes';
import { upiSheets } from '../features/upi/sheets';
import { forgetSheet, useNeededSheets } from '../ui/sheets/lateSheets';
import { SheetBoundary } from '../ui/sheets/SheetBoundary';

const loaders: Readonly<Record<string, ScreenLoader>> = {
  ...upiSheets,
  DCCModal: () => import('../features/transactions/foreign/DCCModal'),
};

function LateSheet({ name }: { name: string }) {
  const [Sheet, setSheet] = useState<ComponentType>();
  useEffect(() => {
    let isOpen = true;
    // The component is wrapped in a function, because React would otherwise call it as a state
    // updater.
    loaders[name]().then(
      (module) => isOpen && setSheet(() => module.default),
      (error) => {
        sendErrorToFirebase(`Error in ${name} in LateSheets, ${error}`);
        tellServiceFailure(error);
        forgetSheet(name);
      },
    );
    return () => {
      isOpen = false;
    };
  }, [name]);
  if (!Sheet) return null;
  return (
    <SheetBoundary name={name} onFailure={() => forgetSheet(name)}>
      <Sheet />
    </SheetBoundary>
  );
}

/** Sheets that stand once, over all pages. The code of each loads when it is first opened. */
export const LateSheets = () =>
  useNeededSheets((state) => state.names).map((name) => <LateSheet key={name} name={name} />);
