import { EventLogger } from '../../../core/logging/EventLogger';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { showToast } from '../../../core/logging/showToast';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { deviceInfo } from '../../../platform/deviceInfo';
import { os } from '../../../platform/os';
import { type SimCard, sms } from '../../../platform/sms';
import { toast } from '../../../platform/toast';
import type { Unsubscribe } from '../../../platform/Unsubscribe';
import { keepSimPermission } from '../../../shared/launch/binding/simPermission';
import { getDeviceDetails } from './getDeviceDetails';
import { noteCustomer } from './noteCustomer';
import {
  type BindingDetails,
  pollStatus,
  reportToggle,
  requestDetails,
  type StatusResult,
} from './SimBindingApiService';

/** Part of the mobile number page's state that changes during a SIM verification. */
export interface BindingView {
  showLoader: boolean;
  showSimBindingLoader: boolean;
  showSelectSimModal: boolean;
  /** SIM cards that the customer can choose from. */
  simDetails: SimCard[];
  /** Error message below the number field, after a failed verification. */
  error: string | null;
}

const WENT_WRONG = 'Something went wrong';
const noLoader = { showLoader: false, showSimBindingLoader: false };

const logError = (methodName: string, error: unknown) =>
  EventLogger.errorEvent({ pageName: 'MobileNumber', methodName, error });

/**
 * A single attempt to verify that the SIM card of a mobile number is in this phone. The backend creates a message, the
 * phone sends it as an SMS from this SIM card, and the backend reports whether the SMS has arrived. Responses after the
 * end of the attempt are ignored.
 */
export class SimBinding {
  private hasEnded = false;
  /**
   * True if the customer may have to send the verification SMS in the phone's SMS app. The customer may then leave
   * Quorvel, so leaving isn't reported to the backend.
   */
  private isSentByCustomer = false;
  private mobileData?: BindingDetails;
  private appState?: Unsubscribe;

  constructor(
    private readonly mobile: string,
    private readonly hasSmsPermission: boolean,
    private readonly show: (changes: Partial<BindingView>) => void,
  ) {}

  async getSimBindingDetails(): Promise<void> {
    this.show({ showSimBindingLoader: true, error: null });
    this.appState = deviceInfo.onStateChanged((state) => this.handleAppStateChange(state));
    try {
      const { status, answer } = await requestDetails({
        mobileNo: this.mobile,
        deviceType: os.name,
        deviceName: await deviceInfo.getDeviceModelName(true),
        deviceInfo: await getDeviceDetails(),
      });
      if (this.hasEnded) return;
      if (status === 428) return this.fail();
      noteCustomer(answer, this.mobile);
      if (status === 406) this.finish({ status: answer.status ?? 'FAILED', screenData: answer });
      else this.checkSimBinding(answer);
    } catch (error) {
      logError('getSimBindingDetails', error);
      if (this.hasEnded) return;
      this.show({ error: 'We couldn’t connect to Quorvel. Please try again.' });
      this.end();
    }
  }

  end(): void {
    if (!this.hasEnded) this.close(noLoader);
  }

  selectSim({ subscriptionId }: SimCard): void {
    this.show({ showSelectSimModal: false });
    if (this.mobileData) this.sendThrough(subscriptionId, this.mobileData);
  }

  private checkSimBinding(details: BindingDetails): void {
    if (!details.handlerNo || !details.message) {
      EventLogger.statusEvent({ statusKey: 'checkSimBinding', statusValue: 'apiResponseDataIncomplete' });
      this.fail();
      return;
    }
    const { requestId } = details;
    EventLogger.statusEvent({ statusKey: 'checkSimBinding', statusValue: 'SendingRequestId', requestId });
    this.mobileData = details;
    if (os.name === 'ios') {
      this.composeSms(details);
    } else {
      // Starts polling before the SMS is sent, because the backend's time limit has already started.
      this.checkSimBindingStatus(details);
      this.sendSms(details);
    }
  }

