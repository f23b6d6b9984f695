import { useState } from 'react';
import { ScrollView } from 'react-native';
import { Icon, Portal } from 'react-native-paper';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { Dialog } from '#/components/dialogs/Dialog';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { PageFrame } from '#/components/forms/PageFrame';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { config } from '#/core/config';
import { strings } from '#/core/texts/strings';
import { required } from '#/frame/rules';
import { useForm } from '#/frame/useForm';
import type { RequestError } from '#/network/errors';
import { InsuranceService } from '../InsuranceService';
import { LinkingDialog } from './LinkingDialog';

type Props = { route: { params?: { insuranceCompanyName?: string } } };
type Result = { isLinked: boolean; text: string };

/** Links a policy that the tenant has bought from the insurer himself. */
export default function InsuranceLinkPolicy({ route }: Props) {
  const form = useForm({ policyId: '' }, { policyId: required });
  const [isLinking, setIsLinking] = useState(false);
  const [result, setResult] = useState<Result | null>(null);
  const texts = strings.insuranceLinkPolicy;

  async function link() {
    if (!form.isValid()) return;
    setIsLinking(true);
    try {
      await InsuranceService.linkPolicy(form.values.policyId);
      form.reset();
      setResult({ isLinked: true, text: texts.policyHasBeenFound });
    } catch (error) {
      const { supportEmail } = config;
      const text = (error as RequestError).response
        ? // The rest says where to write.
          supportEmail
          ? texts.policyNotFound + supportEmail
          : texts.policyNotFound.split('. ')[0]
        : strings.errors.checkInternetConnection;
      setResult({ isLinked: false, text });
    }
    setIsLinking(false);
  }

  const color = result?.isLinked ? Colors.green_1 : Colors.red_1;
  return (
    <PageFrame>
      <ScrollView keyboardShouldPersistTaps="handled">
        <GenericCard title={texts.findAndLinkPolicy}>
          <Text>{texts.linkPolicyDescription}</Text>
          <Text style={{ marginVertical: 10 }}>
            {texts.pleaseEnterPolicyID.replace(
              '{insuranceCompanyName}',
              route.params?.insuranceCompanyName ?? '',
            )}
          </Text>
          <FormModalRow
            withoutTitle
            type={RowType.String}
            placeholder={texts.policyId}
            {...form.field('policyId')}
          />
          <PrimaryButton title={texts.linkPolicy} isLoading={isLinking} onPress={link} />
        </GenericCard>
      </ScrollView>
      {isLinking && <LinkingDialog />}
      <Portal>
        <Dialog
          visible={!!result}
          onDismiss={() => setResult(null)}
          style={{ backgroundColor: result?.isLinked ? Colors.green_6 : Colors.red_6 }}
        >
          <Dialog.Content style={{ alignItems: 'center', gap: 12 }}>
            <Icon source={result?.isLinked ? 'link-variant' : 'link-variant-off'} size={64} color={color} />
            <Text style={{ fontWeight: '600', textAlign: 'center', color }}>{result?.text}</Text>
          </Dialog.Content>
        </Dialog>
      </Portal>
    </PageFrame>
  );
}
