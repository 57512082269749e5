/*
 * Draws one sheet for all steps of an app update. It holds no state: `face` picks the texts, the
 * picture and the buttons, and presses go to the parent's callbacks. The sheet therefore moves on
 * or disappears only when the parent passes another `face`. Two steps ask for a decision, while
 * 'progress' and 'failure' just inform and have no buttons.
 */
import { StyleSheet, View } from 'react-native';
import { UpdateIllustration } from '../../../shared/launch/start/UpdateIllustration';
import { tinted, VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { Spinner } from '../../../ui/Spinner';
import { BottomDrawer } from '../../../ui/sheets/BottomDrawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * A new step needs an entry in `texts` and in `choices`, which the type check demands. It also
 * needs a picture in the sheet, whose absence no check would notice.
 */
export type UpdateModalState = 'offer' | 'progress' | 'install' | 'failure';

interface UpdateModalProps {
  /** Step of the app update that the sheet shows. Null hides the sheet. */
  face: UpdateModalState | null;
  onUpdate: () => void;
  onInstall: () => void;
  /**
   * Also called when the sheet is closed without a button during 'install', so swiping it away
   * counts as putting the installation off.
   */
  onInstallLater: () => void;
  /**
   * Closes the sheet in the other steps; "Not now" calls it too.
   */
  onClose: () => void;
}

const texts: Record<UpdateModalState, readonly [title: string, text: string]> = {
  offer: ['A new app version is available', 'You can use the app while the update downloads.'],
  progress: ['Downloading the update', 'You can keep using the app.'],
  install: ['The update is ready', 'The app will close for a moment to install the update.'],
  failure: ['We couldn’t update the app', 'Please try again later.'],
};

/** Bottom sheet that offers an app update, shows the download, and installs the update. */
export function UpdateModal({ face, onUpdate, onInstall, onInstallLater, onClose }: UpdateModalProps) {
  // Without a step the whole sheet leaves the tree, which is why `isVisible` can be constant
  // below.
  if (!face) return null;
  const [title, text] = texts[face];
  // The order counts: the first choice of a step is the one that puts the update off, and its
  // index 0 gives it the `tinted` look. `as const` keeps each entry a pair of label and callback.
  const choices = {
    offer: [
      ['Not now', onClose],
      ['Update', onUpdate],
    ],
    install: [
      ['Install later', onInstallLater],
      ['Install', onInstall],
    ],
    progress: [],
    failure: [],
  } as const;

  return (
    <BottomDrawer
      isVisible
      closeModal={face === 'install' ? onInstallLater : onClose}
      isSwipeable
      label={title}
    >
      <DrawerMarker />
      <View style={styles.row}>
        <View style={styles.picture}>
          {face === 'progress' && <Spinner size="large" color={THEME.waitlist_blue} />}
          {face === 'failure' && <Icon name="error-outline" size={40} color={THEME.text_error} />}
          {(face === 'offer' || face === 'install') && <UpdateIllustration width={SCREEN_WIDTH * 0.25} />}
        </View>
        <View style={styles.texts}>
          <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
            {title}
          </VynText>
          <VynText textAlign="left" color={THEME.text_body_main}>
            {text}
          </VynText>
        </View>
      </View>
      {choices[face].length > 0 && (
        <View style={styles.buttons}>
          {choices[face].map(([label, choose], index) => (
            <VynButton
              key={label}
              text={label}
              {...(index === 0 && tinted)}
              width={VynButtonWidthSize.SMALL}
              onPress={choose}
            />
          ))}
        </View>
      )}
    </BottomDrawer>
  );
}

/**
 * `picture` reserves a quarter of the screen for the spinner, the icon and the illustration alike,
 * so the texts don't shift sideways between steps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: SCREEN_WIDTH * 0.9 },
  picture: { width: SCREEN_WIDTH * 0.25, alignItems: 'center' },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xs, paddingLeft: DIMENSIONS.SPACING.sm },
  buttons: { flexDirection: 'row', gap: DIMENSIONS.SPACING.r, marginTop: DIMENSIONS.SPACING.r },
});
