import { CardData } from '#/components/cards/CardData';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { BoardMemberJson } from '../owners';
import { BoardMember } from '../owners';
import { ItemCards } from './ItemCards';
import type { OwnerTabProps } from './useOwner';

/** Who runs a condo association now. */
export default function AssociationBoard({ route }: OwnerTabProps) {
  const { stakeholderId } = route.params;
  const board = useRecord<BoardMemberJson>(new DataService(BoardMember), stakeholderId, { isPart: true });
  if (!board.list) return <NotLoaded {...board} />;
  const labels = strings.condoAssociationDetails.board;
  return (
    <ItemCards
      items={board.list.filter(({ status }) => status?.toLowerCase() === 'active')}
      titleOf={({ role }) => role}
      rowsOf={({ name, startDate, endDate, status }) => (
        <CardData
          data={KeyValueCard.rows([
            [labels.name, name],
            [labels.startDate, toDateDisplayFormat(startDate)],
            [labels.endDate, toDateDisplayFormat(endDate)],
            [labels.status, getText(`enums.status.${status}`) ?? status],
          ])}
        />
      )}
    />
  );
}
