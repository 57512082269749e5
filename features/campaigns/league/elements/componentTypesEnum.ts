import { keysAsValues } from '../../../../core/helpers/keysAsValues';

/** Types of elements that the backend can use to describe a league page. */
export const componentTypesEnum = keysAsValues(
  'SEPARATOR',
  'HEADING',
  'ONLY_TEXT',
  'ICON_TEXT',
  'SPACE_PADDING',
  'ENGAGE_BUTTON',
  'BENEFIT_BANNER',
  'AVATAR_NAME_RANK_MEDALS',
  'AVATAR_RANKING',
  'LEADER_BOARD_RANKINGS',
  'MEDALS_LIST',
  'TERMS_CONDITION_DRAWER',
  'PRIMARY_BANNER',
  'SECONDARY_BANNERS',
  'HYPERLINKED_SECONDARY_BANNERS',
);
export type ComponentType = keyof typeof componentTypesEnum;
