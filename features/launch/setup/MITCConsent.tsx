import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { callBot } from '../../../shared/support/callBot';
import { Screen } from '../../../ui/Screen';

/** Where the link to the consent leads: the chat bot takes the place of this page. */
export default function MITCConsent() {
  const navigation = useNavigation();
  useEffect(() => callBot({ navigate: navigation.replace }, { calledFrom: 'MitcConsent' }), [navigation]);
  return <Screen navigation={navigation} isLoading />;
}
