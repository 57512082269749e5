import { onDeviceEvent, optionalNativeModule, requireNativeModule } from './optionalNativeModule';

/** Data about the advertising or invitation link through which the customer came to the app. */
export interface AttributionLink {
  deepLinkStatus?: string;
  data?: Record<string, unknown>;
}

interface InviteLinkParams {
  channel: string;
  campaign: string;
  customerID?: string;
  userParams?: Record<string, string>;
  templateId?: string;
}

export interface Attribution {
  start(onLink: (link: AttributionLink) => void): void;
  /** Adds the customer's id to later events. `null` removes the id. */
  setUserId(id: string | null): void;
  event(name: string, params?: Record<string, unknown>): void;
  /**
   * Creates an invitation link. Rejects with a `PlatformError` of the kind "missing" if this build doesn't contain the
   * native module.
   */
  inviteLink(params: InviteLinkParams): Promise<string>;
}

interface Service extends Omit<Attribution, 'start'> {
  start(): void;
}

const MODULE = 'Attribution';
const service = () => optionalNativeModule<Service>(MODULE);

/** Ignores errors of the service, because they must not stop a login or a card application. */
function ignoreErrors(call: () => void): void {
  try {
    call();
  } catch {
    // Drops the call.
  }
}

export const attribution: Attribution = {
  start(onLink) {
    const found = service();
    if (!found) return;
    onDeviceEvent(MODULE, 'attributionLink', onLink);
    found.start();
  },
  setUserId: (id) => ignoreErrors(() => service()?.setUserId(id)),
  event: (name, params = {}) => ignoreErrors(() => service()?.event(name, params)),
  inviteLink: async (params) => requireNativeModule<Service>(MODULE).inviteLink(params),
};
