/*
 * Turns the sheet names held by `useLazySheets` into components that load on demand. A new name
 * mounts a `LazySheet`, which imports the code in an effect and stays blank until it arrives. A
 * failed import is logged, shown as a toast and ended with `closeLazySheet`, which is also what
 * `SheetBoundary` calls on a failure. The next opening then starts with a new mount and a new
 * import.
 */
import { type ComponentType, useEffect, useState } from 'react';
import { showStandardErrorToast } from '../core/errors/showStandardErrorToast';
import { sendErrorToFirebase } from '../core/logging/sendErrorToFirebase';
import type { ScreenLoader } from '../core/navigation/Routes';
import { closeLazySheet, type LazySheetNames, useLazySheets } from '../ui/sheets/lazySheets';
import { SheetBoundary } from '../ui/sheets/SheetBoundary';

/**
 * Keyed by `LazySheetNames`, so a sheet without a loader here is a type error.
 */
const loaders: Readonly<Record<keyof LazySheetNames, ScreenLoader>> = {
  RupayStatusModal: () => import('../features/upi/status/RupayStatusModal'),
  OpenDashboardModal: () => import('../features/upi/openDashboard/OpenDashboardModal'),
  CheckBalanceDrawer: () => import('../features/upi/balance/CheckBalanceDrawer'),
  ReactivationSheet: () => import('../features/upi/sim/ReactivationSheet'),
  UPINumberActivation: () => import('../features/upi/numbers/UPINumberActivation'),
  UPILiteDrawer: () => import('../features/upi/lite/UPILiteDrawer'),
  PinSetModal: () => import('../features/upi/pin/PinSetModal'),
  SdkStatusBar: () => import('../features/upi/status/SdkStatusBar'),
  DCCModal: () => import('../features/transactions/foreign/DCCModal'),
};

function LazySheet({ name }: { name: keyof LazySheetNames }) {
  const [Sheet, setSheet] = useState<ComponentType>();
  useEffect(() => {
    let isOpen = true;
    // `setSheet` gets a function that returns the component, because React would call a bare
    // component as an updater.
    loaders[name]().then(
      (module) => isOpen && setSheet(() => module.default),
      (error) => {
        sendErrorToFirebase(`Error in ${name} in LazySheets, ${error}`);
        showStandardErrorToast(error);
        closeLazySheet(name);
      },
    );
    return () => {
      isOpen = false;
    };
  }, [name]);
  if (!Sheet) return null;
  return (
    <SheetBoundary name={name} onFailure={() => closeLazySheet(name)}>
      <Sheet />
    </SheetBoundary>
  );
}

/**
 * Renders the sheets that can open above any page. The code of a sheet is loaded when the sheet opens for the first
 * time.
 */
export const LazySheets = () =>
  useLazySheets((state) => state.names).map((name) => <LazySheet key={name} name={name} />);
