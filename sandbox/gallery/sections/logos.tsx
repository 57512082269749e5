/*
 * Builds the gallery section that shows the bank, network and brand logos. The bank codes and
 * networks come from PRODUCT_CONSTANTS, so an entry added there appears here too. Logos that take
 * a colour are drawn once on each ground, so that both variants can be compared.
 */
import { View } from 'react-native';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { BrandAndBankContainer } from '../../../ui/branding/BrandAndBankContainer';
import { BrandAndBankFooter } from '../../../ui/branding/BrandAndBankFooter';
import { getBankLogo, getBankLogoAspect } from '../../../ui/branding/getBankLogo';
import { getNetworkLogo } from '../../../ui/branding/getNetworkLogo';
import { QuorvelLogo } from '../../../ui/branding/QuorvelLogo';
import type { LogoColour } from '../../../ui/branding/WordMark';
import { NetworkLogo } from '../../../ui/offered/NetworkLogo';
import { THEME } from '../../../ui/theme/THEME';
import { Column, Row } from '../Row';
import type { Section } from '../Section';

/**
 * 'NOBODY' is added as a code without a bank of its own, to show what the logo functions do with a
 * code they don't know.
 */
const banks = [...Object.keys(PRODUCT_CONSTANTS.banks), 'NOBODY'];
/**
 * Pairs each logo colour with a background that it should stand out against. The colour also
 * serves as the React key, so it may appear only once.
 */
const grounds: [LogoColour, string][] = [
  ['black', THEME.bg_white],
  ['white', THEME.tabs_top_primary],
];

/**
 * Bank logos share a height of 32 and get their width from the aspect: an aspect of 2.5 gives 80
 * by 32. The footers use the first seven codes, so 'NOBODY', being last, is among them only if
 * there are fewer than seven banks.
 */
export const logos: Section = {
  title: 'Logos',
  specimens: [
    [
      'Banks',
      () =>
        grounds.map(([colour, ground]) => (
          <View key={colour} style={{ padding: 16, backgroundColor: ground }}>
            <Row>
              {banks.map((bank) => (
                <View key={bank}>
                  {getBankLogo(bank, colour, { width: 32 * getBankLogoAspect(bank), height: 32 })}
                </View>
              ))}
            </Row>
          </View>
        )),
    ],
    [
      'Networks',
      () => (
        <Row>
          {Object.keys(PRODUCT_CONSTANTS.networks).map((network) => (
            <View key={network}>{getNetworkLogo(undefined, network, 36)}</View>
          ))}
          <NetworkLogo network="VISA" />
          <NetworkLogo network="MASTERCARD" />
        </Row>
      ),
    ],
    [
      'Brand and bank',
      () =>
        grounds.map(([colour, ground]) => (
          <View key={colour} style={{ paddingVertical: 12, backgroundColor: ground }}>
            <Column>
              <Row>
                <QuorvelLogo logoColor={colour} brandLogoSize={{ width: 140, height: 80 }} />
              </Row>
              <BrandAndBankContainer logoColor={colour} />
              {banks.slice(0, 7).map((bank) => (
                <BrandAndBankFooter key={bank} bankCode={bank} color={colour} />
              ))}
            </Column>
          </View>
        )),
    ],
  ],
};
