import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { ListModel } from '#/network/ListModel';
import type { OwnerPermissions } from '../owners';

export type OwnerTabProps = { route: { params: { stakeholderId: number } } };

/** The owner whose page a tab stands on. */
export const useOwner = <Owner>(model: ListModel, { route }: OwnerTabProps) =>
  useRecord<Owner, OwnerPermissions>(new DataService(model), route.params.stakeholderId);
