import { Platform, View, type ViewProps } from 'react-native';

interface FormFieldsProps extends ViewProps {
  isSending: boolean;
}

/** What she fills in. While it is on its way it can be read, but no longer changed. */
export const FormFields = ({ isSending, ...view }: FormFieldsProps) => (
  <View
    {...view}
    pointerEvents={isSending ? 'none' : 'auto'}
    // The keyboard of a computer reaches what no finger does.
    {...(Platform.OS === 'web' && { inert: isSending })}
  />
);
