/*
 * Lays out the controls that `useControlsServices` loads for one member: payment channels, the
 * monthly limit and the switch for the card itself. The hook owns the data and the requests, and
 * the components below only receive values and callbacks. Loading the controls and reading the
 * limit can fail separately, so the limit has its own nested `QueryContent` and the switches stay
 * usable without it.
 */
import { StyleSheet, View } from 'react-native';
import type { FamilyMember } from '../../../shared/family/familyList';
import { ListLoader, loaderTypes } from '../../../ui/placeholders/ListLoader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { CardStatusControl } from './CardStatusControl';
import { ChannelControl } from './ChannelControl';
import { MonthlyLimitControl } from './MonthlyLimitControl';
import { useControlsServices } from './useControlsServices';

interface FamilyMemberControlsProps {
  /**
   * The identifier is required here, although a `FamilyMember` may lack it, so callers must check
   * it first.
   */
  memberDetails: FamilyMember & { realId: string };
  /** Called after a change of the monthly limit. The page then reloads `LimitPanel`, whose amounts are outdated. */
  hideLimits: () => void;
}

/**
 * Controls of a family member's card. If the card is deactivated, only the switch that activates the card is visible.
 */
export function FamilyMemberControls({ memberDetails, hideLimits }: FamilyMemberControlsProps) {
  const { firstName = 'this member' } = memberDetails;
  const controls = useControlsServices(memberDetails, 'FamilyMemberDetails');
  const { transactionControls, limit, isLimitUnread, hasFailed } = controls;
  // The card's own switch comes in the same list as the channels and is told apart by its key.
  // Without it nothing is drawn below, not even the channels.
  const cardStatus = transactionControls.find(({ allowKeyName }) => allowKeyName === 'allowDebit');
  // Compares by reference, which works because `cardStatus` was taken from this same array. With
  // one control for each of the four keys, three channels remain.
  const channels = transactionControls.filter((each) => each !== cardStatus);
  return (
    <QueryContent
      what="this card’s controls"
      hasFailed={hasFailed}
      onRetry={controls.refresh}
      placeholder={<ListLoader noOfLoader={4} loaderType={loaderTypes.TRANSACTION_LIST} />}
    >
      {cardStatus && (
        <View style={styles.column}>
          {!cardStatus.isLockedByParent && (
            <>
              <SectionTitle title="Transaction Control" />
              {channels.map((control) => (
                <ChannelControl key={control.title} control={control} onToggle={controls.toggle} />
              ))}
              <QueryContent
                what="the monthly limit"
                hasFailed={isLimitUnread}
                onRetry={controls.refresh}
                placeholder={null}
              >
                {limit && (
                  <MonthlyLimitControl
                    value={limit.value}
                    changeLimit={async (rupees) => {
                      // The amounts are hidden only after the change has succeeded. If the request
                      // is rejected, `hideLimits` is skipped and the rejection reaches
                      // `MonthlyLimitControl`.
                      await controls.changeLimit(rupees);
                      hideLimits();
                    }}
                  />
                )}
              </QueryContent>
            </>
          )}
          <SectionTitle title="Card control" />
          <CardStatusControl control={cardStatus} firstName={firstName} onToggle={controls.toggle} />
        </View>
      )}
    </QueryContent>
  );
}

const styles = StyleSheet.create({ column: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm } });
