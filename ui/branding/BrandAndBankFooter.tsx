/*
 * Shows the logo of the issuing bank and the Quorvel logo side by side, with a separator between
 * them. The bank comes from the prop or else from the session, and its code selects both the logo
 * and the shape of the box around it.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSession } from '../../core/session/GLOBAL_DATA';
import { ItemSeparator } from '../ItemSeparator';
import { DIMENSIONS } from '../theme/THEME';
import { VynText } from '../VynText';
import { getBankLogo, getBankLogoAspect } from './getBankLogo';
import { getQuorvelLogoAR, QuorvelLogo } from './QuorvelLogo';
import { FULL_SIZE, type LogoColour } from './WordMark';

interface BrandAndBankFooterProps {
  /** Bank whose logo is shown. By default, the bank of the logged-in customer. */
  bankCode?: string | null;
  showIssuedBy?: boolean;
  color?: LogoColour;
}

export function BrandAndBankFooterImpl({
  bankCode,
  showIssuedBy = true,
  color = 'black',
}: BrandAndBankFooterProps) {
  const own = useSession((data) => data.bankCode);
  // Both null and undefined fall back to the session. The result can still be null if no bank is
  // chosen there.
  const code = bankCode ?? own;
  const caption = (text: string) => (
    <VynText size="xs" fontStyle="medium" color={color}>
      {text}
    </VynText>
  );

  // The logos fill their parent, so the views around them decide the size. The bank logo starts
  // from the width and the Quorvel logo from the height: in an area 50 points high, the latter is
  // 32.5 high and about 57 wide. Hiding "Issued By" leaves more height for the bank logo.
  return (
    <View style={styles.row}>
      <View style={styles.column}>
        {showIssuedBy && caption('Issued By')}
        <View style={styles.logo}>
          <View style={{ width: '95%', maxHeight: '100%', aspectRatio: getBankLogoAspect(code) }}>
            {getBankLogo(code, color, FULL_SIZE)}
          </View>
        </View>
      </View>
      <ItemSeparator height={10} horizontal />
      <View style={styles.column}>
        {caption('Managed By')}
        <View style={styles.logo}>
          <View style={{ height: '65%', aspectRatio: getQuorvelLogoAR({ logoColor: color }) }}>
            <QuorvelLogo logoColor={color} brandLogoSize={FULL_SIZE} />
          </View>
        </View>
      </View>
    </View>
  );
}

/**
 * Compares only the props. A new bank in the session still renders the footer again through
 * `useSession`.
 */
export const BrandAndBankFooter = memo(BrandAndBankFooterImpl);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 70,
  },
  column: { width: '40%', alignItems: 'center' },
  logo: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
});
