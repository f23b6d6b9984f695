/** The rule of a form field. Once the form is `submitted`, the field shows the message until the rule holds. */
export interface FieldRequirement<Value = any> {
  isValid: (value: Value) => boolean;
  errorMessage?: string;
}
