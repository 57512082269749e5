import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null };
}

/** The address that served the running code ("http://192.168.1.5:8081"), or null where it came with the app. */
export function bundleOrigin(): string | null {
  const url = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL;
  return url?.match(/^https?:\/\/[^/]+/)?.[0] ?? null;
}
