import { Icon } from '../../../../ui/icons/Icon';
import { palette } from '../../../../ui/theme/palette';
import { DisplayList } from './DisplayList';
import type { MigrationStep } from './SepratorBox';

const GREEN = '#18AA1B';

const finished: MigrationStep = {
  dash2height: 15,
  dashColor: GREEN,
  boxStyle: { backgroundColor: '#DCF2DD' },
  // This darker green is easier to read than `GREEN`.
  titleTextStyle: { color: palette.green },
  shadowStyle: { borderColor: GREEN, boxShadow: `0px 1px 4px ${GREEN}66` },
  RightComponent: <Icon name="check-circle" size={20} color={GREEN} />,
};
const offerTaken: MigrationStep = {
  ...finished,
  count: 'Step 1',
  title: 'Accept the offer',
  hideFirstDash: true,
};
const kycDone: MigrationStep = { ...finished, count: 'Step 2', title: 'Complete KYC' };

/** Steps that are shown before the customer has accepted the migration to a new card. */
export const migrationSteps: readonly MigrationStep[] = [
  { count: 'Step 1', title: 'Accept the offer', hideFirstDash: true, dash2height: 15 },
  { count: 'Step 2', title: 'Complete KYC', dash2height: 15 },
  {
    count: 'Step 3',
    title: 'Clear your outstanding',
    dash2height: 172,
    BottomComponent: (
      <>
        <DisplayList text="Pay your outstanding balance, along with EMIs if any." />
        <DisplayList text="The payable amount will be adjusted against your FD, and the balance FD amount will be refunded to you in 5-7 working days." />
        <DisplayList text="Active EMIs will be foreclosed without any charges." />
      </>
    ),
  },
  {
    count: 'Step 4',
    title: 'Proceed to upgrade',
    dash2height: 0,
    BottomComponent: (
      <DisplayList showDott={false} text=" Get access to your virtual Quorvel in 1-2 working days." />
    ),
  },
];

/** Steps that are shown while the FD of the old credit card can't be closed yet. */
export const migrationPendingSteps: readonly MigrationStep[] = [
  offerTaken,
  kycDone,
  {
    count: 'Step 3',
    title: 'Close FD',
    dash2height: 0,
    BottomComponent: (
      <DisplayList showDott={false} text="Pay off your total outstanding amount using your FD." />
    ),
  },
];

/** Steps that are shown during the countdown before the old credit card is blocked. */
export const migrationFDClosure: readonly MigrationStep[] = [
  offerTaken,
  kycDone,
  { ...finished, count: 'Step 3', title: 'Clear your total outstanding' },
  {
    count: 'Step 4',
    title: 'Proceed to upgrade',
    dash2height: 0,
    BottomComponent: (
      <DisplayList
        showDott={false}
        text="Get access to your virtual Quorvel and start using it right away."
      />
    ),
  },
];
