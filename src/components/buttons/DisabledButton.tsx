import { Colors } from '#/components/theme/Colors';
import { RoundButton } from './RoundButton';

/** Stands in for an action that is not available. */
export const DisabledButton = ({ title }: { title: string }) => (
  <RoundButton
    title={title}
    mode="contained"
    disabled
    style={{ backgroundColor: Colors.MONO_5, marginVertical: 10, elevation: 0 }}
    labelStyle={{ color: Colors.MONO_2 }}
  />
);
