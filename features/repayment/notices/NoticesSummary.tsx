import { useEffect } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { SectionTitle } from '../../../ui/SectionTitle';
import { getFirstThreeElements, legalNotices } from './legalNotices';
import { NoticeGroups } from './NoticeGroups';

/** Shows the first legal notices about overdue bills, with a link to all of them. Hidden if there are none. */
export function NoticesSummary() {
  const navigation = useNavigation();
  const notices = legalNotices.useData(({ data }) => data);
  useEffect(() => void legalNotices.fetchIfNeeded(), []);
  if (!notices || notices.groups.length === 0) return null;
  return (
    <>
      <SectionTitle
        title="Legal notices"
        more={{ text: 'See all', onPress: () => navigation.navigate('LRNScreen') }}
      />
      <NoticeGroups groups={getFirstThreeElements(notices.groups)} dueId={notices.dueId} />
    </>
  );
}
