import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { InstalledApp } from './InstalledApp';
import { usePreventionModalController } from './usePreventionModalController';
import { PreventModalState } from './usePreventionStore';

interface PreventionModelProps {
  /** There is nothing to warn of, or the customer goes on all the same. */
  onSuccessCheck?: () => void;
}

/** Warns of apps that could watch the screen, over whatever page is open when the phone has answered. */
export const PreventionModel = memo(function PreventionModel({ onSuccessCheck }: PreventionModelProps) {
  const { installedApps, preventionModalState, handleSkip, handleClose } = usePreventionModalController({
    onSuccessCheck,
  });

  return (
    <Drawer
      isVisible={preventionModalState === PreventModalState.INSTALLED}
      closeModal={handleSkip}
      isSwipeable={false}
      propagateSwipe
      label="Important Notice"
    >
      <DrawerMarker />
      <View style={styles.content}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          Important Notice
        </VynText>
        <VynText size="xs" color={THEME.text_body_main} style={styles.text}>
          A screen sharing app or app with possible malware is installed in your device. Avoid using financial
          apps during these sessions.
        </VynText>
        <VynText size="m" fontStyle="bold" textAlign="left">
          Installed App
        </VynText>
        <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
          {installedApps.map((app, index) => (
            <InstalledApp key={`ScreenRecordingApp_${app.appName}_${index}`} {...app} />
          ))}
        </ScrollView>
        <VynButton
          text="Close Quorvel App"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={handleClose}
        />
        <UnderlineButton text="Skip, to Login" color="primary" btnStyle={styles.skip} onPress={handleSkip} />
      </View>
    </Drawer>
  );
});

const styles = StyleSheet.create({
  content: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  text: { lineHeight: 21 },
  list: {
    maxHeight: 180,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.light_gray_bg,
  },
  rows: { padding: DIMENSIONS.SPACING.sm, gap: DIMENSIONS.SPACING.s },
  skip: { alignSelf: 'center' },
});
