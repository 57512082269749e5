/*
 * Stores the help centre's content as one bilingual tree of categories, sections and questions,
 * and converts it to the response for one language. `faqIn` picks a single position, 0 for English
 * or 1 for Hindi, and reads each pair of texts at that position. It also resolves image names to
 * addresses for the given host. `allQuestions` flattens the same tree once, when the module loads,
 * and keeps only the English texts. The shortcuts to popular questions refer to the tree by id, so
 * ids there and in `categories` must agree.
 */
import type { glyphs } from '../../ui/icons/glyphs';
import { pictureAddress } from '../pictures';

// Questions and answers of the app's help centre, in English and Hindi.

const languages = [
  ['English', 'English'],
  ['हिन्दी', 'Hindi'],
] as const;
/**
 * The order matters: `faqIn` reads these pairs by index, and `allQuestions` takes index 0 as
 * English.
 */
type Text = readonly [english: string, hindi: string];

interface Question {
  /**
   * Popular questions in `faqIn` are found by this id together with the id of their category. It
   * also forms the id of the chat button, such as "chat-9".
   */
  id: number;
  title: Text;
  answer: Text;
  /**
   * Returned to the caller as they are, not copied. Their button texts are plain strings, so they
   * are in English in both languages.
   */
  links?: object[];
  /**
   * `url` is either a full address that starts with "https:", which is kept, or the name of an
   * image such as "banners/terminal", which `faqIn` converts with `pictureAddress`.
   */
  media?: readonly { url: string; title: Text }[];
  /**
   * If this is missing, the response has an empty `chat_with_us` array, not a missing field.
   */
  hasChat?: boolean;
}

interface Category {
  id: number;
  /**
   * The type accepts only a known glyph name followed by one of three colours, so a misspelt icon
   * fails the type check. `glyphs` is imported as a type, which means that this module doesn't
   * load the icons at run time.
   */
  icon: `${keyof typeof glyphs}-${'blue' | 'green' | 'amber'}`;
  name: Text;
  about: Text;
  /** Questions of this category. Each inner array is a section of the page. */
  questions: readonly Question[][];
}

/**
 * Builds the address of a video from its id. The result starts with "https:", so `faqIn` doesn't
 * treat it as the name of an image.
 */
const watch = (id: string) => `https://www.videos.example/watch?v=${id}`;

/** Returns a button that the app shows below an answer. */
const link = (id: string, text: string, redirectionType: 'SCREEN' | 'WEB' | 'BOT', value: string) => ({
  id,
  text,
  redirectionType,
  value,
  ...(redirectionType === 'BOT' && { botType: 'Haptik', botLaunchMessage: text }),
});

/**
 * The order of categories, sections and questions here is their order in the response, and the ids
 * don't follow it. Most categories have a single section. "Lost card and safety" has two inner
 * arrays, so the app receives the lost card and the OTP question in separate sections. If you
 * change an id, also change the pairs in `topQueries`.
 */
