import type { RouteProp } from '@react-navigation/native';
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { PageFrame } from '#/components/forms/PageFrame';
import { SearchList } from '#/components/lists/SearchList';
import { Switch } from '#/components/switches/Switch';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import type { TicketRow } from '../Ticket';
import type { TicketPickerKind } from '../TicketPicker';
import { TicketPicker } from '../TicketPicker';
import { TicketPickerItem } from './TicketPickerItem';

/** Both callbacks close the page. */
interface TicketPickerParams {
  /** The one that is attached so far. */
  ticket?: TicketRow | null;
  ticketType?: TicketPickerKind;
  onSave?: (ticket: TicketRow | null, ticketType: TicketPickerKind) => void;
  onClose?: () => void;
}

const ticketTypes = (): { value: TicketPickerKind; name: string }[] => [
  { value: 'OPEN', name: strings.tickets.types.active },
  { value: 'PAST', name: strings.tickets.types.past },
  { value: 'ALL', name: strings.tickets.types.all },
];

/** Chooses the ticket that a bill or a time entry belongs to, or none. */
export default function TicketPickerScreen() {
  const { params = {} } = useRoute<RouteProp<{ TicketPicker: TicketPickerParams | undefined }>>();
  const { onSave, onClose } = params;
  const navigation = useNavigation();
  const loader = useLoader();
  const { initialFilters } = useSelector(({ panel }: RootState) => panel.ticketPicker);
  const [ticket, setTicket] = useState(params.ticket ?? null);
  const [isAttached, setIsAttached] = useState(true);
  const [ticketType, setTicketType] = useState(params.ticketType ?? 'OPEN');
  const hasAnswered = useRef(false);

  // The close button, the phone's back button and a swipe all leave through the opener, which has to tidy up.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const isUser = ['GO_BACK', 'POP'].includes(event.data.action.type);
        if (!isUser || !onClose || hasAnswered.current) return;
        event.preventDefault();
        hasAnswered.current = true;
        onClose();
      }),
    [navigation, onClose],
  );

  const save = () => {
    hasAnswered.current = true;
    onSave?.(isAttached ? ticket : null, ticketType);
  };

  const { attachTicket } = strings.teamTime.timeEntryCreate;
  return (
    <PageFrame
      foot={<BottomSaveButton saveTitle={strings.common.save} onSave={save} />}
      style={{ backgroundColor: Colors.warmerGrey }}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 }}>
        <Switch label={attachTicket} value={isAttached} onValueChange={setIsAttached} />
        <Text style={{ flex: 1 }}>{attachTicket}</Text>
      </View>
      <View style={{ flex: 1 }}>
        <View style={{ flex: 1, display: isAttached ? 'flex' : 'none' }}>
          <SearchList
            service={new DataService(TicketPicker(ticketType), loader)}
            renderItem={({ item }) => (
              <TicketPickerItem
                ticket={item}
                isSelected={item.id === ticket?.id}
                onSelect={() => setTicket(item)}
              />
            )}
            initialFilters={initialFilters as FilterProperty[]}
            showTicketTypeSelect
            ticketTypes={ticketTypes()}
            selectedTicketType={ticketType}
            updateService={(type) => setTicketType(type as TicketPickerKind)}
          />
        </View>
      </View>
    </PageFrame>
  );
}
