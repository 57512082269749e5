import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { MigrationHelpers } from './MigrationHelpers';
import { moveAtBank, offeredMove } from './offeredMove';

interface Options {
  navigation: Pick<ScreenNavigation, 'navigate' | 'push' | 'isFocused'>;
  /** Page that contains the banner about the migration to another card. */
  migrationScreen: 'HomeScreen' | 'PrimaryControls';
  isWanted?: boolean;
}

/**
 * Returns the texts and the `onPress` of the banner about the migration to another card, or undefined to hide the
 * banner.
 */
export function useOfferedMove({ navigation, migrationScreen, isWanted = true }: Options) {
  const offered = offeredMove.useData(({ data }) => data);
  const isAtBank = moveAtBank.useData(({ data, hasFailed }) => data ?? (hasFailed ? false : undefined));
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && isWanted) refetchMigration();
  }, [isFocused, isWanted]);
  useOnForeground(() => {
    if (isFocused && isWanted) refetchMigration();
  });
  if (!isWanted || !offered || isAtBank === undefined) return undefined;

  const { offer, message } = offered;
  const onPress = async () => {
    try {
      const route = await MigrationHelpers.getNextScreen({ cohortCode: message.cohortCode, data: offer });
      if (!navigation.isFocused()) return;
      EventLogger.actionEvent({
        action: 'ActionMigrationBanner',
        pageName: 'DashBoard',
        type: message.msgType,
      });
      // `navigate` returns to `StatusScreen` if that page is already open. `push` would open it twice, and both
      // instances would then open the next page.
      if (route === 'StatusScreen') navigation.navigate(route);
      else navigation.push(route, { data: offer, migrationScreen });
    } catch (error) {
      EventLogger.errorLog({
        errMsg: 'Something went wrong',
        error,
        type: EventLogger.errorTypes.LOGIC,
        funcName: 'onPress',
        fileName: 'MigrationBanner',
      });
    }
  };
  return { message, isAtBank, onPress };
}

/** Refetches the migration offer and its status, because the bank may have finished the migration. */
function refetchMigration(): void {
  offeredMove.fetchIfNeeded();
  moveAtBank.revalidate();
}
