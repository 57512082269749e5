import type { FiveXData } from '../../../shared/campaigns/fiveX/format5xData';
import { CatIconList } from './CatIconList';
import { FiveXSheet } from './FiveXSheet';

interface RewardsModalProps {
  isVisible: boolean;
  close: () => void;
  data: FiveXData;
}

/** Shows in how many more categories the customer must buy something to unlock 5X reward points. */
export const RewardsModal = ({
  data: { topCategories, moreCategoriesToTransact: missing },
  ...sheet
}: RewardsModalProps) => (
  <FiveXSheet
    {...sheet}
    title={`Spend on ${missing} ${missing > 1 ? 'categories' : 'category'} to Unlock 5X Multiplier`}
    text="Get 5X points on your top 2 categories each month."
    button="Got It"
  >
    <CatIconList topCategories={topCategories} type="square" />
  </FiveXSheet>
);
