/*
 * Shows the chosen delivery address, asks for a declaration about it and starts the creation of
 * the card. `useCardCreation` owns the progress, and this page only chooses what to show: the
 * address with the declaration, the waiting page, or a note that the result is unknown. The answer
 * to the declaration is kept here and handed over when the button is pressed.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import type { Routes } from '../../../core/navigation/Routes';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { AddressContainer } from '../delivery/AddressContainer';
import { AddressDeclaration } from '../delivery/AddressDeclaration';
import { CardInMaking } from './CardInMaking';
import { useCardCreation } from './useCardCreation';

const pageName = 'Page_FinalizedAddress';

/** Shows the delivery address for a last check, and creates the card. */
export default function FinalizedAddress() {
  const params = useParams('FinalizedAddress');
  // The check is done in a separate component so that `LastLook`, with its hooks and analytics
  // events, is mounted only when there is an address.
  return params?.deliveryAddress ? <LastLook {...params} /> : <Redirect />;
}

function LastLook({ deliveryAddress, backDisabled }: NonNullable<Routes['FinalizedAddress']>) {
  const navigation = useNavigation();
  // Null means that the applicant hasn't answered yet, which differs from the answer false.
  // Pressing the button with null shows a toast that asks for the declaration.
  const [caSameAsPa, setCaSameAsPa] = useState<boolean | null>(null);
  // `showCardCreation` is true while the waiting page is shown. `mayExist` is true when a request
  // ended without a clear result, so the card may already have been created.
  const { canCreate, showCardCreation, mayExist, onClickCreateCard } = useCardCreation(navigation);

  useFocusEffect(() => {
    analytics.event(pageName);
    postHogCapture.screen({ pageName });
    analytics.event('Onboarding_Status', { page: 'FinalizedAddress' });
  });

  // Going back is blocked if the route asks for it or while the card is being created. The footer
  // disappears during creation, so the button can't be pressed again. If `mayExist` is true, the
  // same button with the same handler checks the status, and a note replaces the declaration
  // because there is nothing left to declare.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => backDisabled || showCardCreation}
      footer={
        !showCardCreation && (
          <VynButton
            text={mayExist ? 'Check card status' : 'Create my card'}
            type={canCreate ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={() => onClickCreateCard(caSameAsPa)}
          />
        )
      }
    >
      {showCardCreation ? (
        <CardInMaking />
      ) : (
        <>
          <CommonHeader text="We’re ready to create your card" showBack={false} />
          <ScrollView contentContainerStyle={styles.page}>
            <View style={styles.section}>
              <VynText size="s" fontStyle="bold" textAlign="left">
                We’ll send your card to
              </VynText>
              <AddressContainer address={deliveryAddress} />
            </View>
            {mayExist ? (
              <VynText color={THEME.text_body_main} style={styles.section}>
                We don’t know yet if your card was created. Please tap “Check card status”.
              </VynText>
            ) : (
              <AddressDeclaration caSameAsPa={caSameAsPa} onChange={setCaSameAsPa} />
            )}
          </ScrollView>
        </>
      )}
    </Screen>
  );
}

/**
 * `section` is used for a view and for the note. Its `lineHeight` only has an effect on the note,
 * because views ignore it.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: DIMENSIONS.SPACING.xl, paddingBottom: DIMENSIONS.SPACING.l },
  section: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.sm,
    lineHeight: 21,
  },
});
