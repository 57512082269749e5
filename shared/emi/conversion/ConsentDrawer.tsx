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
  /** Text before the link to the terms, for example "I understand that … Further, I agree to the". */
  consent: string;
  buttonText: string;
  onAgree: () => void;
  /** Content between the title and the checkbox. */
  children: ReactNode;
}

/**
 * Asks for the customer's consent. The button is disabled until the customer ticks the checkbox, which is cleared each
 * time the sheet opens.
 */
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
