/*
 * Lets the applicant pick a day, then a time, and confirm both in a drawer. `useCallSchedule`
 * holds the dates, times, choice and booking; this page keeps only whether the drawer is open.
 * Choosing a date goes to `chooseDate`, choosing a time to `setSelectedSlot`, and Continue merely
 * opens the drawer. The booking itself starts from the drawer's confirm button.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { ListError } from '../../../ui/placeholders/ListError';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logCallPage } from '../start/logCallPage';
import { AppointmentConfirmed } from './AppointmentConfirmed';
import { DateSelectorList } from './DateSelectorList';
import { ROW, TimeSelectorList } from './TimeSelectorList';
import { useCallSchedule } from './useCallSchedule';

/** Books or reschedules a video call with an agent. */
export default function CallSchedule() {
  const navigation = useNavigation();
  const schedule = useCallSchedule(navigation);
  // `timeSlots` is 'loading', 'unknown' after a failed load, or an array. An array without a
  // `selectedSlot` is shown as a day with no slots, so a day that has times needs one selected
  // from the start. Without a selected slot, Continue is also drawn as inactive.
  const { selectedDate, timeSlots, selectedSlot, isConfirmLoading } = schedule;
  const [isModalVisible, setIsModalVisible] = useState(false);
  useFocusEffect(() => logCallPage('CallSchedule'));

  // The drawer stays open until `book` settles, so its loading state remains visible. If `book`
  // rejected, the line that hides the drawer would not run.
  const confirmHandler = async () => {
    await schedule.book();
    setIsModalVisible(false);
  };
  // An empty `selectedDate` means the dates aren't there yet, so the page shows as loading.
  // `onBackPress` returns true, which in React Native's convention marks the press as handled, and
  // leaves 'Not now' as the way back. Trying again chooses the same date once more. The time
  // picker's key joins the date and the slots' selections, so a new day or a changed list mounts a
  // fresh wheel instead of reusing one scrolled to an old position.
  return (
    <Screen
      navigation={navigation}
      isLoading={!selectedDate}
      onBackPress={() => true}
      footer={
        <>
          <VynButton
            text="Continue"
            type={selectedSlot ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
            onPress={() => setIsModalVisible(true)}
          />
          <UnderlineButton text="Not now" onPress={navigation.goBack} />
        </>
      }
    >
      <CommonHeader text="Choose a Slot for Video KYC" showBack={false} />
      <ScrollView contentContainerStyle={styles.page}>
        <VynText size="s" fontStyle="bold">
          Select Date
        </VynText>
        <DateSelectorList
          dates={schedule.availableDates}
          selectedDate={selectedDate}
          onSelect={schedule.chooseDate}
        />
        <VynText size="s" fontStyle="bold">
          Select Time
        </VynText>
        {timeSlots === 'loading' && (
          <View style={styles.times}>
            <Placeholders />
          </View>
        )}
        {timeSlots === 'unknown' && (
          <ListError hasFailed header="We couldn’t load the times for video calls." description="">
            <UnderlineButton text="Try again" onPress={() => schedule.chooseDate(selectedDate)} />
          </ListError>
        )}
        {Array.isArray(timeSlots) && selectedSlot && (
          <View style={styles.times}>
            <TimeSelectorList
              key={[selectedDate, ...timeSlots.map(({ selection }) => selection)].join(' ')}
              timeSlots={timeSlots}
              selectedSlot={selectedSlot}
              onSelect={schedule.setSelectedSlot}
            />
          </View>
        )}
        {Array.isArray(timeSlots) && !selectedSlot && (
          <ListError header="No slots available" description="" />
        )}
        <InfoNoteContainer text="You can come back in the App at your scheduled time to complete Video KYC" />
      </ScrollView>
      <AppointmentConfirmed
        isVisible={isModalVisible}
        data={{ selectedSlot, selectedDate, isConfirmLoading }}
        handlers={{ edit: () => setIsModalVisible(false), confirm: confirmHandler }}
      />
    </Screen>
  );
}

/**
 * Three bars stand in for the three visible rows of the wheel. Two widths are equal, so the index
 * is needed to keep the keys unique.
 */
const Placeholders = () => (
  <>
    {(['80%', '100%', '80%'] as const).map((width, index) => (
      <Skeleton key={`${index} ${width}`} style={{ width, height: 30 }} />
    ))}
  </>
);

/**
 * `times` has the height of the wheel, three rows, so the content below doesn't jump when the
 * placeholders give way to the times.
 */
const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  times: { height: ROW * 3, alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.r },
});
