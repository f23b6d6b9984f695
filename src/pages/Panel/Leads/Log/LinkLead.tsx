import { useState } from 'react';
import { GenericCard } from '#/components/cards/GenericCard';
import { Titled } from '#/components/forms/Field';
import { CardColumn } from '#/components/lists/CardColumn';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { BottomModalSelect } from '#/components/pickers/BottomModalSelect';
import { PrimaryButton } from '#/components/theme/PrimaryButton';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useSubmit } from '#/frame/useSubmit';
import { CallService } from '../CallService';
import { useLinkChanged } from './useLinkChanged';

type Params = { callId: number; onLinked: (leadContactId: number) => void };

/** Links a call or text to one of the lead contacts that it may come from. */
export default function LinkLead({ route }: { route: { params: Params } }) {
  const { callId, onLinked } = route.params;
  const matches = useAnswer(() => CallService.fetchPossibleLeads(callId), { about: callId });
  const tellChange = useLinkChanged();
  const { submit, isBusy } = useSubmit();
  const [leadContactId, setLeadContactId] = useState<number | null>(null);
  if (!matches.answer) return <NotLoaded {...matches} />;

  const link = (id: number) =>
    submit(() => CallService.link(callId, id), {
      closes: true,
      onDone() {
        tellChange(callId);
        onLinked(id);
      },
    });
  const texts = strings.callsAndTextsLogs.linkLead;
  return (
    <CardColumn>
      <GenericCard>
        <Titled isRequired title={texts.showPossibleMatchedLead}>
          <BottomModalSelect
            placeholder={texts.selectLeadContact}
            options={(matches.answer.list ?? []).map(({ leadContactId: value, name, matchType }) => ({
              value,
              name: matchType && matchType !== 'None' ? `${name} (${matchType})` : name,
            }))}
            isAutoClose
            isRequired
            value={leadContactId}
            onValueChange={(id) => setLeadContactId(id)}
          />
        </Titled>
        <PrimaryButton
          title={texts.linkLead}
          isLoading={isBusy}
          disabled={!leadContactId}
          onPress={() => link(leadContactId!)}
        />
      </GenericCard>
    </CardColumn>
  );
}
