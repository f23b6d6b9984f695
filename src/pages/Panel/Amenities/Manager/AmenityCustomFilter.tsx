import { useState } from 'react';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { RowType } from '#/components/forms/FormModalRow';
import { constants } from '#/core/constants';
import type { CustomFilters } from '#/core/filters/filterBody';
import { strings } from '#/core/texts/strings';

type Props = {
  /** That of the last time. */
  amenityStatus?: string;
  onFinish: (filters: CustomFilters<{ amenityStatus?: string }>) => void;
  hideModal: () => void;
};

const ALL = 'all';

/** Narrows the list of amenities by status. It shows as long as it is mounted. */
export function AmenityCustomFilter({ amenityStatus, onFinish, hideModal }: Props) {
  const [status, setStatus] = useState(amenityStatus ?? ALL);
  const names = strings.filterValues.amenityStatus;

  function finish() {
    hideModal();
    const entry = {
      operator: constants.APIFilterOperatorType.In,
      propertyName: 'amenityStatus',
      type: constants.FilterDataType.string,
      value: [status],
    };
    onFinish(
      status === ALL
        ? { filters: [], plainFilters: {} }
        : { filters: [entry], plainFilters: { amenityStatus: status } },
    );
  }

  return (
    <FormModal
      visible
      onDismiss={hideModal}
      renderTitle={() => <FormModal.Title>{strings.inquiry.customFilters.customFilters}</FormModal.Title>}
    >
      <FormModal.Content>
        <FormModal.Row
          type={RowType.Select}
          title={strings.amenities.amenities.filters.amenityStatus}
          options={[
            { name: strings.customFilters.all, value: ALL },
            ...(['Active', 'InActive', 'Disabled'] as const).map((value) => ({ name: names[value], value })),
          ]}
          value={status}
          onValueChange={setStatus}
        />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton onPress={hideModal}>{strings.modal.cancel}</DialogButton>
        <DialogButton onPress={finish}>{strings.modal.done}</DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
