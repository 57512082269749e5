/*
 * Logs the press on the delete row and chooses the next page from the customer's tickets, which
 * are fetched again for each attempt.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { customerTickets } from '../../../shared/support/tickets/customerTickets';
import { isOpenClosureRequest } from '../../../shared/support/tickets/Ticket';

export const logDeletePress = () =>
  amplitudeLogEvent(amplitudeEvents.ACTION_TAKEN, { action_name: 'Action_AccountDelete_Clicked' });

/**
 * Opens the customer's ticket if the customer has already requested to close the account. Otherwise opens the page that
 * explains how to close it.
 */
export async function openAccountDeletion(
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>,
): Promise<void> {
  try {
    const ticketsData = await customerTickets.refetch();
    // The customer may have left the page while the tickets were loading. Navigating now would
    // pull them away from where they went.
    if (!navigation.isFocused()) return;
    if (ticketsData.some(isOpenClosureRequest)) navigation.navigate('DeleteAccountTickets', { ticketsData });
    else navigation.navigate('DeleteAccountInfo');
  } catch (error) {
    // An expired session ends here without a log entry or navigation.
    if (isSessionExpired(error)) return;
    const respStatus = httpStatusOf(error);
    // An error without an HTTP status is logged as CATCH. One with a status, such as 500, is
    // logged as API.
    const type = respStatus === undefined ? EventLogger.errorTypes.CATCH : EventLogger.errorTypes.API;
    EventLogger.errorLog({ type, error, respStatus, fileName: 'ProfileTab', funcName: 'fetchTickets' });
  }
}
