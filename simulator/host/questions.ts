/** What a person may choose, and what that means to whoever asked. */
export interface Answer<Value> {
  text: string;
  value: Value;
  look?: 'cancel' | 'destructive';
  /** Name of a picture of the picture host. */
  picture?: string;
}

/** Something that stands over the host app until a person has answered it. */
export interface Question<Value = unknown> {
  kind: 'alert' | 'permission' | 'share' | 'app';
  title: string;
  text?: string;
  /** The address that another app was opened with. */
  url?: string;
  answers: Answer<Value>[];
  /** What the back button, or a tap beside it, answers. Without it they do nothing. */
  beside?: Value;
}

/** A question with the way back to whoever asked. */
export interface OpenQuestion extends Question {
  settle: (value: unknown) => void;
}
