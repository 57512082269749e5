import { required } from '../../../core/errors/basicValidators';
import { objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { THEME } from '../../../ui/theme/THEME';
import { ALL_CATEGORIES } from './getVouchers';

export interface Category {
  code: string;
  name: string;
  /** Icon of the category. Undefined for "All", whose icon is part of the app. */
  iconUrl?: string;
  /** Background colour while the category is selected. */
  activeColor: string;
  backgroundColor: string;
}

const plain = { activeColor: THEME.bg_white, backgroundColor: '#908d8d' };

function categoryOf(record: object): Category[] {
  const code = stringAt('code', record);
  if (!code) return [];
  const activeColor = stringAt('metadata.activeColor', record);
  const backgroundColor = stringAt('metadata.inActiveColor', record);
  const colours = activeColor && backgroundColor ? { activeColor, backgroundColor } : plain;
  return [{ code, name: stringAt('name', record) ?? '', iconUrl: stringAt('iconUrl', record), ...colours }];
}

/** Categories of gift cards, starting with "All". */
export const voucherCategories = createQuery({
  request: () =>
    new APIService(API_URLS.storeCategories, {
      queryParams: { service: 'STORE' },
      validator(answer): Category[] {
        const categories = (objectsAt('categoryDataList', answer) ?? []).flatMap(categoryOf);
        required(categories[0], 'category');
        return [{ code: ALL_CATEGORIES, name: 'All', ...plain }, ...categories];
      },
    }).sendRequest(),
});
