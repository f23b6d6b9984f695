import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { CustomSegmentedControlTab } from '#/components/switches/CustomSegmentedControlTab';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { Form } from '#/frame/useForm';
import type { DocumentSettings } from './documentFile';
import { canBeShared } from './documentOwners';
import { TagsField } from './TagsField';

type Props = {
  ownerType?: string;
  form: Form<DocumentSettings>;
  /** False: the user may not let tenants see the document. */
  canShare?: boolean;
};

/** Who sees a document, its tags and its note. */
export function DocumentFields({ ownerType, form, canShare = true }: Props) {
  const { visibleToTenants, isNotifyTenants } = form.values;
  const texts = strings.documents;
  return (
    <>
      {ownerType === 'LeaseClauseDocument' && (
        <SwitchRow label={texts.markAsLeaseAgreement} {...form.field('isLeaseSigningDocument')} />
      )}
      {canShare && canBeShared(ownerType) && (
        <>
          <SwitchRow label={texts.shareDocWithTenant} {...form.field('visibleToTenants')} />
          {visibleToTenants && (
            <>
              <Text style={{ color: Colors.label }}>{texts.willNotifyTenant}</Text>
              <CustomSegmentedControlTab
                values={[texts.notify, texts.doNotNotify]}
                selectedIndex={isNotifyTenants ? 0 : 1}
                onTabPress={(index) => form.change({ isNotifyTenants: index === 0 })}
                containerStyle={{ width: '100%' }}
              />
            </>
          )}
        </>
      )}
      <TagsField {...form.field('tags')} />
      <FormModalRow type={RowType.Note} title={texts.internalNotes} {...form.field('documentComment')} />
    </>
  );
}
