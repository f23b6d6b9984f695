import type { ReactNode } from 'react';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/lists/NotLoaded';
import { getText, strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { ListModel } from '#/network/ListModel';
import type { EmergencyContactJson, ListingContactJson } from '../Building';
import { EmergencyContact, ListingContact } from '../Building';
import { TitledItems } from '../TitledItems';

/** Who lets the units of a building, and whom to call in an emergency. */
export function BuildingContacts({ id }: { id: number }) {
  const { listingContacts, emergencyContacts } = strings.buildingDetail;
  return (
    <>
      <Contacts<ListingContactJson>
        id={id}
        title={listingContacts.title}
        model={ListingContact}
        nameOf={({ firstName, lastName }) => `${firstName} ${lastName}`}
        rowsOf={({ title, formattedPhoneNumber, email, agentType, language }) => (
          <>
            {!!title && <KeyValueRow title={listingContacts.row.position} value={title} />}
            {!!formattedPhoneNumber && (
              <KeyValueRow title={listingContacts.row.phoneNumber} value={formattedPhoneNumber} isPhone />
            )}
            {!!email && <KeyValueRow title={listingContacts.row.email} value={email} isEmail />}
            {!!agentType && <KeyValueRow title={listingContacts.row.agentType} value={agentType} />}
            {!!language && (
              <KeyValueRow
                title={listingContacts.row.language}
                value={getText(`common.${language}`) ?? language}
              />
            )}
          </>
        )}
      />
      <Contacts<EmergencyContactJson>
        id={id}
        title={emergencyContacts.title}
        model={EmergencyContact}
        nameOf={({ fullName }) => fullName}
        rowsOf={({ title, phoneNumber, phoneNumberExtension, email }) => (
          <>
            {!!title && <KeyValueRow title={emergencyContacts.row.position} value={title} />}
            {!!phoneNumber && (
              <KeyValueRow title={emergencyContacts.row.phoneNumber} value={phoneNumber} isPhone />
            )}
            {!!phoneNumber && !!phoneNumberExtension && (
              <KeyValueRow title={strings.common.Ext} value={phoneNumberExtension} />
            )}
            <KeyValueRow
              title={emergencyContacts.row.email}
              value={email || emergencyContacts.row.null}
              isEmail={!!email}
            />
          </>
        )}
      />
      <ListFooter />
    </>
  );
}

type Props<Contact> = {
  /** The building's. */
  id: number;
  title: string;
  model: ListModel;
  nameOf: (contact: Contact) => string;
  rowsOf: (contact: Contact) => ReactNode;
};

/** One of the two lists; nothing without contacts. */
function Contacts<Contact>({ id, title, model, nameOf, rowsOf }: Props<Contact>) {
  const record = useRecord(new DataService(model), id, { isPart: true });
  const contacts: Contact[] | undefined = record.reply.list;
  if (!contacts) return <NotLoaded {...record} />;
  return <TitledItems title={title} items={contacts} titleOf={nameOf} rowsOf={rowsOf} />;
}