const categories: readonly Category[] = [
  {
    id: 4,
    icon: 'location-on-blue',
    name: ['Card delivery', 'कार्ड की डिलीवरी'],
    about: ['Where your card is and when it comes', 'आपका कार्ड कहाँ है और कब आएगा'],
    questions: [
      [
        {
          id: 6,
          title: ['Can you send my card to another address?', 'क्या मेरा कार्ड किसी और पते पर आ सकता है?'],
          answer: [
            'Yes, until the courier picks it up. Tell us the new address in the chat.\n\nThe courier tries to deliver the card three times. After that it is returned to us, and we send it again for free.',
            'हाँ, जब तक कूरियर ने उसे लिया नहीं है। नया पता हमें चैट में बताइए।',
          ],
          hasChat: true,
        },
        {
          id: 9,
          title: ['Where is my card?', 'मेरा कार्ड कहाँ है?'],
          answer: [
            'You’ll get your card 5 to 7 working days after your application is complete. You can track it in the app.',
            'आवेदन पूरा होने के 5 से 7 कार्य दिवसों में कार्ड पहुँच जाता है।',
          ],
          links: [link('track', 'Track my card', 'SCREEN', 'NewTrackCard')],
          hasChat: true,
        },
      ],
    ],
  },
  {
    id: 2,
    icon: 'receipt-green',
    name: ['Bill and payments', 'बिल और भुगतान'],
    about: ['Due dates, AutoPay, late fees', 'देय तिथि, ऑटोपे, विलंब शुल्क'],
    questions: [
      [
        {
          id: 2,
          title: ['How do I pay my bill?', 'मैं अपना बिल कैसे चुकाऊँ?'],
          answer: [
            'Press "Pay now" on the home tab, choose how much you want to pay and confirm it with UPI or your debit card. Your limit is free again within minutes.',
            'होम टैब पर "Pay now" दबाइए, राशि चुनिए और UPI या डेबिट कार्ड से भुगतान कीजिए।',
          ],
          links: [
            link('pay', 'Pay now', 'SCREEN', 'ConfirmAmount'),
            link('bill', 'See bill', 'SCREEN', 'QuorvelStatement'),
          ],
          media: [
            { url: watch('pay-bill-01'), title: ['Paying your bill in a minute', 'एक मिनट में बिल चुकाइए'] },
            { url: watch('autopay-002'), title: ['Never late with AutoPay', 'ऑटोपे से कभी देर नहीं'] },
          ],
          hasChat: true,
        },
        {
          id: 3,
          title: ['What happens if I pay late?', 'देर से भुगतान करने पर क्या होता है?'],
          answer: [
            'You’ll pay a late fee, and interest on the unpaid amount from the day of each purchase. If you can’t pay your bill, talk to us and we’ll help you.',
            'विलंब शुल्क और बकाया राशि पर ब्याज लगता है। दिक्कत हो तो हमसे बात कीजिए।',
          ],
          links: [link('fees', 'All charges', 'SCREEN', 'QuorvelCharges')],
          hasChat: true,
        },
      ],
    ],
  },
  {
    id: 12,
    icon: 'language-amber',
    name: ['Abroad and online', 'विदेश और ऑनलाइन'],
    about: ['Currencies, limits, declined payments', 'मुद्राएँ, सीमाएँ, अस्वीकृत भुगतान'],
    questions: [
      [
        {
          id: 16,
          title: ['What is dynamic currency conversion?', 'डायनामिक करेंसी कन्वर्ज़न क्या है?'],
          answer: [
            'Some stores abroad offer to charge you in rupees. They use their own exchange rate, which often costs 3 to 8% more. Choose the local currency to pay the card network’s rate.',
            'विदेश में कुछ दुकानें रुपये में भुगतान का विकल्प देती हैं। यह अक्सर महँगा होता है: स्थानीय मुद्रा चुनिए।',
          ],
          media: [
            {
              url: 'banners/terminal',
              title: ['On the terminal: choose EUR, not INR', 'मशीन पर EUR चुनिए, INR नहीं'],
            },
          ],
        },
        {
          id: 17,
          title: ['Why was my card declined abroad?', 'विदेश में मेरा कार्ड क्यों अस्वीकृत हुआ?'],
          answer: [
            'Usually, payments abroad are deactivated or the amount is above your limit. You can change both in card controls.',
            'अक्सर विदेश में भुगतान बंद होता है या राशि सीमा से अधिक होती है।',
          ],
          links: [link('controls', 'Card controls', 'SCREEN', 'QuorvelControls')],
          hasChat: true,
        },
      ],
    ],
  },
  {
    id: 3,
    icon: 'lock-blue',
    name: ['Lost card and safety', 'खोया कार्ड और सुरक्षा'],
    about: ['Lock it, replace it, report fraud', 'लॉक करें, बदलें, धोखाधड़ी बताएँ'],
    questions: [
      [
        {
          id: 10,
          title: ['I have lost my card. What now?', 'मेरा कार्ड खो गया है। अब क्या करूँ?'],
          answer: [
            'Lock it first, so that no one can pay with it. If you don’t find it, ask us in the chat. You keep your limit and your points.',
            'पहले उसे लॉक कीजिए। न मिले तो चैट में हमसे पूछिए।',
          ],
          links: [
            link('lock', 'Lock my card', 'SCREEN', 'QuorvelControls'),
            link('fraud', 'Report fraud', 'BOT', ''),
          ],
          hasChat: true,
        },
      ],
      [
        {
          id: 11,
          title: ['Someone is asking for my OTP', 'कोई मेरा OTP माँग रहा है'],
          answer: [
            'Never share it with anyone. We never ask for an OTP, a PIN or your CVV, on the phone or in the chat.',
            'किसी को मत बताइए। हम कभी OTP, PIN या CVV नहीं माँगते।',
          ],
          links: [link('safety', 'How to stay safe', 'WEB', 'https://www.quorvel.example/safety')],
          hasChat: true,
        },
      ],
    ],
  },
  {
    id: 1,
    icon: 'insert-chart-green',
    name: ['Spends and budget', 'खर्च और बजट'],
    about: ['Where your money went', 'आपका पैसा कहाँ गया'],
    questions: [
      [
        {
          id: 1,
          title: ['How do I set a budget?', 'मैं बजट कैसे तय करूँ?'],
          answer: [
            'Open the tab "Insights" and choose an amount for the month. We tell you before you reach it.',
            '"Insights" टैब खोलिए और महीने की राशि चुनिए।',
          ],
        },
      ],
    ],
  },
  {
    id: 20,
    icon: 'credit-card-amber',
    name: ['Moving to your new card', 'नए कार्ड पर जाना'],
    about: ['What changes and what stays', 'क्या बदलता है, क्या नहीं'],
    questions: [
      [
        {
          id: 21,
          title: ['Do I keep my points?', 'क्या मेरे पॉइंट बने रहेंगे?'],
          answer: ['Yes, all of them.', 'हाँ, सभी।'],
        },
      ],
    ],
  },
];

