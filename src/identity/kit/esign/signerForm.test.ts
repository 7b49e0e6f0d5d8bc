/*
 * Changes one entry of a valid form per row and compares all errors of `checkSigner` with the
 * single message expected.
 */
import { type TextKey, translate } from '../../../app/texts';
import { checkSigner, type SignerForm } from './signerForm';

const say = (key: string) => translate(key as TextKey);
const asha: SignerForm = { signerName: 'Asha Rao', emailId: 'asha@zubi.example', place: 'Pune' };
const card = { signer_name: 'ASHA RAO ', is_adult: true };
const guardian = { ...card, is_adult: false };

// Terms without a name, `{}`, accept any well-formed name, such as 'Anybody'.
test.each<[Partial<SignerForm>, Parameters<typeof checkSigner>[1], string]>([
  [{}, card, ''],
  [{ signerName: ' asha rao ' }, card, ''],
  [{ signerName: 'Anybody' }, {}, ''],
  [{ signerName: '  ' }, {}, 'Please enter name'],
  [{ signerName: 'Asha 2' }, card, 'Please enter valid name'],
  [{ signerName: 'Asha' }, card, 'The Signer Name  should be matched with the PAN Card Name'],
  [
    { signerName: 'Asha' },
    guardian,
    'The Signer Name (Guardian name) should be matched with the PAN Card Name',
  ],
  [{ emailId: '' }, card, 'Please enter Email-id'],
  [{ emailId: 'asha@zubi' }, card, 'Please enter valid Email-id'],
  [{ place: ' ' }, card, 'Please enter place'],
])('%j against %j: %s', (entries, terms, message) => {
  const errors = checkSigner({ ...asha, ...entries }, terms, say);
  // `join` turns undefined into nothing, so '' means that no field has an error, and a second,
  // unexpected message would show up as well.
  expect(Object.values(errors).join('')).toBe(message);
});
