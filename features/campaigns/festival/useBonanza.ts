import { stringAt } from '../../../core/helpers/lookups';
import { serverTime } from '../../../core/helpers/serverTime';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useSessionExpiry } from '../../../core/session/sessionExpiry';
import { BONANZA, festivals } from '../../../shared/rewards/exclusives/festivals';
import { referralProgramme } from '../../../shared/rewards/referral/referralProgramme';

/** The festival, for its own pages: a push may open any of them first. */
export function useBonanza() {
  const { data, hasFailed } = festivals.use();
  const isExpired = useSessionExpiry((state) => state.isExpired);
  useFocusEffect(() => {
    festivals.fetchIfNeeded();
    // A customer who shares something invites with it.
    referralProgramme.fetchIfNeeded();
  });
  const festival = data?.find(({ uid }) => uid === BONANZA);
  const timeAt = (name: string) => new Date(stringAt(name, festival?.campaign) ?? Number.NaN).getTime();
  return {
    festival,
    /** Nobody knows yet whether there is one. */
    isLoading: !data && !hasFailed,
    hasFailed: !data && hasFailed && !isExpired,
    startAt: timeAt('startAt'),
    isOver: serverTime() > timeAt('endAt'),
    retry: festivals.fetchIfNeeded,
  };
}
