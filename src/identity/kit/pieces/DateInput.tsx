import { type DateInputProps, DateInput as PlainDateInput } from '../../../ui/picker/DateInput';
import { useTranslation } from '../useTranslation';
import { TextFieldInput } from './TextFieldInput';

/** The date field in the kit's own look and words. */
export function DateInput(props: DateInputProps) {
  const { translate } = useTranslation();
  return (
    <PlainDateInput
      {...props}
      Field={TextFieldInput}
      typingHint={translate('tap_to_type')}
      setButton={{ text: translate('set') }}
    />
  );
}
