/** What an applicant agrees to. */
export const termsOfUse = `These terms apply from the moment you apply for a Quorvel credit card in this app.

1. Your application. What you tell us must be true and complete. You apply for yourself, with your own PAN and your own mobile number, and you are at least 18 years old.

2. The decision. A partner bank decides whether you get a card, which card, and with what limit. We pass your application on and tell you the answer. An application gives no right to a card.

3. Credit reports. With your consent the bank and we ask credit bureaus for your report. Several requests within a short time can affect your score, so please apply once.

4. Offers. An offer holds for the time that the app names. It can change when the bank learns something new about you, and ends when you choose another one.

5. The card. Fees, interest and your duties as a card holder are in the most important terms and conditions of the bank that issues your card. They hold over these terms.

6. This app. Keep your phone, your app PIN and the codes that we send you to yourself. We never ask for them on the phone or by message.

7. Ending an application. You can stop at any time by not going on. Write to the support if you want your data deleted.`;

/** What becomes of an applicant's data. */
export const privacyPolicy = `We use your data to handle your application and, later, your card. We don't sell it.

What we collect. Your name, date of birth, gender, PAN, address, email address and mobile number; what the credit bureaus report; and what your phone tells us so that nobody else can use your account: its model, its SIM card and, where you allow it, its location.

Who gets it. The partner bank that decides on your application and issues your card, the credit bureaus, and companies that work for us under contract. Authorities get it where the law requires it.

How long we keep it. As long as you have a card with us, and afterwards as long as the law requires. If you get no card, we delete your application when its legal period has ended.

Your rights. You can see your data, have it corrected, and withdraw your consent. Write to the support from this app. Without the data that the bank needs, it can't go on with your application.`;
