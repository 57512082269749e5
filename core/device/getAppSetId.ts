import { deviceInfo } from '../../platform/deviceInfo';
import { createQuorvelError } from '../errors/errorFactory';
import { errorNames, services } from '../errors/QuorvelError';
import { checkForKey } from '../helpers/lookups';
import { sendErrorToFirebase } from '../logging/sendErrorToFirebase';

/**
 * Returns Android's app set id, which is equal for all apps of one developer on this phone. Returns null if the phone
 * has none.
 */
export async function getAppSetId(): Promise<{ appSetId?: string } | null> {
  try {
    const appSet = await deviceInfo.getAppSetIdSync();
    if (checkForKey('appSetId', appSet)[0]) return appSet;
    throw createQuorvelError('AppSetID Not presented', services.Default, errorNames.MissingValues);
  } catch (error) {
    sendErrorToFirebase(error);
    return null;
  }
}
