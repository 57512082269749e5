/**
 * Holds the two legal texts that applicants can read in the app, as plain strings without any
 * logic. `LegalText` puts each string into a single text element, so the blank lines between the
 * paragraphs are the only formatting, and markup would appear as ordinary characters. The
 * paragraph numbers are typed by hand: a paragraph inserted after number 3 means that 4 to 7 must
 * be renumbered. A backtick in the text would end the template literal, so it would have to be
 * escaped.
 */
export const termsOfUse = `These terms apply as soon as you apply for a Quorvel credit card in this app.

1. Your application. The details that you give us must be true and complete. Apply only for yourself, with your own PAN and your own mobile number. You must be at least 18 years old.

2. The decision. A partner bank decides if you get a card, which card you get, and your credit limit. We send your application to the bank and tell you its decision. You may not get a card even if you apply.

3. Credit reports. If you agree, the bank and we ask credit bureaus for your credit report. Many requests in a short time can affect your credit score, so please apply only once.

4. Offers. The app shows how long an offer is valid. The bank can change the offer when it gets new information about you. The offer ends when you choose another offer.

5. The card. The bank that issues your card has its own most important terms and conditions. They explain the fees, the interest and your duties as a card holder. If they differ from these terms, the bank's terms apply.

6. Your safety. Never share your phone, your app PIN or the OTPs that we send you. We never ask for your app PIN or an OTP by phone or message.

7. Stopping your application. You can stop your application at any time. Contact support if you want us to delete your data.`;

/**
 * Describes what the app does with data, so a change to the collected data, the permissions or the
 * recipients needs a matching change here. Many statements have a condition that must be kept when
 * the text is edited: OTPs are read only on Android phones, a contact is collected only if the
 * applicant chooses one, and location, camera and microphone are used only with permission.
 */
export const privacyPolicy = `We use your data to process your application. If you get a card, we also use your data for your card. We don't sell your data.

What we collect. We collect your name, date of birth, gender, PAN, address, email ID and mobile number. When you apply for a card, we also collect your selfie and a photo of your PAN card. We get your credit report from the credit bureaus. To stop others from using your account, we check your phone's model and its SIM card. To check the SIM card, we send an SMS from your phone. On Android phones, the app also reads the OTPs that we send you by SMS, and fills them in for you. If you choose someone from your phone's contacts, for example for a recharge, we collect only this person's name and phone number. If you allow it, we use your phone's location. We use it to confirm your city when you apply for a card, for your video call with the bank, for offers at stores near you, and for UPI payments. If you allow it, we also use your phone's camera and microphone for your video call with the bank.

Who gets your data. The partner bank that decides on your application and issues your card, the credit bureaus, and companies that work for us under contract. Government authorities get your data if the law requires it.

How long we keep your data. We keep your data as long as you have a card with us, and after that as long as the law requires. If you don't get a card, we delete your application when the period set by law is over.

Your rights. You can see your data and ask us to correct it. You can also take back your consent. To do this, contact support from this app. The bank can't process your application without the data that it needs.`;
