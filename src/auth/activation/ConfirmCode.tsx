import { useState } from 'react';
import { Keyboard, View } from 'react-native';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { StepTitle } from './StepTitle';

type Props = { onCodeConfirm: (code: string) => void; retryText: () => void; retryCall: () => void };

export function ConfirmCode({ onCodeConfirm, retryText, retryCall }: Props) {
  const [code, setCode] = useState('');
  const [error, setError] = useState<string | null>(null);
  const texts = strings.activeAccount.confirmCode;
  const link = { color: Colors.ceruleanBlue, fontWeight: '700', textDecorationLine: 'underline' } as const;

  const confirm = () => {
    if (!code) return setError(strings.errors.fieldRequired);
    Keyboard.dismiss();
    onCodeConfirm(code);
  };

  return (
    <View>
      <StepTitle
        title={strings.activeAccount.enterTheCode}
        text={texts['enter-the-activation-code-in-order-to-proceed']}
      />
      <FormModalRow
        type={RowType.String}
        withoutTitle
        keyboardType="numbers-and-punctuation"
        placeholder={strings.activeAccount.enterTheCode}
        value={code}
        onValueChange={(text) => {
          setCode(text);
          setError(null);
        }}
        error={error}
        onSubmitEditing={confirm}
      />
      <PrimaryButton title={strings.common.Next} onPress={confirm} />
      <Text style={{ color: Colors.label, marginTop: 20 }}>{texts['did-not-get-anything']}</Text>
      <Text style={{ marginTop: 5, lineHeight: 28 }}>
        <Text role="link" onPress={retryText} style={link}>
          {`${texts.retry} ${texts.textMessage}`}
        </Text>
        {`  ${strings.common.or}  `}
        <Text role="link" onPress={retryCall} style={link}>
          {`${texts.retry} ${texts.call}`}
        </Text>
      </Text>
    </View>
  );
}
