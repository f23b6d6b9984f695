import { CardData } from '#/components/cards/CardData';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { KeyValueCard } from '#/core/records/KeyValueCard';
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
        nameOf={({ firstName, lastName }) => [firstName, lastName].filter(Boolean).join(' ')}
        rowsOf={({ title, formattedPhoneNumber, email, agentType, language }) => [
          [listingContacts.row.position, title],
          [listingContacts.row.phoneNumber, formattedPhoneNumber, 'phone'],
          [listingContacts.row.email, email, 'email'],
          [listingContacts.row.agentType, getText(`enums.status.${agentType}`) ?? agentType],
          [listingContacts.row.language, getText(`common.${language}`) ?? language],
        ]}
      />
      <Contacts<EmergencyContactJson>
        id={id}
        title={emergencyContacts.title}
        model={EmergencyContact}
        nameOf={({ fullName }) => fullName}
        rowsOf={({ title, phoneNumber, phoneNumberExtension, email }) => [
          [emergencyContacts.row.position, title],
          [emergencyContacts.row.phoneNumber, phoneNumber, 'phone'],
          [strings.common.Ext, !!phoneNumber && phoneNumberExtension],
          email
            ? [emergencyContacts.row.email, email, 'email']
            : [emergencyContacts.row.email, emergencyContacts.row.null],
        ]}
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
  rowsOf: (contact: Contact) => Parameters<typeof KeyValueCard.rows>[0];
};

/** One of the two lists; nothing without contacts. */
function Contacts<Contact>({ id, title, model, nameOf, rowsOf }: Props<Contact>) {
  const contacts = useRecord<Contact>(new DataService(model), id, { isPart: true });
  if (!contacts.list) return <NotLoaded {...contacts} />;
  return (
    <TitledItems
      title={title}
      items={contacts.list}
      titleOf={nameOf}
      rowsOf={(contact) => <CardData data={KeyValueCard.rows(rowsOf(contact))} />}
    />
  );
}
