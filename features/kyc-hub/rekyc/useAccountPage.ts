import { useRef } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { type AccountPage, openAccountPage } from './openAccountPage';

/**
 * Opens a web page as soon as the current page opens. When the customer comes back from the web page, the current page
 * closes too.
 */
export function useAccountPage(pageName: AccountPage, isOffered = true): void {
  const navigation = useNavigation();
  const hasOpened = useRef(false);

  const open = async () => {
    try {
      await openAccountPage(navigation, pageName);
    } catch (error) {
      if (isSessionExpired(error) || !navigation.isFocused()) return;
      EventLogger.errorEvent({ methodName: 'generateSession', pageName, error: 'Invalid Response' });
      navigation.goBack();
      toast.show('Something Went Wrong!', 'short');
    }
  };
  useFocusEffect(() => {
    if (!isOffered) return;
    if (hasOpened.current) return navigation.goBack();
    hasOpened.current = true;
    open();
  });
}
