import { Colors } from './Colors';

/** The labels of forms and cards. */
export const textStyles = {
  labelText: { color: Colors.label, fontSize: 16, marginRight: 10, lineHeight: 20 },
  formTitle: { color: Colors.label, fontSize: 16, fontWeight: '500' },
} as const;
