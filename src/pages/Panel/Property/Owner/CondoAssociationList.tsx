import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { CondoAssociationRow } from '../owners';
import { CondoAssociation } from '../owners';
import { OwnerList } from './OwnerList';

export default function CondoAssociationList() {
  const labels = strings.owners.row;
  return (
    <OwnerList<CondoAssociationRow>
      model={CondoAssociation}
      menu="condoAssociations"
      describe={({ address, fiscalYearEndDate, note }) => ({
        rows: [
          [labels.address, address],
          [labels.fiscalYearEndDate, toDateDisplayFormat(fiscalYearEndDate)],
        ],
        note,
      })}
    />
  );
}
