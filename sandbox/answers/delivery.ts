/*
 * Serves the delivery data stored with a person in two response shapes, and files a ticket when a
 * card is to be sent again to the same address. The two GET handlers only read `person.delivery`,
 * which `advanceDelivery` moves on with each simulated working day. Both refuse a card token that
 * isn't among the person's cards, before they return the address.
 */
import { getFormattedDate } from '../../core/helpers/dates';
import { onBankDay } from '../bankDay';
import { on, onOpen, reply } from '../handlers';
import { pictureAddress } from '../pictures';
import { advanceDelivery } from '../records/delivery';
import { allPeople } from '../state';
import { redispatchTicket, ticketsOf } from './tickets';

onBankDay(({ delivery }) => void (delivery && advanceDelivery(delivery)));

on('tracknewV2', 'GET', ({ person, tail, headers }) => {
  if (!person.cards.some(({ cardToken }) => cardToken === tail)) return reply(400, {});
  return {
    deliveryAddress: person.address,
    statusList: person.delivery?.statusList ?? [],
    partnerLogo: pictureAddress(headers.get('host'), 'icons/store-blue'),
  };
});

/** Formats a date like the courier: "2025-03-05" → "05 Mar 2025". */
const formatted = (date?: string) => date && getFormattedDate({ date });

on('track_card', 'GET', ({ person, tail }) => {
  if (!person.cards.some(({ cardToken }) => cardToken === tail)) return reply(400, {});
  // Without a delivery, the response still has the address, an empty activity list and an
  // undefined date. The two fields named here are taken out of `details`, because their dates must
  // be reformatted first.
  const { shippingActivityList = [], expectedDeliveryDate, ...details } = person.delivery ?? {};
  return {
    deliveryAddress: person.address,
    ...details,
    expectedDeliveryDate: formatted(expectedDeliveryDate),
    shippingActivityList: shippingActivityList.map(({ eventDate, ...activity }) => ({
      ...activity,
      eventDate: formatted(eventDate),
    })),
  };
});

/**
 * This endpoint needs no session, because it belongs to the help desk, which identifies customers by their support chat
 * token.
 */
onOpen('card_redispatch_same_address', 'POST', ({ headers }) => {
  const token = headers.get('authorization');
  const person = allPeople().find(({ customerNo }) => token === `Bearer chat-${customerNo}`);
  if (!person) return reply(401, {});
  // Added at the front, so the newest ticket comes first.
  ticketsOf(person).unshift(redispatchTicket());
  return {};
});
