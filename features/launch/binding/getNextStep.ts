import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Where whoever has this number goes on, once its SIM is bound. */
export function getNextStep(): 'EmailSignIn' | 'DirectWelcome' | 'MobileNumberAppLock' {
  const { eligible, family } = GLOBAL_DATA;
  // The company may leave a flag open; that is no "no".
  if (eligible === true || (family === true && eligible === false)) return 'EmailSignIn';
  return remoteConfigValues.isDirectFlowOpen === true ? 'DirectWelcome' : 'MobileNumberAppLock';
}
