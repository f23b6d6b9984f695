import { GenericCard } from '#/components/cards/GenericCard';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import type { Dayjs } from '#/core/dates';
import { noonOf } from '#/core/dates';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import type { InformationForm } from './informationForm';

type Text = 'firstName' | 'lastName' | 'companyName' | 'jobTitle';

/** The person behind a lead contact. */
export function LeadInfoCard({ form }: { form: InformationForm }) {
  const { common } = strings;
  const { english, french } = strings.profileSettings.row;
  const { language, gender, dateOfBirth } = form.values;
  const text = (field: Text) => ({
    type: RowType.String,
    title: common[field],
    placeholder: common[field],
    ...form.field(field),
  });
  return (
    <GenericCard title={strings.leads.create.leadInfo}>
      <FormModalRow isRequired {...text('firstName')} />
      <FormModalRow isRequired {...text('lastName')} />
      <FormModalRow
        type={RowType.Select}
        title={common.language}
        options={[
          { name: english, value: 'English' },
          { name: french, value: 'French' },
        ]}
        {...form.field('language')}
        value={language ?? 'English'}
      />
      <FormModalRow
        type={RowType.Date}
        title={common.dateOfBirth}
        placeholder={common.dateOfBirth}
        value={dateOfBirth}
        onValueChange={(day: Dayjs) => form.change({ dateOfBirth: noonOf(day) })}
      />
      <FormModalRow
        type={RowType.Select}
        title={common.gender}
        options={UserModel.USER_GENDER_OPTIONS()}
        {...form.field('gender')}
        value={gender ?? 'NotSpecified'}
      />
      <FormModalRow {...text('companyName')} />
      <FormModalRow {...text('jobTitle')} />
    </GenericCard>
  );
}