/** All questions in English, with their category. The search of the help centre uses this list. */
export const allQuestions = categories.flatMap(({ id: cat_id, questions }) =>
  questions
    .flat()
    .map(({ id: q_id, title, answer }) => ({ q_id, cat_id, title: title[0], answer: answer[0] })),
);

/** Returns the questions and answers for the app, in Hindi if `language` is "Hindi", otherwise in English. */
export function faqIn(language: string | null, host: string | null) {
  // Only the exact text "Hindi" selects Hindi. Null, "hindi" or an unknown language gives English.
  const place = language === 'Hindi' ? 1 : 0;
  // Converts one question and replaces missing links and media with empty arrays, so the response
  // has the same fields for each question. The chat's launch message uses `title[0]` and is
  // therefore in English even if the page is in Hindi. For question 9 in Hindi, the title is in
  // Hindi, but the chat starts with "Where is my card?".
  const question = ({ id, title, answer, links = [], media = [], hasChat }: Question) => ({
    id,
    title: title[place],
    answer: answer[place],
    links,
    media: media.map(({ url, title: caption }) => ({
      url: url.startsWith('https:') ? url : pictureAddress(host, url),
      title: caption[place],
    })),
    chat_with_us: hasChat
      ? [{ id: `chat-${id}`, botType: 'Haptik', redirectionType: 'BOT', botLaunchMessage: title[0] }]
      : [],
  });
  // The object is built anew on each call, because its texts depend on the language and its image
  // addresses on the host. `languages` is shared by all responses, so callers must not change it.
  return {
    categoryListV2: categories.map(({ id, icon, name, about, questions }) => ({
      id,
      name: name[place],
      sub_text: about[place],
      logo_url: pictureAddress(host, `icons/${icon}`),
      section: questions.map((section) => ({ question: section.map(question) })),
    })),
    topQueries: [
      [2, 2],
      [10, 3],
      [9, 4],
      [17, 12],
    ].map(([q_id, cat_id]) => {
      const category = categories.find(({ id }) => id === cat_id);
      // `flat` joins the sections, so a question is found in whichever section it is. The search
      // stays within the given category: a question that moves to another category needs a new
      // pair above.
      const found = category?.questions.flat().find(({ id }) => id === q_id);
      // If the pair matches no question, the entry stays in the list and its `text` is undefined.
      // No error is thrown, so check these pairs after removing a question.
      return { q_id, cat_id, text: found?.title[place] };
    }),
    topVideos: [
      {
        vid_id: 'v1',
        vidURL: 'https://short.videos.example/pay-bill-01',
        text: ['Paying your bill in a minute', 'एक मिनट में बिल चुकाइए'][place],
      },
      {
        vid_id: 'v2',
        vidURL: watch('controls-03'),
        text: ['Your card, your rules', 'आपका कार्ड, आपके नियम'][place],
      },
      {
        vid_id: 'v3',
        vidURL: watch('points-0004'),
        text: ['Make more of your points', 'पॉइंट का पूरा लाभ'][place],
      },
    ],
    languages,
  };
}
