import { optionalNativeModule } from './optionalNativeModule';

export interface CrashReports {
  /** Records a failure that the app survived. Only name, message and stack leave the phone. */
  record(failure: unknown): void;
  /** Null: nobody is known any more. */
  setUserId(id: string | null): void;
}

interface Service {
  record(name: string, message: string, stack: string): void;
  setUserId(id: string | null): void;
}

const service = () => optionalNativeModule<Service>('CrashReports');

export const crashReports: CrashReports = {
  record(failure) {
    if (failure instanceof Error) service()?.record(failure.name, failure.message, failure.stack ?? '');
    else service()?.record('Error', String(failure), '');
  },
  setUserId: (id) => service()?.setUserId(id),
};
