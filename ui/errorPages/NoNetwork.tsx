import { useNavigation } from '../../core/navigation/useNavigation';
import { HandleBack } from '../HandleBack';
import { AwaitNetwork } from './AwaitNetwork';

/** Waits for an internet connection while the app starts, and then restarts the app. */
export default function NoNetwork() {
  const navigation = useNavigation();
  return (
    <HandleBack onBack={() => true}>
      <AwaitNetwork onConnected={() => navigation.navigate('FirstScreen')} />
    </HandleBack>
  );
}
