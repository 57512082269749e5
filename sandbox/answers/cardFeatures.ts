import { on } from '../handlers';

// What the card tab says of the features that hang on a card.

on('rentFeature', 'GET', () => ({
  storeServiceList: [{ service: 'RENT', locked: false, ruleCondition: null }],
}));
