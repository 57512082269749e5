import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { callBot } from '../../../shared/support/callBot';
import { Screen } from '../../../ui/Screen';

/** Page for links to the MITC consent. It only opens the support chat. */
export default function MITCConsent() {
  const navigation = useNavigation();
  useEffect(() => callBot({ navigate: navigation.replace }, { calledFrom: 'MitcConsent' }), [navigation]);
  return <Screen navigation={navigation} isLoading />;
}
