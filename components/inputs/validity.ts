export interface InputRule {
  id?: string;
  required?: boolean;
  inputType?: 'number' | 'text';
  regEx?: RegExp;
}

/** Fields of a fixed length, spaces around them not counted. */
const fixedLengths = new Map<string | undefined, number>([
  ['mobileNo', 10],
  ['pinCode', 6],
]);

/** Whether the text may stand in the field. Throws where the rule needs a pattern and has none. */
export function isValidInput(text: string, { id, required, inputType, regEx }: InputRule): boolean {
  const { length } = text.trim();
  const matches = () => {
    if (!regEx) throw new Error(`The field "${id ?? ''}" has no pattern`);
    // Unlike `test`, this answers the same each time for a pattern with the global flag.
    return text.search(regEx) >= 0;
  };
  if (inputType === 'number') {
    if (!required) return true;
    const fixedLength = fixedLengths.get(id);
    return (fixedLength ? length === fixedLength : length > 0) && matches();
  }
  if (inputType === 'text') return length === 0 ? !required : matches();
  return true;
}
