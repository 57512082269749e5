/*
 * Lets the customer pick one of the saved addresses, or go to the address form to add or edit one.
 * The addresses come from the shared query `addresses`, which this card only reads, apart from
 * "Retry"; `PhysicalCheckout` fetches them when it gets the focus. The selection belongs to the
 * parent, which also needs it for the order.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { DashedLine } from '../../../ui/DashedLine';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { StoreCard } from '../StoreCard';
import { ADDRESS_CARD_WIDTH, AddressCard } from './AddressCard';
import { addresses, isEditable, type StoreAddress, setDefaultAddress } from './addresses';
import { addressText } from './addressText';

interface DeliveryCardProps {
  /**
   * Null while nothing is selected.
   */
  selectedId: number | null;
  setSelectedId: (id: number | null) => void;
}

/**
 * Serves both as the space between the cards and in the scroll position. If the two differed, the
 * error would grow with each card.
 */
const GAP = DIMENSIONS.SPACING.sm;

export function DeliveryCard({ selectedId, setSelectedId }: DeliveryCardProps) {
  const navigation = useNavigation();
  const { data, hasFailed } = addresses.useData();
  const list = useRef<ScrollView>(null);
  // Leaves out addresses without any text to show, such as one that has only a `fullName`. While
  // the data is loading, the list is empty.
  const shown = (data ?? []).filter((address) => addressText(address) !== '');
  // Searches `shown` rather than `data`, because the scroll position counts visible cards only.
  // The result is -1 if nothing is selected or the selected address isn't shown, and then the red
  // prompt appears.
  const place = shown.findIndex(({ id }) => id === selectedId);
  // Brings the selected card to the left edge: the third card has place 2, so the list scrolls by
  // two widths and two gaps. Depending on `place` alone keeps other renders from undoing the
  // customer's own scrolling.
  useEffect(() => {
    if (place >= 0) list.current?.scrollTo({ x: place * (ADDRESS_CARD_WIDTH + GAP), animated: true });
  }, [place]);

  const edit = (address: StoreAddress) => {
    // Ignores an error, because the checkout sets the default address again before it creates the order.
    setDefaultAddress('shipping', address.id).catch(() => {});
    // Selects the address before the form opens, so that it is the selected one when the customer
    // comes back.
    setSelectedId(address.id);
    navigation.navigate('AddressForm', { flowType: 'UPDATE', address });
  };

  // A press on the selected address passes null and so deselects it. "+ Add New Address" also
  // appears after a failed load, so the customer can still enter an address.
  return (
    <StoreCard>
      <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
        Delivering to
      </VynText>
      {place < 0 && (
        <VynText size="xs" textAlign="left" color="#FF1818">
          Please select an address to proceed.
        </VynText>
      )}
      <DashedLine />
      <QueryContent
        what="your addresses"
        hasFailed={hasFailed}
        onRetry={addresses.fetchIfNeeded}
        placeholder={data ? null : <Loading />}
      >
        {shown.length > 0 && (
          <ScrollView
            ref={list}
            horizontal
            keyboardShouldPersistTaps="handled"
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.list}
          >
            {shown.map((address) => (
              <AddressCard
                key={address.id}
                address={addressText(address)}
                addressHeader={address.fullName}
                addressTag={address.type}
                isSelected={address.id === selectedId}
                onAddressSelect={() => setSelectedId(address.id === selectedId ? null : address.id)}
                onEditPress={isEditable(address) ? () => edit(address) : undefined}
              />
            ))}
          </ScrollView>
        )}
      </QueryContent>
      {(data || hasFailed) && (
        <UnderlineButton
          text="+ Add New Address"
          fontStyle="semiBold"
          btnStyle={styles.add}
          onPress={() => navigation.navigate('AddressForm', { flowType: 'ADD' })}
        />
      )}
    </StoreCard>
  );
}

const Loading = () => (
  <View role="status" aria-busy aria-label="Loading" style={styles.loading}>
    <Skeleton />
    <Skeleton style={styles.shorter} />
  </View>
);

const styles = StyleSheet.create({
  list: { gap: GAP },
  add: { alignSelf: 'flex-start' },
  loading: { gap: DIMENSIONS.SPACING.sm, height: 130 },
  shorter: { width: '60%' },
});
