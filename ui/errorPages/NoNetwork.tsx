import { useNavigation } from '../../core/navigation/useNavigation';
import { HandleBack } from '../HandleBack';
import { AwaitNetwork } from './AwaitNetwork';

/** Page that opens if the phone is offline when the app starts. The start continues when the phone is online. */
export default function NoNetwork() {
  const navigation = useNavigation();
  return (
    <HandleBack onBack={() => true}>
      <AwaitNetwork onConnected={() => navigation.navigate('FirstScreen')} />
    </HandleBack>
  );
}
