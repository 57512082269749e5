import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLegalLink } from '../../../core/links/openLegalLink';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { CheckBoxContainer } from '../../../ui/forms/CheckBoxContainer';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ConsentDrawerProps {
  isVisible: boolean;
  closeModal: () => void;
  title: string;
  /** What is agreed to, before the terms: "I understand that …. Further, I agree to the" */
  consent: string;
  buttonText: string;
  onAgree: () => void;
  /** What it is about. */
  children: ReactNode;
}

/** The last step before something binds: it goes on only with a tick, which each opening asks for anew. */
export function ConsentDrawer({
  isVisible,
  closeModal,
  title,
  consent,
  buttonText,
  onAgree,
  children,
}: ConsentDrawerProps) {
  const [isChecked, setIsChecked] = useState(false);
  useEffect(() => {
    if (isVisible) setIsChecked(false);
  }, [isVisible]);

  return (
    <Drawer isVisible={isVisible} closeModal={closeModal} label={title}>
      <DrawerMarker />
      <View style={styles.column}>
        <VynText size="m" fontStyle="bold" accessibilityRole="header">
          {title}
        </VynText>
        {children}
        <CheckBoxContainer
          isChecked={isChecked}
          onChecked={setIsChecked}
          textProps={{ style: styles.consent }}
          text={
            <>
              {`${consent} `}
              <VynText
                size="xxs"
                underline
                color="primary"
                accessibilityRole="link"
                onPress={() => openLegalLink('emi')}
              >
                EMI terms and conditions.
              </VynText>
            </>
          }
        />
        <VynButton
          text={buttonText}
          type={isChecked ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
          width={VynButtonWidthSize.LARGE}
          onPress={onAgree}
        />
      </View>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.r },
  consent: { lineHeight: 18 },
});
