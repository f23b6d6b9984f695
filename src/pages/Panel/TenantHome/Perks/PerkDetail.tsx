import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { CardColumn } from '#/components/cards/CardColumn';
import { PageFrame } from '#/components/forms/PageFrame';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { PerkCard } from './PerkCard';
import type { PerkJson } from './TenantPerks';
import { openOffer, TenantPerks } from './TenantPerks';

/** One offer at length. */
export default function PerkDetail({ route: { params } }: { route: { params: { id: number } } }) {
  const record = useRecord<PerkJson>(new DataService(TenantPerks), params.id);
  const { submit } = useSubmit();
  const { data: perk } = record;
  if (!perk) return <NotLoaded {...record} />;
  return (
    <PageFrame
      foot={
        !!perk.offerLinkText && (
          <BottomSaveButton
            saveTitle={perk.offerLinkText}
            onSave={() => submit(() => openOffer(perk.offerLink))}
          />
        )
      }
    >
      <CardColumn>
        <PerkCard perk={perk} />
      </CardColumn>
    </PageFrame>
  );
}
