/*
 * Wraps the content of a festival page in a header and a scroll view, and handles the states in
 * which there is no content to show. The caller runs the useBonanza hook and passes the result in,
 * so the page and its frame work from the same data. The children are shown only when a festival
 * exists.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import type { useBonanza } from './useBonanza';

interface BonanzaPageProps {
  title: string;
  bonanza: ReturnType<typeof useBonanza>;
  children?: ReactNode;
}

/**
 * Layout of all pages of the Christmas festival. It also shows the loading state, errors, and a message if there is no
 * festival.
 */
export function BonanzaPage({ title, bonanza, children }: BonanzaPageProps) {
  // The caller's own code and its children elements are evaluated even without a festival, so a
  // page must cope with a missing festival before it gets here.
  const { festival, isLoading, hasFailed, retry } = bonanza;
  return (
    <ScreenWithHeader
      navigation={useNavigation()}
      title={title}
      isLoading={isLoading}
      isError={hasFailed}
      errorConfig={{ errorDescription: 'Please try after some time', onRetryPress: retry }}
    >
      <ScrollView contentContainerStyle={styles.page}>{festival ? children : <NoBonanza />}</ScrollView>
    </ScreenWithHeader>
  );
}

/**
 * Gives the customer a way on to the other offers instead of an empty page.
 */
function NoBonanza() {
  const navigation = useNavigation();
  return (
    <ListError header="Christmas Bonanza is not available now" description="Please see our other offers.">
      <VynButton text="Quorvel Exclusives" onPress={() => navigation.navigate('Offers')} />
    </ListError>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
});
