import { useState } from 'react';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { CardColumn } from '#/components/cards/CardColumn';
import { GenericCard } from '#/components/cards/GenericCard';
import { Titled } from '#/components/forms/Field';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { BottomModalSelect } from '#/components/pickOne/BottomModalSelect';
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
