import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { biometrics } from '../../../../platform/biometrics';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../../ui/buttons/VynButton';
import { SensorIcon } from '../../../../ui/icons/SensorIcon';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { LoaderAnimation } from '../../../../ui/VynLoader';
import { VynAuth } from '../../../launch/signIn/VynAuth';
import { PurchaseHead } from '../sheet/PurchaseHead';
import { Logos } from './Logos';
import { useAuthHook } from './useAuthHook';

export function FingerprintAuthView() {
  const { isAuthenticating, changeState, startAuth } = useAuthHook();
  const isShown = useRef(false);

  const takePin = () => changeState({ selectedAuthMethod: 'PIN' });
  const prompt = async () => {
    try {
      await VynAuth.triggerBiometric({ title: 'Verify your purchase', cancelButton: 'Use app PIN' });
      if (isShown.current) startAuth();
    } catch {
      if (isShown.current) takePin();
    }
  };

  useEffect(() => {
    isShown.current = true;
    prompt();
    return () => {
      isShown.current = false;
      biometrics.release();
    };
  }, []);

  return (
    <View style={styles.column}>
      <PurchaseHead title="Verify your purchase" />
      {isAuthenticating ? (
        <LoaderAnimation width={96} height={96} />
      ) : (
        <>
          <SensorIcon size={56} strokeWidth={1.5} />
          <VynButton
            text="Use biometrics"
            type={VynButtonTypes.ACTIVE}
            width={VynButtonWidthSize.LARGE}
            onPress={prompt}
          />
          <UnderlineButton text="Use app PIN" color="primary" onPress={takePin} />
        </>
      )}
      <Logos />
    </View>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.m },
});
