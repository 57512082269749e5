import { onSessionEnd } from '../../core/session/endSession';

let status: string | null = null;
onSessionEnd(() => {
  status = null;
});

/** How far the deposit behind the card is. Every construction answers for the same one. */
export class FdStatus {
  setStatus(text: string | null): void {
    status = text;
  }

  getStatus(): string | null {
    return status;
  }
}