  private async composeSms(details: BindingDetails): Promise<void> {
    const { requestId, handlerNo, message } = details;
    let answer = 'could not be sent';
    try {
      answer = await sms.compose(requestId, handlerNo, message);
    } catch (error) {
      logError('checkSimBinding', error);
    }
    if (this.hasEnded) return;
    if (answer === 'sent') this.checkSimBindingStatus(details);
    else this.fail(`SMS ${answer}`);
  }

  private async sendSms(details: BindingDetails): Promise<void> {
    if (!this.hasSmsPermission) return this.sendDirectSms(details);
    try {
      const simDetails = Object.values(await sms.getSimCardDetails());
      if (this.hasEnded) return;
      if (simDetails.length > 1) {
        this.show({ simDetails, showSelectSimModal: true });
      } else if (simDetails.length === 1) {
        this.sendThrough(simDetails[0].subscriptionId, details);
      } else {
        EventLogger.statusEvent({
          statusKey: 'SmsModuleGetSimCardDetails',
          statusValue: 'SimCardLengthUnknown',
          resultValue: 0,
        });
        this.sendDirectSms(details);
      }
    } catch (error) {
      this.showUnsent('getSimCardDetails', error);
    }
  }

  private sendThrough(subscriptionId: number, { messageId, handlerNo, message }: BindingDetails): void {
    try {
      sms.sendSmsThroughSim(messageId, handlerNo, message, subscriptionId);
    } catch (error) {
      this.showUnsent('checkSimBinding', error);
    }
  }

  private sendDirectSms({ requestId, handlerNo, message }: BindingDetails): void {
    this.isSentByCustomer = true;
    try {
      sms.sendDirectSms(requestId, handlerNo, message);
    } catch (error) {
      this.showUnsent('checkSimBinding', error);
    }
  }

  /** Hides the loader so that the customer can try again. Polling continues, because the SMS may still arrive. */
  private showUnsent(methodName: string, error: unknown): void {
    logError(methodName, error);
    if (this.hasEnded) return;
    toast.show('Something went wrong! Please try again later.', 'long');
    this.show(noLoader);
  }

  private async checkSimBindingStatus({ requestId }: BindingDetails): Promise<void> {
    const { mobile } = this;
    try {
      const body = { mobile, requestId, deviceInfo: await getDeviceDetails() };
      const result = await pollStatus(body, async (answer) => {
        if (this.hasEnded) return false;
        noteCustomer(answer, mobile);
        const { customerNo } = answer;
        if (customerNo) postHogCapture.updateUserProperties({ mobileNo: mobile, customerNo });
        return !this.hasEnded;
      });
      if (!this.hasEnded) this.finish(result);
    } catch (error) {
      logError('checkSimBindingStatus', error);
      if (!this.hasEnded) this.fail();
    }
  }

  private handleAppStateChange(state: string): void {
    if (state === 'background' && !this.isSentByCustomer) this.updateAppToggle();
  }

  private async updateAppToggle(): Promise<void> {
    if (!this.mobileData) return;
    try {
      await reportToggle({ mobile: this.mobile, requestId: this.mobileData.requestId });
    } catch (error) {
      logError('updateAppToggle', error);
    }
  }

  private close(changes: Partial<BindingView> = {}): void {
    this.hasEnded = true;
    this.appState?.();
    this.show({ ...changes, showSelectSimModal: false });
  }

  private finish(result: StatusResult): void {
    // `close` doesn't hide the loader, because the next page opens above it immediately. If the customer returns to
    // `MobileNumber` later, that page hides the loader.
    this.close();
    if (result.status === 'SUCCESS')
      keepSimPermission(this.hasSmsPermission).catch((error) => logError('keepSimPermission', error));
    new NavigationService().navigate('SimVerificationStatus', result);
  }

  private fail(text = WENT_WRONG): void {
    this.end();
    showToast(text);
  }
}
