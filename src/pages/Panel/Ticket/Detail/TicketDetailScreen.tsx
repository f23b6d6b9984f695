import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { RefreshControl, ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { RefreshButton } from '#/components/lists/RefreshButton';
import { Logo } from '#/components/theme/Logo';
import { Spinner } from '#/components/theme/Spinner';
import { useAppTheme } from '#/components/theme/theme';
import { constants } from '#/core/constants';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { userSelectors } from '#/frame/user';
import { errorMessage } from '#/network/errors';
import type { TicketChange } from '../generalUpdate';
import type { TicketType } from '../Issue';
import { TicketService } from '../TicketService';
import { ticketDetailActions } from '../ticketDetailSlice';
import { ExportButtons } from './ExportButtons';
import type { FileHandler } from './FileHandler';
import { TicketDetailExpense } from './TicketDetailExpense';
import { TicketDetailImagesAndFiles } from './TicketDetailImagesAndFiles';
import { TicketDetailLocationCard } from './TicketDetailLocationCard';
import { TicketDetailRecipientsCard } from './TicketDetailRecipientsCard';
import { TicketDetailsCard } from './TicketDetailsCard';
import { TicketProperties } from './TicketProperties';
import { useTicket } from './useTicket';

type Params = {
  id: number;
  /** The list that the ticket was opened from. */
  type?: TicketType;
};

/** Everything about one ticket. Managers change it here. */
export default function TicketDetailScreen() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { primary } = useAppTheme().colors;
  const { name: route, params } = useRoute<RouteProp<Record<string, Params>>>();
  const { id, type = 'OPEN' } = params;
  const user = useSelector(userSelectors.getCurrent);
  const isConnected = useSelector(globalSelectors.isConnected);
  const isTenant = UserModel.isTenant(user.type);
  const ticketType = isTenant ? 'FOR_TENANT' : route === 'TicketPastDetail' ? 'PAST' : 'OPEN';
  const { ticket, permissions, isLoading, refresh } = useTicket(id, type);

  if (!ticket) return isLoading && <Spinner style={{ flex: 1 }} />;

  /** Says how it went; this page, the conversation and the lists then show the change. */
  const save = async (request: Promise<unknown>, text: string) => {
    try {
      await request;
      loader.setStatus(STATUS.SUCCESS, null, text);
      dispatch(ticketDetailActions.setTicketUpdated(id, true));
    } catch (error) {
      loader.setStatus(STATUS.ERROR, null, errorMessage(error));
    }
  };

  const update = (change: TicketChange) => {
    loader.start();
    save(TicketService.updateTicket(ticket, change, { type, ticketType }), strings.common.updateSuccessful);
  };

  const removeImage = (imageId: number | string) =>
    save(TicketService.deleteIssueImage(id, imageId), strings.ticketDetail.imageDeleted);

  const handleFile: FileHandler = (action, file) =>
    action === constants.callBackType.didOpenFile
      ? dispatch(documentsActions.openFile(file, loader))
      : save(TicketService.deleteIssueDocument(id, file.id), strings.ticketDetail.fileDeleted);

  const files = { ticket, onRemoveImage: isConnected ? removeImage : undefined, onFile: handleFile };

  return (
    <ScrollView
      style={{ flex: 1, backgroundColor: 'rgb(241, 241, 244)' }}
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControl refreshing={isLoading} onRefresh={() => isConnected && refresh()} />}
    >
      <RefreshButton onPress={refresh} isBusy={isLoading} />
      {!isTenant && <TicketDetailRecipientsCard ticket={ticket} type={type} />}
      {!!ticket.locationAddress && <TicketDetailLocationCard ticket={ticket} />}
      <TicketProperties
        ticket={ticket}
        permissions={permissions}
        ticketType={ticketType}
        isTenant={isTenant}
        onChange={update}
      />
      {!isTenant && <TicketDetailExpense ticket={ticket} />}
      <TicketDetailsCard
        {...files}
        userType={user.type}
        canOrderWork={permissions?.isEnableSuitespot}
        onReload={refresh}
      />
      {!isTenant && <TicketDetailImagesAndFiles {...files} />}
      {isConnected && <ExportButtons ticket={ticket} permissions={permissions} />}
      <View style={{ paddingVertical: 50 }}>
        <Logo height={28} color={primary} />
      </View>
    </ScrollView>
  );
}
