import { LoadFailed } from '#/components/loading/LoadFailed';
import { LoadingIndicator } from '#/components/loading/LoadingIndicator';
import { OfflineCount } from '#/components/loading/OfflineCount';
import { Sample } from './Sample';

/** What stands around the cards and fields; most of it needs a page of its own and is told here only. */
const pieces = {
  SearchList: 'Every page that is a list; “Searchable list” shows it.',
  TopTabs: 'A record with several aspects. A page is given its tabs in the feature’s table.',
  CardColumn: 'The cards of a record’s page or tab.',
  PageFrame:
    'A page with fields, or with a bar at its foot: clear of the keyboard and of the phone’s buttons.',
  FormPage: 'A form that fills a page; a short one is a FormModal.',
  NotLoaded: 'In place of a record that isn’t there yet.',
  DocumentsList: 'The documents of a record; documentsTab makes a tab of it.',
  CustomFiltersDialog: 'Filters that a list has beside its columns, under a CustomFilterHeader.',
  MultiSelectSectionListDialog: 'Several people or records, asked for by a button instead of a field.',
  CreateButton: 'Adds a row to the list below it.',
};

export default function PageSamples() {
  return (
    <>
      {Object.entries(pieces).map(([name, when]) => (
        <Sample key={name} name={name} when={when} />
      ))}
      <Sample name="LoadFailed" when="In place of anything that couldn’t be loaded.">
        <LoadFailed message="The list could not be loaded." onRetry={() => {}} />
      </Sample>
      <Sample name="OfflineCount" when="Above a list whose new rows still wait for the connection.">
        <OfflineCount count={2} name="lease" />
      </Sample>
      <Sample name="LoadingIndicator" when="A part of a card that still loads.">
        <LoadingIndicator />
      </Sample>
    </>
  );
}
