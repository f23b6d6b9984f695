import type { PickedFile } from '#/core/records/PickedFile';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkService } from '#/network/NetworkService';

const { units } = endpoints;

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

  /** All pictures in their new order. The first one is featured. */
  bulkUploadReorder: (unitId: number, imageIds: number[]) =>
    NetworkService.sendResource({
      method: 'POST',
      endpoint: units.bulkUploadReorder(unitId),
      bodyParams: imageIds.map((id) => ({ id, isTemp: false })),
    }),
};
