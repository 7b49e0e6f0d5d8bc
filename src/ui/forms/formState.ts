/** Every field of a form holds a text. */
export type FormValues<Values> = { [Field in keyof Values]: string };
/** One text for each field that has one. */
export type FieldTexts<Values extends FormValues<Values>> = { [Field in keyof Values]?: string };

export interface FormState<Values extends FormValues<Values>> {
  values: Values;
  errors: FieldTexts<Values>;
  /** Fields that have been left once, or were there when the form was submitted. */
  touched: { [Field in keyof Values]?: boolean };
  isSubmitting: boolean;
  /** What the server said about the fields, until any of them changes. */
  submitErrors?: FieldTexts<Values>;
}

export type FormAction<Values extends FormValues<Values>> =
  | { type: 'SET_ERRORS'; errors: FieldTexts<Values> }
  | { type: 'SET_FIELD_VALUE'; fieldName: keyof Values; text: string }
  | { type: 'SET_FIELD_TOUCHED'; fieldName: keyof Values; flag: boolean }
  | { type: 'SUBMIT_ATTEMPT' }
  | { type: 'SUBMIT_SUCCESS' }
  | { type: 'SUBMIT_FAILURE'; submitErrors?: FieldTexts<Values> };

export function formReducer<Values extends FormValues<Values>>(
  state: FormState<Values>,
  action: FormAction<Values>,
): FormState<Values> {
  switch (action.type) {
    case 'SET_ERRORS':
      return { ...state, errors: action.errors };
    case 'SET_FIELD_VALUE': {
      const values = { ...state.values, [action.fieldName]: action.text };
      return { ...state, values, submitErrors: {} };
    }
    case 'SET_FIELD_TOUCHED':
      return { ...state, touched: { ...state.touched, [action.fieldName]: action.flag } };
    case 'SUBMIT_ATTEMPT':
      return { ...state, isSubmitting: true, touched: setNestedObjectValues(state.values, true) };
    case 'SUBMIT_SUCCESS':
      return { ...state, isSubmitting: false };
    case 'SUBMIT_FAILURE':
      return { ...state, isSubmitting: false, submitErrors: action.submitErrors };
  }
}

export function setNestedObjectValues<Fields extends object, Value>(
  object: Fields,
  value: Value,
): Record<keyof Fields, Value> {
  const entries = Object.keys(object).map((key) => [key, value]);
  return Object.fromEntries(entries) as Record<keyof Fields, Value>;
}
