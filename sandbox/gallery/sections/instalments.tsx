/*
 * Builds the gallery section for the instalment components from fixed sample data. Each specimen
 * pairs a label with a function that renders it; some of these functions hold state or call a
 * hook, so they have to be rendered as React components. The sample plan, the store and the first
 * payment specimens are made once, when the module loads, and later renders reuse them. The last
 * specimen draws no EMI component itself but passes the sample store to another page through
 * navigation.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { settings } from '../../../core/settings';
import { EligibleTransactionList } from '../../../features/emi/offered/EligibleTransactionList';
import { EmiChargesView } from '../../../features/emi/offered/EmiChargesView';
import { EmiTabsHeader } from '../../../features/emi/offered/EmiTabsHeader';
import { InterestChargesRate } from '../../../features/emi/offered/InterestChargesRate';
import { SingleAdditionalCharge } from '../../../features/support/charges/SingleAdditionalCharge';
import { MadpayContainer } from '../../../shared/emi/bill/MadpayContainer';
import { downPaymentStates, paymentStateView } from '../../../shared/emi/downPayment/paymentStateView';
import { emiPlanOf } from '../../../shared/emi/EmiPlan';
import { EmiValueAndTenureSelection } from '../../../shared/emi/EmiValueAndTenureSelection';
import { Button } from '../../../ui/buttons/Button';
import { giftCards, listedGiftCard } from '../../records/catalogue';
import type { Section, Specimen } from '../Section';

/**
 * The name includes the folder but not the extension: 'icons/store-blue' ends in
 * /sandbox/pictures/icons/store-blue.svg.
 */
const picture = (name: string) => `${settings.baseUrl}/sandbox/pictures/${name}.svg`;

/**
 * One charge is a percentage and the other a flat amount, so EmiChargesView gets both kinds in one
 * plan. Only the first has a percentageRate, and only the second has a displaySubText.
 */
const plan = emiPlanOf({
  charges: [
    { displayText: 'Interest', amount: 18, amountType: '%', percentageRate: 'APR', chargeTypeId: -1 },
    { displayText: 'Processing fee', displaySubText: 'One time', amount: 199, amountType: 'FLAT' },
  ],
});

const InPage = ({ children }: { children: ReactNode }) => (
  <View style={{ marginHorizontal: 24 }}>{children}</View>
);

/**
 * The label is made from the number of options and the unit, so [3, 6, 9] with 'M' reads "3 in M".
 * Two calls with the same count and unit would get the same label.
 */
const tenures = (options: number[], unit: string): Specimen => [
  `EmiValueAndTenureSelection, ${options.length} in ${unit}`,
  () => {
    // Holds a position in options, not a tenure: with [3, 6, 9], index 1 stands for 6. It starts
    // at the first option, so options should not be empty.
    const [index, setIndex] = useState(0);
    return (
      <InPage>
        <EmiValueAndTenureSelection
          tenureArray={options}
          tenureUnit={unit}
          selectedInstalmentIndex={index}
          changeTenure={setIndex}
        />
      </InPage>
    );
  },
];

/**
 * The `as const` keeps the three states as literal types, which lets them index downPaymentStates.
 * If paymentStateView gives null or undefined for a state, the optional call is skipped and the
 * specimen returns undefined instead of throwing.
 */
const downPayments = (['pending', 'success', 'failed'] as const).map(
  (state): Specimen => [
    `The first payment, ${state}`,
    () =>
      paymentStateView(downPaymentStates[state])?.mainContainer({
        tenureAmount: 6,
        tenureUnit: 'M',
        emiAmount: 20000,
        madAmount: 1234.5,
        downPaymentType: 'TPD',
      }),
  ],
);

/**
 * The data is uneven on purpose of coverage: the second offer leaves out most fields of the first,
 * and the gifts end with an item that has only a number and a name, and with an empty object.
 */
const store = {
  storeUUId: 'kaveri-1',
  enterpriseId: 'en-1',
  merchantName: 'Kaveri Electronics, FC Road',
  merchantLogoUrl: picture('icons/store-blue'),
  offers: [
    {
      offerUUId: 'so-1',
      offerType: 'STORE_STATIC_OFFER',
      metaData: {
        data: {
          offerId: 'e-1',
          merchantName: 'Televisions',
          offerTitle: '16% off on televisions',
          bannerUrl: picture('banners/fair'),
          logUrl: picture('icons/store-blue'),
          maxCashback: 2500,
          tenure: 12,
          termsAndConditions: [{ title: 'Once for each card' }, { title: 'Not on used goods' }],
        },
      },
    },
    {
      offerUUId: 'x-kaveri-1',
      offerType: 'STORE_EXCLUSIVE_OFFER',
      metaData: { data: { offerId: 'e-2', offerTitle: 'For you', logUrl: picture('icons/redeem-green') } },
    },
  ],
  storeGifts: [
    ...giftCards.slice(0, 3).map((card) => listedGiftCard(card, new URL(settings.baseUrl).host)),
    { itemNo: 'gone', name: 'A gift card that the store no longer knows' },
    {},
  ],
};

export const instalments: Section = {
  title: 'Instalments',
  specimens: [
    tenures([12], 'M'),
    tenures([1, 2], 'Y'),
    tenures([3, 6, 9], 'M'),
    tenures([3, 6, 9, 12, 18], 'M'),
    [
      'MadpayContainer',
      () => (
        <InPage>
          <MadpayContainer amount={1234.5} downPaymentType="MAD" />
        </InPage>
      ),
    ],
    ...downPayments,
    [
      'EmiChargesView',
      () => {
        const [isOpen, setIsOpen] = useState(true);
        // Negates the isOpen of the render that created it, so two calls within one render would
        // set the same value, not toggle twice.
        const toggle = () => setIsOpen(!isOpen);
        return (
          <EmiChargesView
            planData={plan}
            showEmiCharges={isOpen}
            showHideChargesDrawer={toggle}
            isLoading={false}
          />
        );
      },
    ],
    [
      'InterestChargesRate',
      () => (
        <InPage>
          <InterestChargesRate interestRate={18} />
        </InPage>
      ),
    ],
    [
      'InterestChargesRate, crossed',
      () => (
        <InPage>
          <InterestChargesRate interestRate={2} interestPercentageRate="MPR" isCrossed />
        </InPage>
      ),
    ],
    [
      'SingleAdditionalCharge',
      () => (
        <InPage>
          <SingleAdditionalCharge
            item={{
              token: 'unpaid',
              name: 'Interest Rate - Unpaid dues',
              detail: 'On what is late',
              feeApplicableType: 'PERCENTAGE',
              amount: '3.50',
            }}
            index={0}
            length={0}
          />
        </InPage>
      ),
    ],
    [
      'EmiTabsHeader',
      () => {
        // Only the exact value 'emi' selects the EMI tab; whatever else the header passes to
        // setTab shows it as not selected.
        const [tab, setTab] = useState('emi');
        return <EmiTabsHeader isEmiSelected={tab === 'emi'} setSelected={setTab} onBackPress={() => {}} />;
      },
    ],
    ['EligibleTransactionList', () => <EligibleTransactionList />],
    [
      'EmiStoreDetails',
      () => {
        // The hook has to run while rendering, so its result is kept here for the press handler to
        // use later.
        const navigation = useNavigation();
        const open = () => navigation.navigate('EmiStoreDetails', { storeData: store });
        return <Button text="Open a store" onPress={open} />;
      },
    ],
  ],
};
