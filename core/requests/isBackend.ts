import { settings } from '../settings';

export function isBackend(url: string): boolean {
  try {
    // The whole origin counts: "https://api.example.com.evil.com" begins like the backend's address.
    return new URL(url).origin === new URL(settings.baseUrl).origin;
  } catch {
    return false;
  }
}
