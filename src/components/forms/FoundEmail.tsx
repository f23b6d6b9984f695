import { AlertLabel } from '#/components/labels/AlertLabel';
import { Text } from '#/components/theme/Text';

/** Warns that an e-mail address belongs to somebody already. */
export const FoundEmail = ({ email, text }: { email: string; text: string }) => (
  <AlertLabel
    text={
      <Text>
        {text.trim()} <Text style={{ fontWeight: '700' }}>{email}</Text>
      </Text>
    }
  />
);
