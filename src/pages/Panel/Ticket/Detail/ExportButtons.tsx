import { useState } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { SelectButton } from '#/components/forms/SelectButton';
import { CheckBoxDialog } from '#/components/pickers/CheckBoxDialog';
import { Colors } from '#/components/theme/Colors';
import { OutlineButton } from '#/components/theme/OutlineButton';
import { strings } from '#/core/texts/strings';
import { useLoader } from '#/frame/loader';
import type { Issue, IssuePermissions } from '../Issue';
import { ticketDetailActions } from '../ticketDetailSlice';
import { exportOptions, toExportForm } from './exportOptions';

const memoLanguages = { english: 'en', french: 'fr', englishAndFrench: null } as const;
type MemoLanguage = keyof typeof memoLanguages;

/** The documents that the server makes of a ticket. */
export function ExportButtons({ ticket, permissions }: { ticket: Issue; permissions?: IssuePermissions }) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const [isChoosing, setIsChoosing] = useState(false);
  const { defaultPrint, memoPrint } = strings.ticketDetail.export;

  const exportTicket = (ticked: string[], tenantIds: number[]) => {
    setIsChoosing(false);
    dispatch(ticketDetailActions.printTicket(ticket.id, toExportForm(ticked, tenantIds), loader));
  };
  const printMemo = (language: MemoLanguage) => {
    const form = { printMemoLanguage: memoLanguages[language] };
    dispatch(ticketDetailActions.printMemoTicket(ticket.id, form, loader));
  };

  return (
    <View style={{ marginHorizontal: 15, marginTop: 10 }}>
      {permissions?.canPrintIssue && (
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
            onConfirm={(_id, ticked, _data, tenantIds) => exportTicket(ticked, tenantIds)}
          />
        </>
      )}
      {permissions?.canPrintIssueMemo && (
        <SelectButton
          mode="PrintIssueMemo"
          btnTitle={memoPrint.btn}
          title={memoPrint.title}
          options={Object.keys(memoLanguages).map((language) => ({
            name: memoPrint.options[language as MemoLanguage],
            value: language as MemoLanguage,
          }))}
          onValueChange={printMemo}
        />
      )}
    </View>
  );
}
