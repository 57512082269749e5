import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigator } from '../../core/navigation/AppNavigator';
import { endSession } from '../../core/session/endSession';
import { createStore } from '../../core/stores/createStore';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../buttons/VynButton';
import { ItemSeparator } from '../ItemSeparator';
import { SessionExpiredPicture } from '../illustrations/SessionExpiredPicture';
import { ModalLayer } from '../sheets/ModalLayer';
import { DIMENSIONS, MODAL, THEME } from '../theme/THEME';
import { useInsets } from '../useInsets';
import { VynText } from '../VynText';

interface SessionExpiredModalProps {
  navigation: Pick<AppNavigator, 'navigate'>;
  showModal: boolean;
}

/** The dialogs that want to be seen; the end of the session answers them all. */
const useWaiting = createStore((): { dialogs: symbol[] } => ({ dialogs: [] }));

/** Several pages may learn of it at once, and some live on under the launch screen: one dialog is seen, and once. */
function useTurn(isWanted: boolean): boolean {
  const [own] = useState(() => Symbol('dialog'));
  useEffect(() => {
    if (!isWanted) return;
    useWaiting.setState(({ dialogs }) => ({ dialogs: [...dialogs, own] }));
    return () => useWaiting.setState(({ dialogs }) => ({ dialogs: dialogs.filter((each) => each !== own) }));
  }, [isWanted, own]);
  return useWaiting(({ dialogs }) => dialogs[0] === own);
}

/** Whether a page already asks the customer to sign in again: who else needs that leaves it to the dialog. */
export const useIsSignInDue = (): boolean => useWaiting(({ dialogs }) => dialogs.length > 0);

/** Ends an expired session. The only way out is "Ok", which leads to the sign-in. */
export function SessionExpiredModal({ navigation, showModal }: SessionExpiredModalProps) {
  const { bottom } = useInsets();
  const isVisible = useTurn(showModal);

  const signInAgain = () => {
    endSession();
    navigation.navigate('FirstScreen');
  };

  return (
    <ModalLayer isVisible={isVisible} label="Your Session has Expired" backdropColor="transparent">
      <View style={[MODAL.infoContainer, styles.sheet, { paddingBottom: DIMENSIONS.SPACING.l + bottom }]}>
        <SessionExpiredPicture />
        <ItemSeparator />
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          Your Session has Expired
        </VynText>
        <ItemSeparator height={DIMENSIONS.SPACING.s} />
        <VynText color={THEME.text_body_main}>{'You will be redirected to\nthe Login page'}</VynText>
        <ItemSeparator height={DIMENSIONS.SPACING.l} />
        <VynButton
          text="Ok"
          type={VynButtonTypes.ACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={signInAgain}
        />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  // Without a dark backdrop the edge must show by itself.
  sheet: { paddingTop: DIMENSIONS.SPACING.xl, boxShadow: '0px -8px 40px rgba(15, 27, 51, 0.22)' },
});
