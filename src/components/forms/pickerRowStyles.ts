import { Colors } from '#/components/theme/Colors';

/** The look that all fields of a form share, whether one types into them or picks. */
export const pickerRowStyles = {
  field: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderWidth: 1,
    borderRadius: 4,
    backgroundColor: 'white',
  },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 5,
  },
  text: { flexShrink: 1, marginLeft: 10, color: Colors.MONO_1, fontWeight: '700' },
  placeholder: { flexShrink: 1, marginLeft: 10, color: Colors.placeholder },
  icon: { marginHorizontal: 8 },
} as const;
