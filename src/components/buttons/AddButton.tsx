import { useAppTheme } from '#/components/theme/theme';
import { RoundButton } from './RoundButton';

type Props = { title: string; onPress: () => void };

/** Creates a record or adds a file, above the others. Over a long list floats a `CreateButton` instead. */
export const AddButton = (props: Props) => (
  <RoundButton
    {...props}
    mode="contained"
    icon="plus"
    buttonColor={useAppTheme().colors.primary}
    textColor="white"
    style={{ marginHorizontal: 10 }}
    labelStyle={{ fontSize: 16 }}
  />
);
