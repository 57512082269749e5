/*
 * Builds the gallery section for the fixed deposit components. Most specimens are drawn from fixed
 * props; only CardHeader needs state, which Header holds for it. MultiplierNudge appears below its
 * maximum (1.1 of 1.5), exactly at it (1.5 of 1.5) and with neither number, so the cases can be
 * compared. MetalUnlocked is likewise shown once per flag, and the slider gets a coloured box
 * behind it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { SliderComponent } from '../../../features/fd-offer/acceptance/SliderComponent';
import { MetalUnlocked } from '../../../features/fd-offer/MetalUnlocked';
import { BenefitsItem } from '../../../features/fd-offer/offered/BenefitsItem';
import { CalculatorDetails } from '../../../features/fd-offer/offered/CalculatorDetails';
import { CardHeader } from '../../../features/fd-offer/offered/CardHeader';
import { QuorvelInfo } from '../../../features/fd-offer/offered/QuorvelInfo';
import { MultiplierNudge } from '../../../shared/fd/MultiplierNudge';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { THEME } from '../../../ui/theme/THEME';
import { Column, Row } from '../Row';
import type { Section } from '../Section';

/**
 * Owns the finished flag and hands CardHeader both the value and its setter. Nothing else here
 * changes the flag, so the header stays unfinished until CardHeader itself calls setFinished. The
 * flag is lost when the specimen unmounts, and the next mount starts unfinished again.
 */
function Header() {
  const [finished, setFinished] = useState(false);
  const text = { header: 'Your Quorvel', subHeader: 'Almost yours' };
  return <CardHeader text={text} finished={finished} setFinished={setFinished} />;
}

/** Components for fixed deposits. Most of them aren't used by any page yet. */
export const deposits: Section = {
  title: 'Deposits',
  specimens: [
    [
      'BenefitsItem',
      () => (
        <Row>
          <BenefitsItem id={1} text="No fees" logo={<RoundIcon name="redeem" />} />
          <BenefitsItem id={2} text="5X rewards" logo={<RoundIcon name="star" />} fontMultiplier={0.35} />
        </Row>
      ),
    ],
    ['CalculatorDetails', () => <CalculatorDetails />],
    ['QuorvelInfo', () => <QuorvelInfo />],
    ['CardHeader', Header],
    [
      'SliderComponent, for whoever moves to another card',
      () => (
        <View style={{ backgroundColor: THEME.tabs_top_primary }}>
          <SliderComponent migration />
        </View>
      ),
    ],
    [
      'MultiplierNudge',
      () => (
        <Column>
          <MultiplierNudge multiplier={1.1} maxMultiplier={1.5} />
          <MultiplierNudge multiplier={1.5} maxMultiplier={1.5} />
          <MultiplierNudge />
        </Column>
      ),
    ],
    [
      'MetalUnlocked',
      () => (
        <Column>
          <MetalUnlocked isDrawer />
          <MetalUnlocked isMetalUnlocked />
        </Column>
      ),
    ],
  ],
};
