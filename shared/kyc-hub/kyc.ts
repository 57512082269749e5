import { catchAndThrowKyc } from '../../core/errors/catchAndThrow';
import { checkTheTime } from '../../core/helpers/dates';
import { getDefinedKeysFromData } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { closingUrlsOf } from '../video-kyc/endOfCall';
import { addCallToCalendar, remindOfCall } from './bookedCall';
import { consumeKycError } from './consumeKycError';
import { type KycRecord, useKycData } from './KycData';
import { answerRouter, getKycModes, setActiveMode } from './kycRouting';

/** Functions that control an applicant's KYC, and read or change its state. */
export const kyc = {
  setData(changes: Partial<KycRecord>): void {
    useKycData.setState(changes);
  },
  getData: <Key extends keyof KycRecord>(keys: readonly Key[]) =>
    getDefinedKeysFromData(useKycData.getState(), keys),

  setActiveMode,
  getKycModes,
  /**
   * Opens the next page after the card holder was created. Takes the response to the request that created the card
   * holder.
   */
  handleKycForCardholderCreate: answerRouter('handleKycForCardholderCreate'),
  handleKycForStatus: answerRouter('handleKycForStatus'),
  /** Opens the next page after the card was created. Takes the response to the request that created the card. */
  handleKycForCardCreation: answerRouter('handleKycForCardCreation'),

  /** Returns true outside the agents' working hours and on holidays. */
  checkForOutsideWorkingHours(): boolean {
    const { holiday, ...hours } = useKycData.getState().workingHours;
    const isOutside = holiday || !checkTheTime(hours).isBetween;
    EventLogger.statusEvent({
      statusKey: 'isOutSideWorkingHours',
      statusValue: isOutside,
      flow: 'Kyc',
      calledFrom: 'checkForOutsideWorkingHours',
    });
    return isOutside;
  },

  createCalenderEvent: () => onBookedCall(addCallToCalendar),
  triggerLocalNotification: () => onBookedCall(remindOfCall),

  createVkycClosingUrls(): void {
    const { bankCode } = GLOBAL_DATA;
    if (!bankCode)
      throw catchAndThrowKyc('Bank Code Not Fount in createVkycClosingUrls', 'createVkycClosingUrls');
    useKycData.setState({ VkycClosingUrl: closingUrlsOf(bankCode) });
  },
};

async function onBookedCall(action: typeof remindOfCall): Promise<void> {
  try {
    await action(useKycData.getState().appointment, 'KycLandingPage');
  } catch (error) {
    consumeKycError({ error, showMessage: true });
  }
}
