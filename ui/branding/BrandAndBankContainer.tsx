import { StyleSheet, View } from 'react-native';
import { useSession } from '../../core/session/GLOBAL_DATA';
import { THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { getBankLogo } from './getBankLogo';
import { QuorvelLogo } from './QuorvelLogo';
import type { LogoColour, LogoSize } from './WordMark';

interface BrandAndBankContainerProps {
  /** Colour of the logos and of the texts above them. */
  logoColor?: LogoColour;
  brandLogoSize?: LogoSize;
  bankLogoSize?: LogoSize;
  fontSize?: number;
  showBankLogo?: boolean;
  /** False to hide the text "Issued By". Only works for the bank "SBM". */
  showIssuedBy?: boolean;
}

/** Shows which bank issues the card, and that Quorvel manages it. */
export function BrandAndBankContainer({
  logoColor = 'black',
  brandLogoSize = { width: 80, height: 40 },
  bankLogoSize = { width: 50, height: 40 },
  fontSize = THEME.text_size_xs,
  showBankLogo = true,
  showIssuedBy = true,
}: BrandAndBankContainerProps) {
  const bankCode = useSession((data) => data.bankCode);
  const caption = (text: string) => (
    <VynText fontStyle="medium" color={logoColor} style={{ fontSize }}>
      {text}
    </VynText>
  );

  return (
    <View style={styles.row}>
      {/* `bankCode` is null until the applicant has chosen a bank. */}
      {showBankLogo && bankCode !== null && (
        <View style={styles.column}>
          {(bankCode !== 'SBM' || showIssuedBy) && caption('Issued By')}
          {getBankLogo(bankCode, logoColor, bankLogoSize)}
        </View>
      )}
      <View style={styles.column}>
        {caption('Managed By')}
        <QuorvelLogo logoColor={logoColor} brandLogoSize={brandLogoSize} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: THEME.SPACING.xl,
    marginVertical: '7%',
  },
  column: { alignItems: 'center', gap: THEME.SPACING.xs },
});
