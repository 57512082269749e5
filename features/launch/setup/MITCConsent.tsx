import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { callBot } from '../../../shared/support/callBot';
import { Screen } from '../../../ui/Screen';

/** Target of the link to the MITC consent. The page replaces itself with the chatbot. */
export default function MITCConsent() {
  const navigation = useNavigation();
  useEffect(() => callBot({ navigate: navigation.replace }, { calledFrom: 'MitcConsent' }), [navigation]);
  return <Screen navigation={navigation} isLoading />;
}
