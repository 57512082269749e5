import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { callBot } from '../../../shared/support/callBot';
import { Screen } from '../../../ui/Screen';

/** Links to the MITC consent open this page, which immediately opens the support chat instead. */
export default function MITCConsent() {
  const navigation = useNavigation();
  useEffect(() => callBot({ navigate: navigation.replace }, { calledFrom: 'MitcConsent' }), [navigation]);
  return <Screen navigation={navigation} isLoading />;
}
