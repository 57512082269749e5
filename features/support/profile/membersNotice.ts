/** Texts for family members with an add-on card. Only the main card holder can close the account. */
export const membersNotice = {
  title: 'Delete Account Process',
  text: 'You can ask the Primary cardholder to raise a request to delete your Quorvel account. Also, the Primary cardholder has the controls to deactivate your card temporarily.',
  button: 'Okay',
};
