import { recordValidator } from '../../../core/errors/basicValidators';
import { dayInIndia, formatDate } from '../../../core/helpers/dates';
import {
  checkForKey,
  numberAt,
  objectAt,
  objectsAt,
  stringAt,
  stringsAt,
} from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

export interface Notice {
  name: string;
  /** Date of the notice, for example "2025-03-05". */
  date: string;
  /** Id of the document. A notice without an id can't be opened. */
  elementId?: string;
}

/** Legal notices of one type. `type` is the backend's name for the type. */
export interface NoticeGroup {
  type: string;
  notices: Notice[];
  /**
   * True if the backend lists this type first, because it is the most important type. The first notice of this type is
   * highlighted as new.
   */
  isFirst: boolean;
}

const idAt = (path: string, record: unknown) => stringAt(path, record) ?? numberAt(path, record)?.toString();

const noticeOf = (record: object): Notice => ({
  name: stringAt('name', record) ?? 'Notice',
  date: stringAt('sentOn', record)?.slice(0, 10) ?? '',
  elementId: idAt('FileUploadHistories_id', record),
});

/** Groups the notices by type, from the most to the least important type. Types without notices are left out. */
function noticesValidator(answer: unknown) {
  const letters = objectAt('data.letterData', recordValidator(answer));
  const types = stringsAt('priorityList', letters) ?? [];
  const groups = types.map((type, index): NoticeGroup => {
    const notices = objectsAt('data', checkForKey(type, letters, true)) ?? [];
    return { type, notices: notices.map(noticeOf), isFirst: index === 0 };
  });
  return {
    dueId: idAt('data.dueId', answer),
    groups: groups.filter(({ notices }) => notices.length > 0),
  };
}

/** Legal notices about overdue bills that the customer has received. */
export const legalNotices = createQuery({
  request: () =>
    new APIService(API_URLS.getLRNs, {
      queryParams: { endDate: formatDate(dayInIndia(), 'YYYY-MM-DD') },
      validator: noticesValidator,
    }).sendRequest(),
});

/**
 * Returns the first groups of legal notices, until they contain at least three notices in total. Groups are never
 * split.
 */
export function getFirstThreeElements(groups: readonly NoticeGroup[]): NoticeGroup[] {
  let total = 0;
  return groups.filter(({ notices }) => {
    const isShown = total < 3;
    if (isShown) total += notices.length;
    return isShown;
  });
}
