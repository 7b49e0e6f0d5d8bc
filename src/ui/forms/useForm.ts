import { useLayoutEffect, useRef, useState } from 'react';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import {
  type FieldTexts,
  type FormAction,
  type FormState,
  type FormValues,
  formReducer,
} from './formState';

interface FormOptions<Values extends FormValues<Values>> {
  initialValues: Values;
  /** Shows its own failures, for example with `setSubmitError`. */
  onSubmit: (values: Values) => Promise<unknown>;
  /** Gives a text for each field that is wrong. */
  validate?: (values: Values) => FieldTexts<Values>;
}

/** What a text field needs of its form. */
export interface FieldProps {
  value: string;
  onChangeText: (text: string) => void;
  onBlur: () => void;
  fieldError?: string;
  fieldTouched?: boolean;
  fieldSubmitError?: string;
  isSubmitting: boolean;
}

export function useForm<Values extends FormValues<Values>>({
  initialValues,
  onSubmit,
  validate,
}: FormOptions<Values>) {
  if (!onSubmit) throw new Error('You forgot to pass onSubmit to useForm!');

  const [state, setState] = useState<FormState<Values>>({
    values: initialValues,
    errors: {},
    touched: {},
    isSubmitting: false,
    submitErrors: {},
  });
  // A submission that follows the last letter may not wait for a drawing.
  const latest = useRef(state);

  function dispatch(action: FormAction<Values>) {
    latest.current = formReducer(latest.current, action);
    setState(latest.current);
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: other values are judged anew
  useLayoutEffect(() => {
    if (validate) dispatch({ type: 'SET_ERRORS', errors: validate(state.values) });
  }, [state.values]);

  const setFieldValue = (fieldName: keyof Values, text: string) =>
    dispatch({ type: 'SET_FIELD_VALUE', fieldName, text });
  const setFieldTouched = (fieldName: keyof Values, flag: boolean) =>
    dispatch({ type: 'SET_FIELD_TOUCHED', fieldName, flag });
  const handleChange = (fieldName: keyof Values) => (text: string) =>
    setFieldValue(fieldName, text);
  const handleBlur = (fieldName: keyof Values) => () => setFieldTouched(fieldName, true);

  const handleSubmit = useOneAtATime(async () => {
    dispatch({ type: 'SUBMIT_ATTEMPT' });
    try {
      const { values } = latest.current;
      const errors = validate?.(values) ?? {};
      if (Object.values(errors).some(Boolean)) {
        dispatch({ type: 'SET_ERRORS', errors });
        dispatch({ type: 'SUBMIT_FAILURE' });
        return;
      }
      await onSubmit(values);
      dispatch({ type: 'SUBMIT_SUCCESS' });
    } catch {
      dispatch({ type: 'SUBMIT_FAILURE' });
    }
  });

  return {
    ...state,
    handleChange,
    handleBlur,
    setFieldValue,
    handleSubmit,

    getFieldProps: (fieldName: keyof Values): FieldProps => ({
      value: state.values[fieldName],
      onChangeText: handleChange(fieldName),
      onBlur: handleBlur(fieldName),
      fieldError: state.errors[fieldName],
      fieldTouched: state.touched[fieldName],
      fieldSubmitError: state.submitErrors?.[fieldName],
      isSubmitting: state.isSubmitting,
    }),

    /** Empties every field, whatever it held at first. */
    resetForm() {
      for (const fieldName of Object.keys(latest.current.values) as (keyof Values)[]) {
        setFieldValue(fieldName, '');
        setFieldTouched(fieldName, false);
      }
    },

    /** Ends the submission with a text for each field that was refused. */
    setSubmitError: (submitErrors: FieldTexts<Values>) =>
      dispatch({ type: 'SUBMIT_FAILURE', submitErrors }),
  };
}
