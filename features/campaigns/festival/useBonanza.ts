import { stringAt } from '../../../core/helpers/lookups';
import { serverTime } from '../../../core/helpers/serverTime';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { BONANZA, prizeCampaigns } from '../../../shared/rewards/exclusives/prizeCampaigns';
import { referralProgramme } from '../../../shared/rewards/referral/referralProgramme';

/**
 * Loads the Christmas festival. Each festival page uses this hook, because a push notification can open any of these
 * pages first.
 */
export function useBonanza() {
  const { data, hasFailed } = prizeCampaigns.useData();
  const isExpired = useSessionExpiry((state) => state.isExpired);
  useFocusEffect(() => {
    prizeCampaigns.fetchIfNeeded();
    // Loads the customer's referral code, because each shared message contains a referral link.
    referralProgramme.fetchIfNeeded();
  });
  const festival = data?.find(({ uid }) => uid === BONANZA);
  const timeAt = (name: string) => new Date(stringAt(name, festival?.campaign) ?? Number.NaN).getTime();
  return {
    festival,
    isLoading: !data && !hasFailed,
    hasFailed: !data && hasFailed && !isExpired,
    startAt: timeAt('startAt'),
    isOver: serverTime() > timeAt('endAt'),
    retry: prizeCampaigns.fetchIfNeeded,
  };
}
