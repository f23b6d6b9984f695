import { useState } from 'react';
import type { PickedFile } from '#/core/records/PickedFile';
import { useSubmit } from '#/frame/useSubmit';
import type { UnitJson } from '../Unit';
import { UnitService } from '../UnitService';

type Picture = NonNullable<UnitJson['images']>[number];

/**
 * The pictures of one unit's page and what can be done with them. The one that shows large belongs to the page:
 * another unit may lie under this one.
 */
export function usePictures(unitId: number, unit: { data?: UnitJson; reload: () => Promise<unknown> }) {
  const { submit } = useSubmit();
  const [chosenId, setChosenId] = useState<number>();
  const all: Picture[] = unit.data?.images ?? [];
  const index = Math.max(
    0,
    all.findIndex(({ id }) => id === chosenId),
  );
  const shown = all.at(index);

  /** Afterwards the featured picture shows again. */
  const save = (send: () => Promise<unknown>) =>
    submit(send, {
      onDone: async () => {
        await unit.reload();
        setChosenId(undefined);
      },
    });

  return {
    all,
    index,
    choose: setChosenId,
    add: (photo: PickedFile) => save(() => UnitService.uploadImage(unitId, photo)),
    /** Without a picture there is nothing to remove or feature. */
    remove: shown && (() => save(() => UnitService.deleteImage(unitId, shown.id))),
    feature: shown && (() => save(() => UnitService.featureImage(unitId, shown.id))),
  };
}

export type Pictures = ReturnType<typeof usePictures>;
