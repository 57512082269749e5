/*
 * Lets the customer set the telecom circle of the number by hand. The circles come from
 * `mobileCircles` and are filtered by the search text on the phone, without another request. A
 * press stores the circle, starts a new lookup and opens the plans without waiting for the result.
 * The loader stays until there are circles to show.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ErrorEnums } from '../../../shared/bills/ErrorEnums';
import { Touchable } from '../../../ui/buttons/Touchable';
import { SearchField } from '../../../ui/forms/SearchField';
import { Icon } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { ListError } from '../../../ui/placeholders/ListError';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import { BillPage } from '../BillPage';
import { mobileCircles } from './circles';
import { type Circle, correct, fetchOperatorAndCircle } from './useRechargePlansStore';

/**
 * Used for the list's `rowHeight` and for the height in the row style. The two must agree, or the
 * list would reckon with a height that the rows don't have.
 */
const ROW = 64;

/** Asks for the telecom circle of a prepaid number. */
export default function SelectCircle() {
  const navigation = useNavigation();
  const { data: circles, hasFailed } = mobileCircles.useData();
  const [text, setText] = useState('');
  // `void` drops the returned promise, because an effect may return nothing but a cleanup
  // function.
  useEffect(() => void mobileCircles.fetchIfNeeded(), []);

  // Spaces at the ends and upper case don't matter: " MUM " becomes "mum" and matches "Mumbai". An
  // empty field gives "", which is part of each name, so the whole list shows.
  const wanted = text.trim().toLowerCase();
  // The order matters: `fetchOperatorAndCircle` takes no arguments, so the circle has to be stored
  // first. The lookup isn't awaited, because `SelectPlans` reads the loading state and the fault
  // from the same store.
  const choose = (circle: Circle) => {
    correct(circle);
    fetchOperatorAndCircle();
    navigation.navigate('SelectPlans');
  };
  // A failed load counts as an error only if there are no circles at all. Circles from an earlier
  // load stay usable.
  return (
    <BillPage
      title="Select region"
      isError={!circles && hasFailed}
      errorConfig={{ ...ErrorEnums.DATA_NOT_AVAILABLE, onRetryPress: mobileCircles.fetchIfNeeded }}
    >
      {circles ? (
        <>
          <SearchField
            label="Search region"
            value={text}
            onChangeText={setText}
            onClear={() => setText('')}
          />
          <VynList
            data={circles.filter(({ circleName }) => circleName.toLowerCase().includes(wanted))}
            rowHeight={ROW}
            keyExtractor={({ circleRefID }) => circleRefID}
            keyboardShouldPersistTaps="handled"
            ListHeaderComponent={<SectionTitle title="Region (circle) of this number" />}
            ListEmptyComponent={<ListError header="Data not found" description="Please try again" />}
            renderItem={({ item }) => (
              <Touchable onPress={() => choose(item)} style={styles.row}>
                <RoundIcon name="location-on" />
                <VynText fontStyle="semiBold" textAlign="left" style={styles.name}>
                  {item.circleName}
                </VynText>
                <Icon name="chevron-right" size={20} color={THEME.text_gray} />
              </Touchable>
            )}
          />
        </>
      ) : (
        <VynLoader />
      )}
    </BillPage>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: ROW,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    borderBottomWidth: 1,
    borderBottomColor: THEME.borderColor,
  },
  name: { flex: 1 },
});
