import { on } from '../handlers';

// What the card tab says of the features that hang on a card.

on('rentFeature', 'GET', () => ({
  storeServiceList: [{ service: 'RENT', locked: false, ruleCondition: null }],
on('fdDetails', 'GET', ({ person }) => ({
  accountInquiry:
    person.product.productCode === 'QVL'
      ? [
          {
            accountNo: `FD-${person.customerNo}`,
            status: 'SUCCESS',
            initialDepositAmount: '50000',
            maturityAmount: '53500.50',
            netInterestRate: '7',
          },
        ]
      : [],
}));
