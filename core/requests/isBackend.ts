import { settings } from '../settings';

export function isBackend(url: string): boolean {
  try {
    // Compares the whole origin, because "https://api.example.com.evil.com" starts with the backend's URL.
    return new URL(url).origin === new URL(settings.baseUrl).origin;
  } catch {
    return false;
  }
}
