/*
 * Draws the small blue line icon of a "Manage" feature, looked up by the feature's id.
 */
import Svg, { Path } from 'react-native-svg';
import type { ManageItemId } from '../../../shared/card/manage/ManageItem';
import { categoryGlyphs } from '../../../ui/categories/categoryGlyphs';
import { glyphs } from '../../../ui/icons/glyphs';
import { palette } from '../../../ui/theme/palette';

/**
 * The Record type forces an entry for each ManageItemId, so a new id doesn't compile until it has
 * a drawing.
 */
const drawings: Record<ManageItemId, string> = {
  EMI: categoryGlyphs.emi,
  RENT: categoryGlyphs.rent,
  PLCC: categoryGlyphs.wallet,
  SUBSCRIPTION: glyphs.refresh,
  FD: glyphs['account-balance'],
  TRIPS: categoryGlyphs.travel,
  FAMILY:
    'M16 21v-2a4 4 0 0 0-4-4H6a4 4 0 0 0-4 4v2M5 7a4 4 0 1 0 8 0a4 4 0 1 0-8 0M22 21v-2a4 4 0 0 0-3-3.87M16 3.13a4 4 0 0 1 0 7.75',
  TOKENS: glyphs.security,
  CONTROLS: glyphs.tune,
};

/**
 * The paths use a 24-unit grid that is scaled to 20, so the stroke of 2 appears about 1.67 wide.
 */
export const ManagePicture = ({ id }: { id: ManageItemId }) => (
  <Svg width={20} height={20} viewBox="0 0 24 24" fill="none">
    <Path
      d={drawings[id]}
      stroke={palette.blue}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
