/*
 * Lays out the intro page from props alone: bank logo, illustration, title, numbered steps and,
 * where visits are offered, a link for people whose card isn't linked to their phone. It holds no
 * state of its own. The parent supplies the texts and decides through `onStart` and `onNotLinked`
 * where each button leads. While `isLoading` is set, `Screen` is told so, and the parent has to
 * clear it again.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { KycIllustration } from '../../../shared/kyc-hub/KycIllustration';
import { useIsOffered, useKnownMethods } from '../../../shared/kyc-hub/kycMethods';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface StartPageProps {
  title: string;
  subTitle: string;
  /**
   * Each text is also the React key of its row, so the texts must differ from each other. The
   * order matters: index 0 shows "1" without a line above it, index 1 shows "2" below a dashed
   * line.
   */
  steps: readonly string[];
  isLoading?: boolean;
  onStart: () => void;
  onNotLinked: () => void;
}

/** Explains the steps of an Aadhaar verification, with a button to start. The back button does nothing. */
export function StartPage({ title, subTitle, steps, isLoading, onStart, onNotLinked }: StartPageProps) {
  // The result is dropped, so this hook is called only for what it does inside.
  useKnownMethods();
  const hasVisit = useIsOffered();
  return (
    <Screen
      navigation={useNavigation()}
      isLoading={isLoading}
      onBackPress={() => true}
      footer={<VynButton text="Start" onPress={onStart} />}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <BrandAndBankContainer bankLogoSize={BANK_LOGO} />
        <KycIllustration subject="identity" width={SCREEN_WIDTH * 0.5} />
        <PageTitle size="xl" fontStyle="bold" style={styles.line}>
          {title}
        </PageTitle>
        <VynText size="s" color={THEME.text_body_main} style={styles.line}>
          {subTitle}
        </VynText>
        <View style={styles.steps}>
          {steps.map((step, index) => (
            <View key={step} style={styles.gap}>
              {index > 0 && <DashedLine />}
              <View style={styles.step}>
                <VynText size="r" fontStyle="bold" color="primary" style={styles.number}>
                  {index + 1}
                </VynText>
                <VynText textAlign="left" style={styles.text}>
                  {step}
                </VynText>
              </View>
            </View>
          ))}
        </View>
        {/*
         * Hides this link if the bank offers no visits by agents, because the page behind the link only offers a visit.
         */}
        {hasVisit && (
          <UnderlineButton text="Aadhaar card not linked with phone number?" onPress={onNotLinked} />
        )}
      </ScrollView>
    </Screen>
  );
}

/**
 * `StartPage` reads this constant and `styles` only while rendering, after the whole module has
 * run, so both can stand below it.
 */
const BANK_LOGO = { width: 96, height: 40 };
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  line: { width: DIMENSIONS.CONTAINER_WIDTH },
  steps: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm },
  gap: { gap: DIMENSIONS.SPACING.sm },
  step: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  number: { width: 24 },
  text: { flex: 1 },
});
