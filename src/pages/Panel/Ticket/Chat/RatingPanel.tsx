import { UserModel } from '#/core/records/UserModel';
import type { Issue } from '../Issue';
import { ManagerRatingMessage } from '../Rating/ManagerRatingMessage';
import { TenantRatingMessage } from '../Rating/TenantRatingMessage';
import type { MessageProps } from './MessageProps';

/** Whether the conversation ends with the ticket's rating. */
export function hasRating({
  ticket,
  user,
  permissions,
}: Pick<MessageProps, 'ticket' | 'user' | 'permissions'>) {
  if (UserModel.isTenant(user.type))
    return (
      !!ticket.isShowRating &&
      !!permissions?.canTenantEditIssueRatings &&
      !!permissions.canTenantViewIssueRatings
    );
  return !!ticket.isShowRatingPanel && !!permissions?.canManagerViewIssueRatings;
}

/** Asks tenants how the ticket was handled, and tells managers what they said. */
export function RatingPanel({ ticket, user }: { ticket: Issue; user: MessageProps['user'] }) {
  return UserModel.isTenant(user.type) ? (
    <TenantRatingMessage
      rateFromUserId={user.id!}
      rateToEntityId={ticket.id}
      rateScore={ticket.rateScore}
      rateComments={ticket.rateComments}
    />
  ) : (
    <ManagerRatingMessage
      rateToEntityId={ticket.id}
      ratingUserName={ticket.ratingUserName}
      averageTenantRatingScore={ticket.averageTenantRatingScore}
      averageTenantRatingPercentage={ticket.averageTenantRatingPercentage}
    />
  );
}
