/*
 * Holds the state of the mobile number form and moves the customer from a typed number to a
 * running SIM verification. On iOS a submitted number leads to the SMS dialog. On other platforms
 * the code first checks the permissions and may ask for them. These paths meet in
 * `getSimBindingDetails`, which creates a `SimBinding` that gets the store's `set` to report its
 * progress. `showLoader` also serves as the sign that a submission is still wanted, so the steps
 * that wait for permissions read it before they continue.
 */
import { parseMobileNumber } from '../../../core/helpers/mobileNumbers';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { links } from '../../../platform/links';
import { os } from '../../../platform/os';
import { permissions } from '../../../platform/permissions';
import type { SimCard } from '../../../platform/sms';
import { toast } from '../../../platform/toast';
import { type BindingView, SimBinding } from './SimBinding';

/**
 * The fields `error`, `showLoader`, `showSimBindingLoader`, `showSelectSimModal` and `simDetails`
 * come from `BindingView`.
 */
interface MobileNumberState extends BindingView {
  /** Text of the mobile number field. If the number is valid, only its ten digits are kept. */
  phoneNumberState: string | null;
  showPermissionConsentModal: boolean;
  showVerificationSMSModal: boolean;
  /** True if the SMS and phone permissions were granted at the last check. */
  hasSmsPermission: boolean;

  handleChange(text: string): void;
  submitMobileNumber(): Promise<void>;
  setShowPermissionConsentModal(isShown: boolean): void;
  proceedToTakePermission(): void;
  checkForSmsPermission(): Promise<void>;
  closeVerificationSMSModal(): void;
  proceedToSendSms(): void;
  openSettings(): void;
  getSimBindingDetails(): void;
  selectSim(sim: SimCard): void;
  clearLoaders(): void;
  /** Cancels the current SIM verification. */
  stop(): void;
  /** Cancels the current SIM verification, clears the number and closes all dialogs. */
  reset(): void;
}

/**
 * `reset` puts these same values back, including the same `simDetails` array, so that array must
 * be replaced and not changed in place.
 */
const initialState = {
  phoneNumberState: null,
  error: null,
  showLoader: false,
  showSimBindingLoader: false,
  showPermissionConsentModal: false,
  showVerificationSMSModal: false,
  showSelectSimModal: false,
  simDetails: [],
  hasSmsPermission: false,
};

const pageName = 'MobileNumber';
const smsPermissions = ['SEND_SMS', 'READ_PHONE_STATE'] as const;

async function isEverythingGranted(): Promise<boolean> {
  try {
    // One failed check rejects the whole `Promise.all`, so a single unreadable permission counts
    // as not granted.
    const answers = await Promise.all(smsPermissions.map((name) => permissions.check(name)));
    return answers.every((answer) => answer === 'granted');
  } catch {
    return false; // If the permissions can't be read, the app requests them again.
  }
}

