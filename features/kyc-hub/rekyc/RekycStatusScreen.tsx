import { useEffect } from 'react';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { Screen } from '../../../ui/Screen';
import { useAccountPage } from './useAccountPage';

/** The way to the page on which card holders prove once more who they are. */
export default function RekycStatusScreen() {
  useEffect(() => EventLogger.pageEvent({ pageName: 'RekycStatusScreen' }), []);
  useAccountPage('RekycStatusScreen');
  return <Screen navigation={useNavigation()} isLoading />;
}
