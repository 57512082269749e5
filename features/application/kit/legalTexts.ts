export const termsOfUse = `These terms apply from the moment you apply for a Quorvel credit card in this app.

1. Your application. What you tell us must be true and complete. You apply for yourself, with your own PAN and your own mobile number, and you are at least 18 years old.

2. The decision. A partner bank decides whether you get a card, which card, and with what limit. We send your application to the bank and tell you its decision. Applying doesn't mean that you will get a card.

3. Credit reports. With your consent the bank and we ask credit bureaus for your report. Several requests within a short time can affect your score, so please apply once.

4. Offers. An offer is valid for the time shown in the app. It can change when the bank gets new information about you, and ends when you choose another offer.

5. The card. Fees, interest and your duties as a card holder are in the most important terms and conditions of the bank that issues your card. If they differ from these terms, they apply.

6. This app. Never share your phone, your app PIN or the OTPs that we send you. We never ask for them on the phone or by message.

7. Ending an application. You can stop your application at any time. Contact support if you want your data deleted.`;

export const privacyPolicy = `We use your data to handle your application and, later, your card. We don't sell it.

What we collect. Your name, date of birth, gender, PAN, address, email ID and mobile number; what the credit bureaus report; and what your phone tells us so that no one else can use your account: its model, its SIM card and, where you allow it, its location.

Who gets it. The partner bank that decides on your application and issues your card, the credit bureaus, and companies that work for us under contract. Authorities get it where the law requires it.

How long we keep it. As long as you have a card with us, and afterwards as long as the law requires. If you get no card, we delete your application when its legal period has ended.

Your rights. You can see your data, have it corrected, and withdraw your consent. Contact support from this app. The bank can't continue with your application without the data it needs.`;
