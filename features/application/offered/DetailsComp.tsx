/*
 * Builds a form page whose header is picked from three layouts. The props split in two: the
 * header's texts, image and type are used here, and the rest goes on to FormPage. The back handler
 * belongs to that rest, but is also read here, so that the page and the arrow in its header share
 * it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfirmHeader2 } from '../../../shared/application/kit/ConfirmHeader2';
import { FormPage, type FormPageProps } from '../../../shared/application/kit/FormPage';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * FormPage's own `header` is left out of the inherited props, because here it is a plain text from
 * which the element for FormPage is built.
 */
interface DetailsCompProps extends Omit<FormPageProps, 'header'> {
  header: string;
  subHeader?: string | null;
  headerSvgComp: ReactNode;
  /** "type1": image beside the texts. "type2": image beside a centred title. "type3": texts only. */
  headerType?: 'type1' | 'type2' | 'type3';
  /** Hides the back button if false. Only "type1" supports this; the other headers always have a back button. */
  showBack?: boolean;
}

/** Form page with one of three headers, which `headerType` selects. */
export function DetailsComp({
  header,
  subHeader,
  headerSvgComp,
  headerType = 'type1',
  showBack = true,
  ...page
}: DetailsCompProps) {
  // Reads the handler without removing it from `page`, so FormPage still gets exactly what the
  // caller passed. The empty default only serves the headers below, whose arrow then does nothing.
  const { onBackPress = () => {} } = page;
  // Creating an element doesn't mount it, so only the selected header is rendered. "type2" leaves
  // out `subHeader`, and "type3" leaves out `headerSvgComp`.
  const heads = {
    type1: (
      <ConfirmHeader2
        title={header}
        subTitle={subHeader}
        headerSvgComp={headerSvgComp}
        onBackPress={showBack ? onBackPress : undefined}
      />
    ),
    type2: (
      <CentredHead onBackPress={onBackPress}>
        <View style={styles.row}>
          {headerSvgComp}
          <VynText size="l" fontStyle="bold" accessibilityRole="header">
            {header}
          </VynText>
        </View>
      </CentredHead>
    ),
    type3: (
      <CentredHead onBackPress={onBackPress}>
        <VynText size="l" fontStyle="bold" accessibilityRole="header">
          {header}
        </VynText>
        <VynText color={THEME.text_body_main} style={styles.subHeader}>
          {subHeader}
        </VynText>
      </CentredHead>
    ),
  };
  return <FormPage {...page} header={heads[headerType]} />;
}

const CentredHead = ({ onBackPress, children }: { onBackPress: () => void; children: ReactNode }) => (
  <View style={styles.head}>
    <BackArrow icon="arrow-back" color={THEME.text_black} onPress={onBackPress} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  head: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s, paddingTop: ARROW_TOP },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: DIMENSIONS.SPACING.sm },
  subHeader: { alignSelf: 'center', width: SCREEN_WIDTH * 0.7 },
});
