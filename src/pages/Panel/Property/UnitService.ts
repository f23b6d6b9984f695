import type { PickedFile } from '#/core/records/PickedFile';
import { DataService } from '#/frame/DataService';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkService } from '#/network/NetworkService';
import type { ToBody } from '#/network/writes';
import type { UnitJson } from './Unit';
import { Unit } from './Unit';

const { units } = endpoints;

export const picturesInOrder: ToBody<UnitJson> = ({ images }, edit) => {
  const { featuredId } = edit<{ featuredId?: number }>({});
  const others = (images ?? []).map(({ id }) => id).filter((id) => id !== featuredId);
  return [featuredId, ...others].map((id) => ({ id, isTemp: false }));
};

/** The pictures of a unit, a parking or a storage. Nothing waits for the connection here. */
export const UnitService = {
  uploadImage: (unitId: number, content: PickedFile) =>
    NetworkService.upload({
      uploadEndpoint: units.images(unitId),
      partName: 'file',
      isAttached: true,
      content,
    }),

  deleteImage: (unitId: number, imageId: number) =>
    NetworkService.sendResource({ method: 'DELETE', endpoint: units.image(unitId, imageId) }),

  /** The server takes all pictures in their new order. The first one is featured. */
  featureImage: (unitId: number, imageId: number) =>
    new DataService(Unit()).save(unitId, {
      method: 'POST',
      endpoint: units.bulkUploadReorder,
      before: {},
      after: { featuredId: imageId },
      toBody: 'picturesInOrder',
      shown: {},
    }),
};
