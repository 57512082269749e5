import { DeviceEventEmitter } from 'react-native';
import type { CallState } from '../../platform/callState';
import type { DeviceInfo } from '../../platform/deviceInfo';
import { os } from '../../platform/os';
import { shell } from '../../platform/shell';
import { type Sms, SmsError } from '../../platform/sms';
import { phone } from './phone';
import { onPhone } from './phoneEvents';
import { ask } from './questions';

const tellCallState = () => void DeviceEventEmitter.emit('CallDetect', phone.callState);

onPhone('call', (state) => {
  phone.callState = state;
  tellCallState();
});

onPhone('sim', (present) => {
  phone.sims = present ? [{ subscriptionId: 1, displayName: 'SIM 1', carrierName: 'Airwave' }] : [];
});

/** `onChange` stays the real one: it listens to the same device events. */
export const simulatedCallState: Pick<CallState, 'checkAndSendInitialCallStatus'> = {
  checkAndSendInitialCallStatus: tellCallState,
};

export const simulatedSms: Sms = {
  checkIfSimPresent: async () => phone.sims.length > 0,
  async getSimCardDetails() {
    if (phone.permissions.READ_PHONE_STATE !== 'granted') throw new SmsError('PERMISSION_DENIED');
    return Object.fromEntries(phone.sims.map((sim, slot) => [`sim${slot + 1}`, sim]));
  },
  sendSmsThroughSim(_messageId, to, message, subscriptionId) {
    phone.sentSms.push({ to, message, subscriptionId });
  },
  sendDirectSms(_requestId, to, message) {
    phone.sentSms.push({ to, message });
  },
  async compose(_requestId, to, message) {
    const choices = ['Send', 'Cancel'] as const;
    const usual = phone.composerAnswer === 'sent' ? 'Send' : 'Cancel';
    const choice = await ask({ title: `New message to ${to}`, text: message, choices }, usual);
    if (choice === 'Cancel') return phone.composerAnswer === 'sent' ? 'cancelled' : phone.composerAnswer;
    phone.sentSms.push({ to, message });
    return 'sent';
  },
};

/** `onStateChanged` stays the real one. */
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
