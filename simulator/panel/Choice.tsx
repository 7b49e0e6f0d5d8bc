/**
 * Draws one radio group from a record of values and words. It holds no state: the parent owns the
 * value, so a new choice shows once onChange has led to another render. The label is also the name
 * that joins the radio buttons, so two groups on one page need different labels.
 */
interface Props<Value extends string> {
  label: string;
  value: Value;
  /** What may be chosen, with the words for it. */
  options: Record<Value, string>;
  onChange: (value: Value) => void;
}

export function Choice<Value extends string>({ label, value, options, onChange }: Props<Value>) {
  // Object.entries types its keys as plain strings, so the cast gives the narrower type back to
  // onChange.
  const rows = Object.entries(options) as [Value, string][];
  return (
    <fieldset className="choice">
      <legend>{label}</legend>
      {rows.map(([option, words]) => (
        <label key={option}>
          <input
            type="radio"
            name={label}
            checked={option === value}
            onChange={() => onChange(option)}
          />
          <span>{words}</span>
        </label>
      ))}
    </fieldset>
  );
}
