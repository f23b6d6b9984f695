import type { ComponentProps } from 'react';
import { Button } from 'react-native-paper';

type Props = Omit<ComponentProps<typeof Button>, 'children' | 'loading' | 'theme' | 'uppercase'> & {
  title: string;
  isLoading?: boolean;
};

/** What the buttons with round ends share. While busy they take no second press. */
export const RoundButton = ({ title, isLoading, onPress, labelStyle, ...props }: Props) => (
  <Button
    {...props}
    uppercase={false}
    theme={{ roundness: 25 }}
    loading={isLoading}
    onPress={isLoading ? undefined : onPress}
    labelStyle={[{ fontSize: 18, letterSpacing: 0 }, labelStyle]}
  >
    {title}
  </Button>
);