/** Store of the mobile number page. It contains the number and runs the steps up to the SIM verification. */
export const useMobileNumber = createSessionStore<MobileNumberState>((set, get) => {
  // The closure holds the binding and the timer outside the state, so `reset` has to end them
  // through `stop`.
  let binding: SimBinding | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  /** Runs `next` after a delay, because the app's own dialog must be closed before the system can open its dialog. */
  const later = (ms: number, next: () => void) => {
    // There is one timer for all delayed steps, so a new step replaces one that is still waiting.
    clearTimeout(timer);
    timer = setTimeout(next, ms);
  };

  return {
    ...initialState,

    handleChange(text) {
      // Text that isn't a valid number yet is stored as typed, so the customer can go on typing.
      // An edit also removes the error of the last submission.
      set({ phoneNumberState: parseMobileNumber(text) ?? text, error: null });
    },

    async submitMobileNumber() {
      const number = parseMobileNumber(get().phoneNumberState ?? '');
      if (!number) return set({ error: 'Please enter valid mobile number' });
      // Ends a delayed step or a verification that may still belong to the previous number.
      get().stop();
      set({ phoneNumberState: number, error: null, showLoader: true });
      // The loader stays on behind this dialog until `closeVerificationSMSModal` clears it.
      if (os.name === 'ios') return set({ showVerificationSMSModal: true });
      const isGranted = await isEverythingGranted();
      if (!get().showLoader) return; // Stops if the customer has left the page, which resets `showLoader`.
      if (!isGranted) return set({ showPermissionConsentModal: true });
      // Must be set before the next call, because `SimBinding` receives the permission as a value
      // when it is created.
      set({ hasSmsPermission: true });
      get().getSimBindingDetails();
    },

    setShowPermissionConsentModal(isShown) {
      set({ showPermissionConsentModal: isShown, showLoader: isShown });
    },

    proceedToTakePermission() {
      // Sets the flag directly. `setShowPermissionConsentModal(false)` would also clear
      // `showLoader`, and `checkForSmsPermission` would then stop after the request.
      set({ showPermissionConsentModal: false });
      EventLogger.actionEvent({ pageName, action: 'Phone_State_SMS_Permission_Given' });
      later(1000, get().checkForSmsPermission);
    },

    async checkForSmsPermission() {
      const statusKey = 'checkForSmsPermission';
      try {
        const answers = await permissions.requestMany([...smsPermissions]);
        // The loader may have been cleared while the system dialog was open. In that case the
        // answers are dropped and no verification starts.
        if (!get().showLoader) return;
        EventLogger.statusEvent({
          statusKey,
          statusValue: 'requestSmsPermission',
          smsPermissionValue: answers.SEND_SMS,
          phoneStatePermissionValue: answers.READ_PHONE_STATE,
        });
        // Both permissions are needed. If SEND_SMS is granted and READ_PHONE_STATE is denied, the
        // result is false and the SMS dialog opens.
        const hasSmsPermission = smsPermissions.every((name) => answers[name] === 'granted');
        const statusValue = hasSmsPermission ? 'PermissionGranted' : 'PermissionNotGranted';
        EventLogger.statusEvent({ statusKey, statusValue });
        set({ hasSmsPermission });
        if (hasSmsPermission) get().getSimBindingDetails();
        else set({ showVerificationSMSModal: true, showLoader: false });
      } catch (error) {
        EventLogger.errorEvent({ pageName, methodName: statusKey, error });
        sendErrorToFirebase(`Error in checkSmsPermission in MobileNumber, ${error}`);
        get().clearLoaders();
      }
    },

    closeVerificationSMSModal() {
      set({ showVerificationSMSModal: false });
      get().clearLoaders();
    },

    proceedToSendSms() {
      EventLogger.actionEvent({ pageName, action: 'ProceedToSendSms' });
      set({ showVerificationSMSModal: false, showSimBindingLoader: true });
      // Works without the permissions too: the binding then starts with `hasSmsPermission` false.
      later(500, get().getSimBindingDetails);
    },

    openSettings() {
      EventLogger.actionEvent({ pageName, action: 'OpenSettingsToGivePermission' });
      // The dialog closes only after the settings have opened. If they can't be opened, it stays
      // and a toast tells the customer what to do.
      later(500, () =>
        links
          .openAppSettings()
          .then(get().closeVerificationSMSModal, () =>
            toast.show('Please grant SMS permission from settings', 'long'),
          ),
      );
    },

    getSimBindingDetails() {
      // After `stop` this ends the same binding a second time, so `end` has to tolerate repeated
      // calls.
      binding?.end();
      binding = new SimBinding(get().phoneNumberState ?? '', get().hasSmsPermission, set);
      binding.getSimBindingDetails();
    },

    // Does nothing before the first binding exists.
    selectSim: (sim) => binding?.selectSim(sim),

    clearLoaders: () => set({ showLoader: false, showSimBindingLoader: false }),

    stop() {
      clearTimeout(timer);
      binding?.end();
    },

    reset() {
      // Runs before the state is reset, so that the initial values are the last ones written here.
      get().stop();
      set(initialState);
    },
  };
});
