import { DeviceEventEmitter } from 'react-native';
import { settings } from '../../core/settings';
import type { CallState } from '../../platform/callState';
import type { DeviceInfo } from '../../platform/deviceInfo';
import { os } from '../../platform/os';
import { shell } from '../../platform/shell';
import { type SimCard, type Sms, SmsError } from '../../platform/sms';
import type { SmsRetriever } from '../../platform/smsRetriever';
import type { UpiSuggestions } from '../../platform/upiSuggestions';
import { addOwner, type Owner } from './owner';
import { phone } from './phone';
import { onPhone } from './phoneEvents';
import { ask } from './questions';

const tellCallState = () => void DeviceEventEmitter.emit('CallDetect', phone.callState);

onPhone('call', (state) => {
  phone.callState = state;
  tellCallState();
});

const simCards: SimCard[] = [
  { subscriptionId: 1, displayName: 'SIM 1', carrierName: 'Airwave' },
  { subscriptionId: 2, displayName: 'SIM 2', carrierName: 'Bharat Mobile', number: '9000000002' },
];

onPhone('sim', (count) => {
  phone.sims = simCards.slice(0, Number(count));
});

/**
 * Sends an SMS from the simulated phone to the backend. If this SMS verifies a customer's mobile number, the simulated
 * phone becomes the customer's phone.
 */
async function tellCompany(message: string, from?: string): Promise<void> {
  const body = JSON.stringify({ message, from });
  const answer = await fetch(`${settings.baseUrl}/sandbox/sms`, { method: 'POST', body });
  const sender: Owner | null = await answer.json();
  if (sender) await addOwner(sender);
}

function deliver(to: string, message: string, subscriptionId?: number) {
  const sim = subscriptionId
    ? phone.sims.find((each) => each.subscriptionId === subscriptionId)
    : phone.sims[0];
  if (!sim) throw new Error('There is no SIM card to send from');
  phone.sentSms.push({ to, message, ...(subscriptionId ? { subscriptionId } : {}) });
  tellCompany(message, sim.number).catch(() => {});
}

/**
 * Only simulates `checkAndSendInitialCallStatus`. The app's real `onChange` also works in the sandbox, because the
 * simulated phone sends the events that `onChange` listens to.
 */
export const simulatedCallState: Pick<CallState, 'checkAndSendInitialCallStatus'> = {
  checkAndSendInitialCallStatus: tellCallState,
};

export const simulatedSms: Sms = {
  async checkIfSimPresent() {
    // The state "ask" counts as granted here, because on real phones the customer has already given this permission
    // during the sign-up.
    if (!['granted', 'ask'].includes(phone.permissions.READ_PHONE_STATE))
      throw new SmsError('PERMISSION_DENIED');
    return phone.sims.length > 0;
  },
  async getSimCardDetails() {
    if (phone.permissions.READ_PHONE_STATE !== 'granted') throw new SmsError('PERMISSION_DENIED');
    return Object.fromEntries(phone.sims.map((sim, slot) => [`sim${slot + 1}`, sim]));
  },
  sendSmsThroughSim: (_messageId, to, message, subscriptionId) => deliver(to, message, subscriptionId),
  sendDirectSms(requestId, to, message) {
    if (phone.permissions.SEND_SMS === 'granted') deliver(to, message);
    else simulatedSms.compose(requestId, to, message).catch(() => {});
  },
  async compose(_requestId, to, message) {
    const choices = ['Send', 'Cancel'] as const;
    const usual = phone.composerAnswer === 'sent' ? 'Send' : 'Cancel';
    const choice = await ask({ title: `Send this SMS to ${to}?`, text: message, choices }, usual);
    if (choice === 'Cancel') return phone.composerAnswer === 'sent' ? 'cancelled' : phone.composerAnswer;
    deliver(to, message);
    return 'sent';
  },
};

/**
 * Only `start` is simulated. To simulate an SMS that the app reads, call `phone.send('sdk', { event: 'SmsRetrieved',
 * payload: 'Your code: 1234' })`.
 */
export const simulatedSmsRetriever: Pick<SmsRetriever, 'start'> = { start: async () => {} };

export const simulatedDeviceInfo: Omit<DeviceInfo, 'onStateChanged'> = {
  getDeviceInfo: async () => ({
    deviceName: phone.model,
    deviceId: 'device-1',
    systemName: os.name === 'android' ? 'Android' : 'iOS',
    systemVersion: shell.release(),
    ...(os.name === 'ios' ? { advertisingId: 'advertising-1' } : {}),
  }),
  getAppSetIdSync: () => (phone.appSetId === null ? {} : { appSetId: phone.appSetId }),
  async getAppSetId() {
    if (phone.appSetId === null) throw new Error('The phone has no app-set id');
    return phone.appSetId;
  },
  getDeviceModelName: async () => phone.model,
};

export const simulatedUpiSuggestions: UpiSuggestions = {
  getSuggestions: async (mobileNumber) => [`${mobileNumber}@qv`],
};
