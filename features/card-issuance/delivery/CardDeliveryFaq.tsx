/*
 * Answers common questions about the delivery of the card. The questions are fixed texts, each
 * drawn as an expandable box, followed by a link to the customer's support tickets. The support
 * button is the page's footer.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { ContactUs } from './ContactUs';
import { DeliveryPage } from './DeliveryPage';
import { ExpandableDropDown } from './ExpandableDropDown';

/**
 * Each text is also the React key of its box, so no two questions may be the same. Some answers
 * quote labels from the tracking page, such as “Track your card” and “Resend Card”, and have to be
 * changed along with them.
 */
const questions: readonly { text: string; answer: readonly string[] }[] = [
  {
    text: 'When will my card arrive?',
    answer: [
      'Your card will arrive within 10 working days after you activate your virtual card.',
      'Until your card arrives, you can pay online with your virtual card.',
    ],
  },
  {
    text: 'What if I’m not at home when the courier comes?',
    answer: [
      'The courier will try again on the next working day.',
      'If the courier can’t deliver your card, it comes back to us. Open “Track your card” to get it again, or contact us.',
    ],
  },
  {
    text: 'Can you send my card to another address?',
    answer: [
      'Yes, after the courier has returned your card to us. Tap “Resend Card” and “Change Address”, or contact us.',
    ],
  },
  {
    text: 'How do I activate my card?',
    answer: [
      'Use this app to scan the QR code that came with your card.',
      'Then set a card PIN. You need it in stores and at ATMs.',
    ],
  },
];

/**
 * `hasQuestions` is false because the link that `DeliveryPage` would otherwise add leads to this
 * very page.
 */
export default function CardDeliveryFaq() {
  const navigation = useNavigation();
  return (
    <DeliveryPage title="Card delivery" hasQuestions={false} footer={<ContactUs isMain />}>
      {questions.map(({ text, answer }) => (
        <ExpandableDropDown key={text} text={text} expandedTextData={answer} />
      ))}
      <ActionRow
        icon="confirmation-number"
        title="Your support tickets"
        text="See the status of your requests"
        onPress={() => navigation.navigate('OpenClosedTicket', { calledFrom: 'CardDeliveryFaq' })}
      />
    </DeliveryPage>
  );
}
