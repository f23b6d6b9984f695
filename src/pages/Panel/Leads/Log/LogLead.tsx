import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { ConfirmModal } from '#/components/dialogs/ConfirmModal';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import { useSubmit } from '#/frame/useSubmit';
import { CallService } from '../CallService';
import { LeadSummary } from '../Summary/LeadSummary';
import { useLinkChanged } from './useLinkChanged';

type Props = {
  route: { params: { id: number; leadContactId?: number | null } };
  navigation: { setParams: (params: { leadContactId: number | null }) => void };
};

/** The lead contact behind a call or text, or the way to link one. */
export default function LogLead({ route, navigation }: Props) {
  const { id: logId, leadContactId } = route.params;
  const tellChange = useLinkChanged();
  const { submit } = useSubmit();
  const [isAsking, setIsAsking] = useState(false);
  const texts = strings.callsAndTextsLogs.linkLead;

  if (!leadContactId)
    return (
      <CardColumn>
        <GenericCard title={texts.linkLeadProfile}>
          <View style={{ alignItems: 'center', gap: 10, paddingVertical: 20 }}>
            <Icon source="account-question-outline" size={90} color={Colors.MONO_2} />
            <Text style={{ color: Colors.label, textAlign: 'center' }}>{texts.noLeadLinked}</Text>
            <OutlineButton
              title={texts.linkToLead}
              titleColor={Colors.mountainMeadow}
              borderColor={Colors.mountainMeadow}
              onPress={() =>
                NavigationManager.panel.push('LinkLeadModal', {
                  callId: logId,
                  onLinked: (id: number) => navigation.setParams({ leadContactId: id }),
                })
              }
            />
          </View>
        </GenericCard>
      </CardColumn>
    );

  const unlink = () => {
    setIsAsking(false);
    submit(() => CallService.unlink(logId), {
      onDone() {
        tellChange(logId);
        navigation.setParams({ leadContactId: null });
      },
    });
  };
  return (
    <>
      <LeadSummary
        key={leadContactId}
        leadContactId={leadContactId}
        navigateToDetails={() =>
          NavigationManager.panel.push('LeadsContactDetails', {
            id: leadContactId,
            screen: 'LeadsContactInformation',
          })
        }
        unlinkLead={() => setIsAsking(true)}
      />
      <ConfirmModal
        visible={isAsking}
        title={texts.unLink}
        message=""
        cancelText={strings.common.cancel}
        confirmText={texts.unLink}
        confirmBtnColor={Colors.error}
        onCancel={() => setIsAsking(false)}
        onConfirm={unlink}
      />
    </>
  );
}
