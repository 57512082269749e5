import { recordWith } from '../../../core/errors/basicValidators';
import { getCustomText } from '../../../core/helpers/getCustomText';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { type StoreItem, storeItemOf } from './StoreItem';

const blankLine = '\n\n';

/** Replaces `<br>` tags with blank lines. If one text contains other tags, all three texts stay unchanged. */
function formatTexts(item: StoreItem): StoreItem {
  const { shortDescription, howToRedeem, description } = item;
  const texts = { shortDescription, howToRedeem, description };
  return { ...item, ...getCustomText({ br: blankLine, 'br/': blankLine }, texts) };
}

/** Fetches the details of an item. `service` is "STORE", or "FACILITIES" for home services. */
export const getDetails = (itemNo: string, service: string): Promise<StoreItem> =>
  new APIService(API_URLS.storeItem, {
    queryParams: { service, itemNo },
    validator: recordWith('name', 'minPrice', 'price'),
    formatter: (record) => formatTexts({ ...storeItemOf(record), itemNo }),
  }).sendRequest();
