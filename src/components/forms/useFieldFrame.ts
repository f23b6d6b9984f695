import { Colors } from '#/components/theme/Colors';
import { useAppTheme } from '#/components/theme/theme';
import { pickerRowStyles } from './pickerRowStyles';

/** The frame that all fields of a form share: grey when the field is closed, red when something is wrong in it. */
export function useFieldFrame(isClosed = false, isWrong = false) {
  const { accent } = useAppTheme().colors;
  const color = isWrong ? Colors.error : isClosed ? Colors.MONO_3 : accent;
  return {
    color,
    frame: {
      ...pickerRowStyles.field,
      borderColor: color,
      backgroundColor: isClosed ? Colors.MONO_4 : 'white',
    },
  };
}
