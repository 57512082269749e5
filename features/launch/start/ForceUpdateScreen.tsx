import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { appUpdate } from '../../../platform/appUpdate';
import { toast } from '../../../platform/toast';
import { UpdatePicture } from '../../../shared/launch/start/UpdatePicture';
import { BasicScreen } from '../../../ui/BasicScreen';
import { Button } from '../../../ui/buttons/Button';
import { DIMENSIONS, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const { UPDATE_PAGE_VIEW, UPDATE_ACTION_TAKEN } = amplitudeEvents;

function updateNow() {
  amplitudeLogEvent(UPDATE_ACTION_TAKEN, { action_name: 'Update_Now', app_update_type: 'force' });
  appUpdate.startImmediateUpdate((error) => {
    if (error) toast.show('Something went wrong while updating the app, please try again!', 'long');
  });
}

/** Stands before an app that the backend no longer serves. The only way on is the update. */
export default function ForceUpdateScreen() {
  const navigation = useNavigation();
  useEffect(() => amplitudeLogEvent(UPDATE_PAGE_VIEW, { screen_name: 'Force_Update' }), []);

  return (
    <BasicScreen navigation={navigation} onBackPress={() => true}>
      <View style={styles.page}>
        <View style={styles.picture}>
          <UpdatePicture width={SCREEN_WIDTH * 0.7} />
        </View>
        <VynText size="l" fontStyle="semiBold" accessibilityRole="header">
          Time to Update!
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.text}>
          Your Quorvel App version has become obsolete. Improve your experience by updating the App
        </VynText>
        <Button text="Update Now" onPress={updateNow} />
      </View>
    </BasicScreen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  picture: {
    height: SCREEN_HEIGHT * 0.3,
    marginTop: SCREEN_HEIGHT * 0.15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { width: SCREEN_WIDTH * 0.8, lineHeight: 22, marginBottom: DIMENSIONS.SPACING.r },
});
