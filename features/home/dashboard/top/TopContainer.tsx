import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { ActivateQuorvelModal } from '../../prompts/ActivateQuorvelModal';
import { handleConvertBalanceEmiDrawer } from '../balanceEmi/BalanceEmiDrawer';
import { getLastBillStatus } from '../data/lastBill';
import { useHomeTab } from '../data/useHomeTab';
import { BalanceEmiBanner } from './BalanceEmiBanner';
import { BillButton } from './bills/BillButton';
import { BillCard, BillCardLoader } from './bills/BillCard';
import { GenerateOverduePartiallyComponent } from './bills/GenerateOverduePartiallyComponent';
import { NotGeneratedFullyReferralComp } from './bills/NotGeneratedFullyReferralComp';
import { StatementScreenBilling } from './bills/StatementScreenBilling';
import { StatementScreenFullyPaid } from './bills/StatementScreenFullyPaid';
import { CardPin } from './CardPin';
import { CreditLine } from './CreditLine';
import { HomeHeader } from './HomeHeader';
import { LimitIncreaseBanner } from './LimitIncreaseBanner';
import type { BillCardProps } from './payOrInvite';
import { TrackAndActivate } from './TrackAndActivate';

interface TopContainerProps {
  navigation: Pick<AppNavigator, 'navigate'>;
}

/** The top of the home tab: who one is, what is left to spend, what is owed, and what the card still needs. */
export function TopContainer({ navigation }: TopContainerProps) {
  const [isActivating, setIsActivating] = useState(false);
  const isVirtual = useSession((data) => data.virtual[0]) === true;
  const needsPin = useSession((data) => data.cardState[0] !== null && data.cardState[0] !== 'PINSET');

  return (
    <View style={styles.top}>
      <View style={styles.ground} />
      <HomeHeader navigation={navigation} />
      <CreditLine />
      <BillSection navigation={navigation} />
      {isVirtual && <TrackAndActivate navigation={navigation} onActivate={() => setIsActivating(true)} />}
      {!isVirtual && needsPin && <CardPin navigation={navigation} />}
      <LimitIncreaseBanner navigation={navigation} />
      <ActivateQuorvelModal
        isVisible={isActivating}
        onClose={() => setIsActivating(false)}
        navigation={navigation}
      />
    </View>
  );
}

/** Which card a bill gets. A state that nobody knows yet is one to pay. */
function cardFor({ billLastStatus }: BillCardProps) {
  const { statementState, repayments } = billLastStatus?.billedSummary ?? {};
  switch (statementState) {
    case 'FULLY_PAID':
    case 'GENERATED_FULLY_PAID':
      return StatementScreenFullyPaid;
    case undefined:
    case 'NOT_GENERATED':
    case 'GENERATED_NO_SPENDS':
    case 'GENERATED_NO_DUES':
      return NotGeneratedFullyReferralComp;
    case 'GENERATED':
      return repayments ? GenerateOverduePartiallyComponent : StatementScreenBilling;
    default:
      return GenerateOverduePartiallyComponent;
  }
}

function BillSection({ navigation }: TopContainerProps) {
  const { isLoading, plan, ...records } = useHomeTab(
    useShallow((state) => ({
      isLoading: state.showBillPlaceholder,
      plan: state.balanceEmiData,
      billLastStatus: state.billLastStatus,
      referralData: state.referralData,
    })),
  );
  const isPrimary = useSession((data) => data.relationshipLevel) === 0;
  const { billLastStatus } = records;

  // A refresh reads the bill for everybody, but it isn't theirs.
  if (!isPrimary)
    return (
      <BillCard
        title="Your add-on card"
        text="What you spend is on the bill of the person who gave you this card."
      />
    );
  if (isLoading) return <BillCardLoader />;
  if (!billLastStatus) return <MissingBill />;

  const card = { navigation, ...records };
  const Card = cardFor(card);
  return (
    <>
      <Card {...card} />
      {plan && (
        <BalanceEmiBanner
          navigation={navigation}
          maxAmount={plan.maxEligibleAmt}
          madAmount={billLastStatus.billedSummary?.mad}
          handleConvertBalanceEmiDrawer={() => handleConvertBalanceEmiDrawer(true)}
        />
      )}
    </>
  );
}

function MissingBill() {
  const tryAgain = () => {
    useHomeTab.setState({ showBillPlaceholder: true });
    getLastBillStatus();
  };
  return (
    <BillCard title="Your bill" text="It is not available right now. Nothing about it has changed.">
      <BillButton text="Try again" isSecond onPress={tryAgain} />
    </BillCard>
  );
}

const styles = StyleSheet.create({
  top: { gap: DIMENSIONS.SPACING.r, paddingTop: DIMENSIONS.SPACING.sm },
  // The bill card stands half on it; the rest is for a page that is pulled down too far.
  ground: {
    position: 'absolute',
    top: -600,
    left: 0,
    right: 0,
    height: 600 + 216,
    borderBottomLeftRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_4,
    borderBottomRightRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_4,
    backgroundColor: palette.deepBlue,
  },
});
