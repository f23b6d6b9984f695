import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { strings } from '#/core/texts/strings';
import { StepTitle } from './StepTitle';

type Props = { email?: string; onVerifyEmail: (email: string, language: string) => void };

/** Asks where the activation link goes, and in which language. */
export function SendConfirmation({ email: knownEmail = '', onVerifyEmail }: Props) {
  const [email, setEmail] = useState(knownEmail);
  const [language, setLanguage] = useState<string>(strings.getLanguage());
  const [error, setError] = useState<string | null>(null);
  const texts = strings.activeAccount.completeActivation;

  const verify = () => {
    if (!email) return setError(strings.errors.fieldRequired);
    Keyboard.dismiss();
    onVerifyEmail(email, language);
  };

  return (
    <View>
      <StepTitle title={strings.activeAccount.enterEmail} text={texts['to-complete-your-activation']} />
      <FormModalRow
        type={RowType.Select}
        withoutTitle
        options={[
          { name: strings.common.english, value: 'en' },
          { name: strings.common.français, value: 'fr' },
        ]}
        value={language}
        onValueChange={setLanguage}
      />
      <FormModalRow
        type={RowType.Email}
        autoComplete="email"
        withoutTitle
        placeholder="E-mail"
        value={email}
        onValueChange={(text) => {
          setEmail(text);
          setError(null);
        }}
        error={error}
        onSubmitEditing={verify}
      />
      <PrimaryButton title={texts['verify-my-email']} onPress={verify} />
    </View>
  );
}
