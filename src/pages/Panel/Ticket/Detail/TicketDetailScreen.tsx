import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { PullToRefresh } from '#/components/loading/PullToRefresh';
import { RefreshButton } from '#/components/loading/RefreshButton';
import { Logo } from '#/components/theme/Logo';
import { useAppTheme } from '#/components/theme/theme';
import { constants } from '#/core/constants';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { userSelectors } from '#/frame/user';
import { useSubmit } from '#/frame/useSubmit';
import type { TicketType } from '../Issue';
import { TicketService } from '../TicketService';
import { useTicket } from '../useTicket';
import { ExportButtons } from './ExportButtons';
import { TicketDetailExpense } from './TicketDetailExpense';
import type { FileProps } from './TicketDetailImagesAndFiles';
import { TicketDetailImagesAndFiles } from './TicketDetailImagesAndFiles';
import { TicketDetailLocationCard } from './TicketDetailLocationCard';
import { TicketDetailRecipientsCard } from './TicketDetailRecipientsCard';
import { TicketDetailsCard } from './TicketDetailsCard';
import { TicketProperties } from './TicketProperties';

type Params = {
  id: number;
  /** The list that the ticket was opened from. */
  type?: TicketType;
};

/** Everything about one ticket. Managers change it here. */
export default function TicketDetailScreen() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { submit } = useSubmit();
  const { primary } = useAppTheme().colors;
  const user = useSelector(userSelectors.getCurrent);
  const isTenant = UserModel.isTenant(user.type);
  const isConnected = useSelector(globalSelectors.isConnected);
  const { id, type = isTenant ? 'FOR_TENANT' : 'OPEN' } =
    useRoute<RouteProp<{ IssuesDetails: Params }>>().params;
  // Its bills and its hours say what it has cost.
  const reloadOn = useSelector(
    ({ panel }: RootState) => panel.bills.reloadCount + panel.timeEntry.reloadCount,
  );
  const record = useTicket(id, type, { reloadOn });

  const { data: ticket, permissions = {}, isLoading, reload } = record;
  if (!ticket) return <NotLoaded {...record} />;

  const { imageDeleted, fileDeleted } = strings.ticketDetail;
  const files: FileProps = {
    ticket,
    onRemoveImage: isConnected
      ? (imageId) => submit(() => TicketService.deleteIssueImage(id, imageId), { success: imageDeleted })
      : undefined,
    onFile: (action, file) =>
      action === constants.callBackType.didOpenFile
        ? dispatch(documentsActions.openFile(file, loader))
        : submit(() => TicketService.deleteIssueDocument(id, file.id), { success: fileDeleted }),
  };

  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: 'rgb(241, 241, 244)' }}
      keyboardShouldPersistTaps="handled"
      refreshControl={<PullToRefresh reload={reload} />}
    >
      <RefreshButton onPress={reload} isBusy={isLoading} />
      {!isTenant && <TicketDetailRecipientsCard ticket={ticket} type={type} />}
      {!!ticket.locationAddress && <TicketDetailLocationCard ticket={ticket} />}
      <TicketProperties ticket={ticket} permissions={permissions} type={type} />
      {!isTenant && <TicketDetailExpense ticket={ticket} />}
      <TicketDetailsCard {...files} userType={user.type} canOrderWork={permissions.isEnableSuitespot} />
      {!isTenant && <TicketDetailImagesAndFiles {...files} />}
      {isConnected && <ExportButtons ticket={ticket} permissions={permissions} />}
      <View style={{ paddingVertical: 50 }}>
        <Logo height={28} color={primary} />
      </View>
    </ScrollView>
  );
}
