import type { KeyboardTypeOptions } from 'react-native';

import { ZUDPicker } from '@/components';

import { getShownOption, isFieldValid } from '../sellForm';
import type { AdFieldMetadata } from '../types';
import { FieldLabel, ZUDLabelInput, ZUDTextarea } from './LabelledText';

/** Gets a field's key, its value, whether that will do, and the title of a chosen option. */
export type OnFieldChange = (
  key: string,
  value: string,
  isValid: boolean,
  optionTitle?: string,
) => void;

interface FieldSelectionProps {
  metadata: AdFieldMetadata;
  fieldValue: string;
  onChangeHandler: OnFieldChange;
}

/** A field as the service defines it. One of a type that this build doesn't know isn't drawn. */
export function FieldSelection({ metadata, fieldValue, onChangeHandler }: FieldSelectionProps) {
  const { fieldKey: id, fieldLabel, fieldType, required, options } = metadata;
  if (fieldType === 'dropdown') {
    return (
      <FieldLabel fieldLabel={fieldLabel} required={required}>
        <ZUDPicker
          selectedPicker={getShownOption(metadata, fieldValue)?.id}
          pickerItems={options}
          onChangePicker={(chosen) =>
            onChangeHandler(
              id,
              chosen,
              isFieldValid(required, chosen),
              options.find((option) => option.id === chosen)?.title,
            )
          }
        />
      </FieldLabel>
    );
  }
  const text = {
    id,
    fieldLabel,
    required,
    value: fieldValue,
    fieldValid: metadata.vaild,
    keyboardType: metadata.keyboardType as KeyboardTypeOptions | undefined,
    maxLength: metadata.maxLength,
    placeholder: metadata.placeHolder,
    onInputChange: onChangeHandler,
  };
  if (fieldType === 'textinput') return <ZUDLabelInput {...text} />;
  if (fieldType === 'textarea') return <ZUDTextarea {...text} numberOfLines={metadata.rowSpan} />;
  return null;
}
