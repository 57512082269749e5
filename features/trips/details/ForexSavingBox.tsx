/*
 * Loads the saving for an exchange and shows it in a box, with a button that opens a sheet with
 * the details. The box and the sheet use the same loaded answer, so opening the sheet needs no
 * request here.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { memoize } from '../../../core/helpers/memoize';
import { createQuery } from '../../../core/requests/createQuery';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { askForexSaving, type Exchange } from '../currencies/exchange';
import { ForexSavedModal } from '../currencies/ForexSavedModal';

const savingOn = memoize((exchange: Exchange) => createQuery({ request: () => askForexSaving(exchange) }));

/**
 * Shows the foreign exchange fees that the customer saves on a trip. Renders nothing if the amount is 0 or can't be
 * loaded.
 */
export function ForexSavingBox({ exchange }: { exchange: Exchange }) {
  // The trip page creates a new `exchange` object on each render. A lookup by object identity
  // would therefore give a new query each time and restart the effect below.
  const query = savingOn(exchange);
  const saving = query.useData((state) => state.data);
  const [isOpen, setIsOpen] = useState(false);
  // `void` drops the result of the call, because React expects an effect to return nothing or a
  // cleanup function.
  useEffect(() => void query.fetchIfNeeded(), [query]);
  // Also covers the time before the answer arrives. The return has to stay below the hooks,
  // because React needs the same hooks on each render.
  if (!saving?.amountSavedUsingQuorvel) return null;
  return (
    <View style={styles.box}>
      <VynText>You can save</VynText>
      <MoneyComp amount={saving.amountSavedUsingQuorvel} size="xl" textColor={THEME.state_success} />
      <VynText>on forex fees with Quorvel</VynText>
      <VynButton
        text="See How"
        color={THEME.bg_white}
        textColor={THEME.text_black}
        borderWidth={1}
        borderColor={THEME.text_black}
        borderRadius={24}
        width="auto"
        onPress={() => setIsOpen(true)}
      />
      <ForexSavedModal showForexSaved={isOpen} setshowForexSaved={setIsOpen} forexData={saving} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
    backgroundColor: THEME.bg_tint_green,
  },
});
