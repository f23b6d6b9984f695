import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useTap } from '#/components/buttons/useTap';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { NavigationManager } from '#/frame/NavigationManager';
import type { TicketRow } from '#/pages/Panel/Ticket/Ticket';
import type { TicketPickerKind } from '#/pages/Panel/Ticket/TicketPicker';
import { ticketPicker } from '#/pages/Panel/Ticket/ticketSlices';

interface Question {
  /** The one that is linked so far. */
  ticket?: { id?: number } | null;
  /** The list opens with the tickets of these. */
  buildingName?: string | null;
  unitName?: string | null;
  projectName?: string | null;
  /** Called for another ticket only, or for none. */
  onPick: (ticket: TicketRow | null) => void;
}

const filterBy = (key: string, name?: string | null) =>
  name ? [{ key, value: [name], type: 'LIST' as const }] : [];

/**
 * Lets the user choose the ticket that something belongs to. With `resumes` the next choice begins with the tickets
 * that showed last, such as the closed ones.
 */
export function usePickTicket({ resumes = false } = {}) {
  const dispatch = useDispatch();
  const lastKind = useRef<TicketPickerKind>(undefined);
  return useTap(({ ticket, buildingName, unitName, projectName, onPick }: Question) => {
    const { buildings, units, relatedProjects } = FilterProperty.TicketKeys;
    const showOnly = (filters: Partial<FilterProperty>[]) =>
      dispatch(ticketPicker.actions.setInitialFilters(filters));
    const close = () => {
      NavigationManager.panel.goBack();
      showOnly([]);
    };
    showOnly([
      ...filterBy(buildings, buildingName),
      ...filterBy(units, unitName),
      ...filterBy(relatedProjects, projectName),
    ]);
    NavigationManager.panel.push('TicketPicker', {
      ticket,
      ticketType: resumes ? lastKind.current : undefined,
      onClose: close,
      onSave(picked: TicketRow | null, kind: TicketPickerKind) {
        lastKind.current = kind;
        close();
        if (picked?.id !== ticket?.id) onPick(picked);
      },
    });
  });
}
