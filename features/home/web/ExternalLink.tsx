import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { webOriginOf } from '../links/addresses';
import { followPageMessage } from './followPageMessage';
import { PageInApp } from './PageInApp';
import { useHandedOverPage } from './useHandedOverPage';

/** Their pages are told who the customer is, by the record that was handed over. */
const jsInjectableScreen: readonly unknown[] = ['DemogChanges', 'RekycStatusScreen'];

/** The app's own browser page. Callers fill `WEB_REDIRECTION_DATA` first. */
export default function ExternalLink() {
  const navigation = useNavigation();
  const calledFrom = useParams('ExternalLink')?.calledFrom;
  const { url, headerName, data } = useHandedOverPage();
  const origin = webOriginOf(url);
  const isTold = origin && data && jsInjectableScreen.includes(calledFrom);

  return (
    <PageInApp
      url={url}
      headerName={headerName}
      message={isTold ? { text: JSON.stringify(data), origin } : undefined}
      onMessage={(text, pageUrl) => followPageMessage(navigation, text, pageUrl)}
    />
  );
}
