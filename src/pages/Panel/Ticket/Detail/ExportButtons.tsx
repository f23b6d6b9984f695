import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { SelectButton } from '#/components/pickOne/SelectButton';
import { CheckBoxDialog } from '#/components/pickSeveral/CheckBoxDialog';
import { Colors } from '#/components/theme/Colors';
import type { FileContent } from '#/core/records/FileContent';
import { strings } from '#/core/texts/strings';
import { documentsActions } from '#/frame/documents';
import { useSubmit } from '#/frame/useSubmit';
import type { Issue, IssuePermissions } from '../Issue';
import { TicketService } from '../TicketService';
import { exportOptions, toExportForm } from './exportOptions';

const memoLanguages = { english: 'en', french: 'fr', englishAndFrench: null } as const;
type MemoLanguage = keyof typeof memoLanguages;

/** The documents that the server makes of a ticket. */
export function ExportButtons({ ticket, permissions }: { ticket: Issue; permissions: IssuePermissions }) {
  const dispatch = useDispatch();
  const { submit } = useSubmit();
  const [isChoosing, setIsChoosing] = useState(false);
  const { defaultPrint, memoPrint } = strings.ticketDetail.export;

  /** Opens the file that the server makes. */
  const print = (request: () => Promise<FileContent | null>) =>
    submit(async () => {
      const file = await request();
      if (!file) throw new Error(strings.errors.unexpectedError);
      dispatch(documentsActions.openFileContent(file));
    });

  return (
    <View style={{ marginHorizontal: 15, marginTop: 10 }}>
      {permissions.canPrintIssue && (
        <>
          <OutlineButton
            title={defaultPrint.btn}
            titleColor={Colors.blue_2}
            borderColor={Colors.blue_2}
            onPress={() => setIsChoosing(true)}
          />
          <CheckBoxDialog
            isVisible={isChoosing}
            title={defaultPrint.title}
            options={exportOptions(ticket)}
            isLargeText
            selectAll="printAllInformation"
            isForTicketPrint
            issueTenantUser={ticket.issueUsers?.filter(({ userType }) => userType === 'Tenant')}
            onCancel={() => setIsChoosing(false)}
            onConfirm={(_id, ticked, _data, tenantIds) => {
              setIsChoosing(false);
              print(() => TicketService.printTicket(ticket.id, toExportForm(ticked, tenantIds)));
            }}
          />
        </>
      )}
      {permissions.canPrintIssueMemo && (
        <SelectButton
          mode="PrintIssueMemo"
          btnTitle={memoPrint.btn}
          title={memoPrint.title}
          message={memoPrint.subTitle}
          options={Object.keys(memoLanguages).map((language) => ({
            name: memoPrint.options[language as MemoLanguage],
            value: language as MemoLanguage,
          }))}
          onValueChange={(language) =>
            print(() => TicketService.printMemoTicket(ticket.id, memoLanguages[language]))
          }
        />
      )}
    </View>
  );
}
