import { useNavigation } from '../../core/navigation/useNavigation';
import { HandleBack } from '../HandleBack';
import { AwaitNetwork } from './AwaitNetwork';

/** Holds a start of the app until there is a connection, and begins it anew then. */
export default function NoNetwork() {
  const navigation = useNavigation();
  return (
    <HandleBack onBack={() => true}>
      <AwaitNetwork onConnected={() => navigation.navigate('FirstScreen')} />
    </HandleBack>
  );
}
