import { getUrlParams, isWithin } from '../../../core/helpers/pageAddress';
import { openLink } from '../../../core/links/openLink';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { toast } from '../../../platform/toast';
import { Redirect } from '../../../ui/Redirect';
import { WebSession } from '../../../ui/web/WebSession';
import { signOnPage } from './signOnPage';

/**
 * Returns the status from the URL that ends the session on the bank's website, or null for all other URLs. The status
 * is only logged, because `StatusScreen` asks the backend for the result.
 */
const endAt = (address: string): string | null =>
  GLOBAL_DATA.bankCode === 'SBM' && isWithin(settings.sessionEndUrl, address)
    ? (getUrlParams({ url: address, queries: ['status'] }).status ?? '')
    : null;

/** Shows the website of the bank SBM until it returns to the app. */
export default function PostofferWebview() {
  const navigation = useNavigation();
  const token = useParams('PostofferWebview')?.token;
  if (!token) return <Redirect />;
  return (
    <WebSession
      page={{ html: signOnPage(token) }}
      title="Your card application"
      endAt={endAt}
      onEnd={(status) => {
        EventLogger.statusEvent({ statusKey: 'PostofferWebview', statusValue: status });
        navigation.navigate('StatusScreen');
      }}
      onOtherLink={openLink}
      closes="whenFailed"
      onClose={() => {
        toast.show('Something Went Wrong!', 'short');
        navigation.goBack();
      }}
    />
  );
}
