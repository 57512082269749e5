import { recordValidator } from '../../../core/errors/basicValidators';
import { dayInIndia, formatDate } from '../../../core/helpers/dates';
import { checkForKey, numberAt, recordAt, recordsAt, textAt, textsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

export interface Notice {
  name: string;
  /** "2025-03-05" */
  date: string;
  /** Of its document; a notice without one can't be opened. */
  elementId?: string;
}

/** Notices of one kind, under the company's name for it. */
export interface NoticeGroup {
  type: string;
  notices: Notice[];
  /** Of the kind that matters most the first notice stands out. */
  isFirst: boolean;
}

const idAt = (path: string, record: unknown) => textAt(path, record) ?? numberAt(path, record)?.toString();

const noticeOf = (record: object): Notice => ({
  name: textAt('name', record) ?? 'Notice',
  date: textAt('sentOn', record)?.slice(0, 10) ?? '',
  elementId: idAt('FileUploadHistories_id', record),
});

/** In the company's order, which says what matters most; kinds without notices are left out. */
function noticesValidator(answer: unknown) {
  const letters = recordAt('data.letterData', recordValidator(answer));
  const types = textsAt('priorityList', letters) ?? [];
  const groups = types.map((type, index): NoticeGroup => {
    const notices = recordsAt('data', checkForKey(type, letters, true)) ?? [];
    return { type, notices: notices.map(noticeOf), isFirst: index === 0 };
  });
  return {
    dueId: idAt('data.dueId', answer),
    groups: groups.filter(({ notices }) => notices.length > 0),
  };
}

/** The letters that the company has sent about late dues. */
export const legalNotices = createReading({
  request: () =>
    new APIService(API_URLS.getLRNs, {
      queryParams: { endDate: formatDate(dayInIndia(), 'YYYY-MM-DD') },
      validator: noticesValidator,
    }).sendRequest(),
});

/** For a summary: whole kinds, until there are three notices. */
export function getFirstThreeElements(groups: readonly NoticeGroup[]): NoticeGroup[] {
  let total = 0;
  return groups.filter(({ notices }) => {
    const isShown = total < 3;
    if (isShown) total += notices.length;
    return isShown;
  });
}
