import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useFreshStart } from '#/components/pickers/useFreshStart';
import { constants } from '#/core/constants';
import type { IssueUser } from '../IssueUser';
import { userPickerActions, userPickerSelectors } from '../userPickerSlice';
import type { UserPickerProps } from './UserPickerProps';

const { didUsersSelected, didCloseDialog } = constants.callBackType;

const requests: Record<UserPickerProps['type'], (data: UserPickerProps['data']) => UnknownAction> = {
  ISSUE_RECIPIENTS: ({ ticketId, recipientType }) =>
    userPickerActions.getPossibleRecipients(ticketId!, recipientType),
  ISSUE_ASSIGNEES: ({ ticketId, recipientType }) =>
    userPickerActions.getPossibleAssignees(ticketId!, recipientType),
  CREATE_ISSUE_RECIPIENTS: ({ buildingId = null, unitId = null, floorId = null, recipientType }) =>
    userPickerActions.getPossibleRecipientsForCreate(buildingId, unitId, floorId, recipientType),
  CREATE_ISSUE_ASSIGNEES: ({ buildingId = null, recipientType }) =>
    userPickerActions.getPossibleAssigneesForCreate(buildingId, recipientType),
};

/** The users on offer, which of them are picked, and the ways out. Every opening starts anew. */
export function useUserPicker(
  { visible, type, data, existingUsers = [], callBackHandler, onDismiss }: UserPickerProps,
  name: 'userPicker' | 'multipleUserPicker',
) {
  const dispatch = useDispatch();
  const users: IssueUser[] = useSelector(userPickerSelectors.getList) ?? [];
  const isLoading = !!useSelector(userPickerSelectors.getLoader);
  const [picked, setPicked] = useState(existingUsers);
  const [search, setSearch] = useState('');
  useFreshStart(visible, null, () => {
    setPicked(existingUsers);
    setSearch('');
  });

  useEffect(() => {
    if (!visible) return;
    dispatch(requests[type](data));
    return () => {
      dispatch(userPickerActions.setList([]));
      dispatch(userPickerActions.setLoader(false));
    };
  }, [visible]);

  const isPicked = ({ id }: IssueUser) => picked.some((one) => one.id === id);
  return {
    users,
    isLoading,
    search,
    setSearch,
    picked,
    setPicked,
    isPicked,
    toggle: (user: IssueUser) =>
      setPicked(isPicked(user) ? picked.filter(({ id }) => id !== user.id) : [...picked, user]),
    confirm: (result: IssueUser[]) => callBackHandler?.(didUsersSelected, result),
    close: () => (callBackHandler ? callBackHandler(didCloseDialog, name) : onDismiss?.()),
  };
}
