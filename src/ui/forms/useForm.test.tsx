/*
 * Drives the form hook through typing, submitting, refusal and reset. The submit handler returns a
 * promise that each test settles by hand, so a submission stays open for as long as the test needs
 * it. Between two submissions that should both count, the fake timers are run out.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useForm } from './useForm';

jest.useFakeTimers();
/** A press counts when the last one's outcome could be seen. */
const see = () => jest.runAllTimers();

interface Account {
  name: string;
  code: string;
}

/** The form of a bank account, and the server that it waits for. */
function openForm() {
  // Both do nothing until a submission begins, which puts its own promise's functions in their
  // place.
  const server = { answer: () => {}, refuse: (_error: Error) => {} };
  const onSubmit = jest.fn(
    (_values: Account) =>
      new Promise<void>((resolve, reject) => {
        server.answer = resolve;
        server.refuse = reject;
      }),
  );
  const validate = ({ name }: Account) => (name ? {} : { name: 'Please enter name' });
  const initialValues = { name: 'Asha', code: 'SBIN' };
  const { result } = renderHook(() => useForm<Account>({ initialValues, onSubmit, validate }));
  const form = () => result.current;
  return { form, onSubmit, server };
}

test('sends once, however often it is pressed, with the last letter typed', async () => {
  const { form, onSubmit, server } = openForm();
  // All of it happens before the form is drawn again.
  act(() => {
    form().getFieldProps('name').onChangeText('Asha R');
    // Runs before any new render, so the typed text can only come from the form's ref, not from
    // its rendered state.
    form().handleSubmit();
    form().handleSubmit();
  });
  expect(onSubmit.mock.calls).toEqual([[{ name: 'Asha R', code: 'SBIN' }]]);
  expect(form().isSubmitting).toBe(true);

  // The server's message lets the user type again, but the first submission isn't over.
  act(() => {
    form().setSubmitError({ code: 'Unknown bank' });
    form().handleSubmit();
  });
  // The message has already set `isSubmitting` to false, so that flag can't be what holds the
  // second call back; the guard around `handleSubmit` does.
  expect(onSubmit).toHaveBeenCalledTimes(1);

  await act(async () => server.answer());
  expect(form().isSubmitting).toBe(false);
  expect(form().getFieldProps('code').fieldSubmitError).toBe('Unknown bank');
  // A change to `name` also clears the message under `code`, because any edit empties all submit
  // errors.
  act(() => form().setFieldValue('name', 'Asha'));
  expect(form().getFieldProps('code').fieldSubmitError).toBeUndefined();

  see();
  act(() => void form().handleSubmit());
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

test('can be sent again after a failure, which goes no further', async () => {
  const { form, onSubmit, server } = openForm();
  let submission: Promise<void> | undefined;
  act(() => {
    submission = form().handleSubmit();
  });
  await act(async () => server.refuse(new Error('no connection')));
  // The form catches the refusal, so callers may leave the promise unawaited without an unhandled
  // rejection.
  await expect(submission).resolves.toBeUndefined();
  expect(form().isSubmitting).toBe(false);
  see();
  act(() => void form().handleSubmit());
  expect(onSubmit).toHaveBeenCalledTimes(2);
});

test('keeps back what is wrong, and then shows it under every field', async () => {
  const { form, onSubmit } = openForm();
  act(() => form().resetForm());
  expect(form().values).toEqual({ name: '', code: '' });
  const message = { fieldError: 'Please enter name', fieldTouched: false };
  // Validation runs after each change of values, so the error is there before any submission;
  // `touched` is what tells a field to show it.
  expect(form().getFieldProps('name')).toMatchObject(message);

  await act(() => form().handleSubmit());
  expect(onSubmit).not.toHaveBeenCalled();
  expect(form().getFieldProps('name')).toMatchObject({ ...message, fieldTouched: true });
  expect(form().isSubmitting).toBe(false);
});
