/*
 * Draws the page on which a phone number is typed or picked from the contacts, with past payments
 * below the field. `isSearching` swaps the number field for the contact list within the same page,
 * so no navigation step is involved. A chosen number goes to `onChoose`, and the parent decides
 * how to store it and which page follows. Each focus starts the bill again with the category
 * alone, so the parent has to store the number at the moment of the choice.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { parseMobileNumber } from '../../../core/helpers/mobileNumbers';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { RouteName } from '../../../core/navigation/Routes';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { recentBills } from '../../../shared/bills/pastBills';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { MobileInputContainer } from '../../../ui/forms/MobileInputContainer';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { BillPage } from '../BillPage';
import { startBill } from '../bbps/useBBPSStore';
import { BillCard } from '../past/BillCard';
import { ContactCard } from './ContactCard';
import { checkNumber } from './checkNumber';
import { RechargeContactList } from './RechargeContactList';

export interface ChosenNumber {
  /** Ten digits, without the country code. */
  number: string;
  /** Name of the number's owner. "" if the name is unknown. */
  name: string;
}

interface NumberStartProps {
  title: string;
  /**
   * Also given to the order history as `returnScreen`, and used to pick the name of the history
   * event.
   */
  route: RouteName;
  pageName: string;
  /** Category of the past payments below the number field. */
  subCategory: string;
  pastTitle: string;
  /**
   * Called from the card of the typed number and from the contact list. Past payments don't pass
   * through it here.
   */
  onChoose: (chosen: ChosenNumber) => void;
}

/** Asks for a phone number. The customer can type a number, choose a contact or pay for an earlier number again. */
export function NumberStart({ title, route, pageName, subCategory, pastTitle, onChoose }: NumberStartProps) {
  const navigation = useNavigation();
  const past = recentBills(subCategory).useData((query) => query.data);
  // Kept here and not in the input, so the typed text survives a visit to the contact list, which
  // unmounts the number field.
  const [text, setText] = useState('');
  const [isSearching, setIsSearching] = useState(false);
  // Derived from the text on each render, so it can't get out of step with the field. The card
  // with the found number shows only while this has a value.
  const number = parseMobileNumber(text);
  useEffect(() => EventLogger.pageEvent({ pageName }), [pageName]);
  // Tied to the focus and not to the mount, so a customer who returns from a later page starts a
  // bill again, and past payments are fetched again if needed.
  useFocusEffect(() => {
    startBill({ subCategory });
    recentBills(subCategory).fetchIfNeeded();
  });

  // Going back has two steps: from the contact list it only closes the list, and from the number
  // field it logs the event and leaves the page. Both return true, which in React Native's back
  // handling means that the press has been dealt with.
  const goBack = () => {
    if (isSearching) {
      setIsSearching(false);
      return true;
    }
    EventLogger.actionEvent({ action: 'backPressed', pageName });
    navigation.goBack();
    return true;
  };
  return (
    <BillPage
      title={title}
      onBackPress={goBack}
      right={<Icon name="history" color={THEME.text_white} />}
      rightLabel="Your past payments"
      onRightPress={() => {
        // The two pages that use this component log this event under different names.
        const action = route === 'RechargeStart' ? 'HistoryIconClicked' : 'History_Icon_Clicked';
        EventLogger.actionEvent({ action, pageName });
        navigation.navigate('OrderHistory', { returnScreen: route, isBillsSelected: true, subCategory });
      }}
    >
      {isSearching ? (
        <RechargeContactList
          pageName={pageName}
          past={<BillCard bills={past} title={pastTitle} />}
          onChoose={(chosen) => {
            // Closes the contact list, so that a customer who comes back can type another number.
            setIsSearching(false);
            onChoose(chosen);
          }}
          onLeave={() => setIsSearching(false)}
        />
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
          <MobileInputContainer
            label="Enter mobile number"
            value={text}
            setValue={setText}
            contextMenuHidden={false}
            noMargin
          />
          {number && (
            <View style={styles.found}>
              <ContactCard name={checkNumber(number)} number={number} onPress={onChoose} />
            </View>
          )}
          <ActionRow
            icon="group"
            title="Choose a number from contacts"
            onPress={() => setIsSearching(true)}
          />
          {text === '' && <BillCard bills={past} title={pastTitle} />}
        </ScrollView>
      )}
    </BillPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.r, paddingVertical: DIMENSIONS.SPACING.l },
  found: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_blue_tint,
  },
});
