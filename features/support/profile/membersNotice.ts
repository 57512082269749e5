/** Texts for holders of add-on cards, who can't close the account because it belongs to the primary card holder. */
export const membersNotice = {
  title: 'Delete Account Process',
  text: 'You can ask the Primary cardholder to raise a request to delete your Quorvel account. Also, the Primary cardholder has the controls to deactivate your card temporarily.',
  button: 'Okay',
};
