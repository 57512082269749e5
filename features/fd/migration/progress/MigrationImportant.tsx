/*
 * Lists the things a customer has to update after moving to the new card, each with an icon. The
 * page loads nothing and keeps no state: the texts are fixed in `notes`. The footer button and the
 * back action share one handler, so both ways out lead to the home screen and not to the previous
 * page of the migration.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { VynButton } from '../../../../ui/buttons/VynButton';
import type { IconName } from '../../../../ui/icons/Icon';
import { RoundIcon } from '../../../../ui/icons/RoundIcon';
import { StatusMark } from '../../../../ui/icons/StatusMark';
import { MessagePage } from '../../../../ui/MessagePage';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

/**
 * Pairs of icon and text, shown in this order. The text is also the React key, so two notes must
 * not have the same text.
 */
const notes: readonly [IconName, string][] = [
  ['credit-card', 'Update your saved cards with the new Quorvel at online merchants.'],
  ['refresh', 'Update your subscription reference to avoid failures'],
  ['calendar-today', 'Please make note of your new billing cycle'],
  ['account-balance', 'Update your NEFT details for bill payment'],
];

/** Explains what has changed with the new card after a migration. */
export default function MigrationImportant() {
  const navigation = useNavigation();
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'MigrationImportant' }));
  // Returns true for its use as a back handler, where React Native's convention is that true means
  // the press has been handled. Without it, the default back action could run in addition to the
  // navigation. The button has no use for the result.
  const toHome = () => {
    navigation.navigate('HomeScreen');
    return true;
  };
  return (
    <MessagePage
      picture={<StatusMark isGood />}
      title="Important things to note!"
      onBackPress={toHome}
      footer={<VynButton text="Got It" onPress={toHome} />}
    >
      <View style={styles.notes}>
        {notes.map(([icon, text]) => (
          <View key={text} style={styles.note}>
            <RoundIcon name={icon} />
            <VynText size="xs" textAlign="left" style={styles.text}>
              {text}
            </VynText>
          </View>
        ))}
      </View>
    </MessagePage>
  );
}

/**
 * `flex: 1` gives the text the width that is left beside the icon, so long notes wrap instead of
 * running out of the row.
 */
const styles = StyleSheet.create({
  notes: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.l },
  note: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  text: { flex: 1, lineHeight: 20 },
});
