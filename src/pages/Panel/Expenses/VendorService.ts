import { constants } from '#/core/constants';
import type { IdNameOption, OptionSection } from '#/core/records/IdNameOption';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { createRecord } from '#/network/createRecord';
import { RequestError } from '#/network/errors';
import { NetworkService } from '#/network/NetworkService';
import type { ToBody } from '#/network/writes';
import type { VendorBuilding, VendorJson } from './Vendor';
import { Vendor } from './Vendor';

const { vendors } = endpoints;

interface CreateOptions {
  vendorServiceTypeOptions?: { groupName: string; vendorServiceTypes: IdNameOption[] }[];
  buidlingOptions?: VendorBuilding[];
}

/** A vendor, at least its name and what it does. */
export interface NewVendor {
  vendorName: string;
  serviceTypeIds: number[];
  [field: string]: unknown;
}

/** The server takes all buildings of a vendor together, the former ones too. */
export const vendorBuildings: ToBody<VendorJson> = ({ vendorAffilatedBuildings }, edit) =>
  edit({ affilatedBuildingIds: (vendorAffilatedBuildings ?? []).map(({ buildingId }) => buildingId) });

export const VendorService = {
  /** The kinds of services and the buildings that a vendor can have, in the language of the app. */
  getCreateOptions: (inBackground = false) =>
    NetworkService.getResource({
      save: true,
      endpoint: vendors.fetchCreateOptions,
      storageKey: `VENDOR_CREATION_OPTIONS_${strings.getLanguage()}`,
      inBackground,
      toState(reply: { data: CreateOptions } | null) {
        if (!reply) throw new RequestError(strings.errors.internetRequired);
        const { vendorServiceTypeOptions, buidlingOptions } = reply.data;
        const services: OptionSection[] = (vendorServiceTypeOptions ?? []).map((group) => ({
          title: group.groupName,
          data: group.vendorServiceTypes ?? [],
        }));
        const buildings: OptionSection[] = [
          {
            data: (buidlingOptions ?? []).map(({ buildingId, buildingName }) => ({
              id: buildingId,
              name: buildingName,
            })),
          },
        ];
        return { services, buildings };
      },
    }),

  /** With `needsReply` it is refused without a connection, as the caller goes on with the new vendor's id. */
  createVendor: (bodyParams: NewVendor, needsReply = false) =>
    createRecord({ endpoint: vendors.create, key: 'CREATE_VENDOR', bodyParams, needsReply }),

  /** The rows show the new ones once the server has them. */
  addBuildings: (id: number, shown: number[], chosen: number[]) =>
    new DataService(Vendor).save(id, {
      method: 'POST',
      endpoint: vendors.addBuildings,
      before: { affilatedBuildingIds: shown },
      after: { affilatedBuildingIds: chosen },
      toBody: 'vendorBuildings',
      shown: {},
      queueIfOffline: true,
      actionQueueKey: `ADD_VENDOR_BUILDING_${id}`,
    }),
};

/** Loads the choices ahead, so that vendors can be made without a connection. */
export const prefetch = (userType: number) =>
  userType === constants.userType.MANAGER && VendorService.getCreateOptions(true).catch(() => {});
