import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { PanPicture } from './PanPicture';

const texts = {
  panExists: [
    "It seems that you have entered the Quorvel holder's PAN number.",
    'Please try again using your own PAN number.',
  ],
  FamilyExists: [
    'It seems that there is an inconsistency in the details provided to Quorvel. Please login using your registered mobile number.',
  ],
};

/** The PAN belongs to somebody else than the number. */
export default function DuplicateEmailorPan() {
  const navigation = useNavigation();

  useEffect(() => EventLogger.pageEvent({ pageName: 'DuplicatePan' }), []);

  const retry = () => {
    EventLogger.actionEvent({ pageName: 'DuplicatePan', action: 'Retry' });
    navigation.pop();
  };

  return (
    <Screen navigation={navigation} onBackPress={() => true} hasSafeArea>
      <View style={styles.page}>
        <View style={styles.middle}>
          <PanPicture isRefused width={SCREEN_WIDTH * 0.7} />
          <VynText accessibilityRole="header" size="xl" fontStyle="bold">
            Hey there,
          </VynText>
          {texts[GLOBAL_DATA.family === true ? 'FamilyExists' : 'panExists'].map((paragraph) => (
            <VynText key={paragraph} size="s" color={THEME.text_body_main} style={styles.paragraph}>
              {paragraph}
            </VynText>
          ))}
        </View>
        <VynButton
          text="Retry"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={retry}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingBottom: DIMENSIONS.SPACING.xl },
  middle: {
    flex: 1,
    width: '80%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.r,
  },
  paragraph: { lineHeight: 23 },
});
