import { BadgeItem } from '#/components/cards/BadgeItem';
import { CardData } from '#/components/cards/CardData';
import { GenericCard } from '#/components/cards/GenericCard';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import type { Issue } from '../Issue';
import { Ticket } from '../Ticket';
import type { FileHandler } from './FileHandler';
import { Suitespot } from './Suitespot';
import { TenantFiles } from './TenantFiles';

type Props = {
  ticket: Issue;
  userType: number | null;
  /** Shows the order to the outside work-order service. */
  canOrderWork?: boolean;
  onReload: () => void;
  onRemoveImage?: (id: number | string) => void;
  onFile: FileHandler;
};

/** What the ticket says; to tenants with its images and files. */
export function TicketDetailsCard({
  ticket,
  userType,
  canOrderWork,
  onReload,
  onRemoveImage,
  onFile,
}: Props) {
  const entry = Ticket.getEntryGrantedCard(ticket);
  return (
    <GenericCard title={strings.ticketDetail.row.ticketDetails}>
      {entry && (
        <BadgeItem
          text={entry.title}
          secondTitle={entry.secondTitle}
          subText={entry.subTitle}
          color="#389e0d"
          backgroundColor="#f6ffed"
          containerStyle={{ alignSelf: 'stretch', marginVertical: 10, paddingVertical: 5 }}
        />
      )}
      <CardData data={Ticket.getDetailsCard(ticket, userType)} />
      {canOrderWork && <Suitespot ticket={ticket} onReload={onReload} />}
      {UserModel.isTenant(userType) && (
        <TenantFiles ticket={ticket} onRemoveImage={onRemoveImage} onFile={onFile} />
      )}
    </GenericCard>
  );
}
