import { useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { FormModal } from '#/components/forms/FormModal';
import { RowType } from '#/components/forms/FormModalRow';
import { FoundEmail } from '#/components/forms/FoundEmail';
import { PhoneNumber } from '#/components/inputs/PhoneNumber';
import { UserModel } from '#/core/records/UserModel';
import { strings } from '#/core/texts/strings';
import { optionalEmail, optionalPhone, required } from '#/frame/rules';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { countryOptions } from './countryOptions';
import { tenants } from './leaseSlices';
import type { NewTenant } from './TenantManageService';
import { TenantManageService } from './TenantManageService';

type Props = {
  /** Gets the new tenant's id; none while the tenant waits for the connection. */
  onSave: (id?: number) => void;
  onDismiss: () => void;
};

const newTenant: NewTenant = {
  countryCode: 'CA',
  language: 'en',
  firstName: '',
  lastName: '',
  mobileNumber: '',
  email: '',
};

/** Makes a tenant without leaving the form that needs one. It shows as long as it is mounted. */
export function SimpleTenantCreateModal({ onSave, onDismiss }: Props) {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const texts = strings.tenants.create;
  const form = useForm(newTenant, {
    firstName: required,
    lastName: required,
    email: (email, { mobileNumber }) =>
      email || mobileNumber ? optionalEmail(email) : texts.atLeastOneEmailOrPhone,
    mobileNumber: optionalPhone,
  });
  const { email } = form.values;
  /** The last address of which we know that a tenant has it. */
  const [takenEmail, setTakenEmail] = useState('');
  const lastCheck = useRef({ email: '', isTaken: Promise.resolve(false) });

  /** Leaving the field and saving ask the same question once. */
  async function checkEmail() {
    if (lastCheck.current.email !== email) {
      const isTaken = TenantManageService.checkEmailExistence(email).then(
        ({ isExisting }) => isExisting,
        // Nobody knows, so nothing stands in the way.
        () => false,
      );
      lastCheck.current = { email, isTaken };
    }
    const isTaken = await lastCheck.current.isTaken;
    if (isTaken) setTakenEmail(email);
    return isTaken;
  }

  function save() {
    if (!form.isValid()) return;
    const close = (id?: number) => {
      onSave(id);
      onDismiss();
    };
    const create = async () => {
      // Part of the submission, which holds the form still.
      if (email && (await checkEmail())) throw new Error(texts.foundExistingEmail);
      return TenantManageService.createTenant(form.values);
    };
    submit(create, {
      success: strings.common['successful-create'],
      onDone({ id }) {
        dispatch(tenants.actions.reload());
        close(id);
      },
      onQueued: () => close(),
    });
  }

  const { firstName, lastName, mobileNumber, country } = strings.common;
  return (
    <FormModal
      visible
      onDismiss={isBusy ? undefined : onDismiss}
      renderTitle={() => <FormModal.Title>{texts.createTenant}</FormModal.Title>}
    >
      <FormModal.Content>
        <FormModal.Row type={RowType.String} isRequired title={firstName} {...form.field('firstName')} />
        <FormModal.Row type={RowType.String} isRequired title={lastName} {...form.field('lastName')} />
        <FormModal.Row
          type={RowType.Email}
          title={strings.common.email}
          {...form.field('email')}
          onBlur={() => email && checkEmail()}
        />
        {!!email && takenEmail === email && <FoundEmail email={email} text={texts.foundExistingEmail} />}
        <PhoneNumber
          withoutTitle={false}
          title={mobileNumber}
          placeholder={strings.leads.create.phoneNumber}
          value={form.values.mobileNumber}
          // What was said about the missing contact goes too.
          onChangeFormattedText={(phone) => form.change({ mobileNumber: phone, email })}
          errorMessage={form.errors.mobileNumber}
        />
        <FormModal.Row
          type={RowType.Select}
          title={strings.leadsContact.create.language}
          options={UserModel.USER_LANGUAGE_OPTIONS()}
          {...form.field('language')}
        />
        <FormModal.Row
          type={RowType.Select}
          title={country}
          options={countryOptions()}
          {...form.field('countryCode')}
        />
      </FormModal.Content>
      <FormModal.Actions>
        <DialogButton disabled={isBusy} onPress={onDismiss}>
          {strings.documents.cancel}
        </DialogButton>
        <DialogButton isBusy={isBusy} onPress={save}>
          {strings.documents.save}
        </DialogButton>
      </FormModal.Actions>
    </FormModal>
  );
}
