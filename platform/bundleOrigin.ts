import { type TurboModule, TurboModuleRegistry } from 'react-native';

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null };
}

/**
 * Returns the origin of the development server that the JavaScript bundle came from, such as "http://192.168.1.5:8081".
 * Returns null if the bundle is part of the app.
 */
export function bundleOrigin(): string | null {
  const url = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL;
  return url?.match(/^https?:\/\/[^/]+/)?.[0] ?? null;
}
