import { useState } from 'react';
import { Select } from '#/components/forms/Select';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import type { TicketForm } from '../createForm';
import type { TicketCreateOptions } from '../IssueCreateOptions';
import { Ticket } from '../Ticket';
import { ticketFormRules } from './ticketFormRules';

type Props = {
  options: TicketCreateOptions;
  category: TicketForm['category'];
  submitted: boolean;
  onCategoryChange: (category: number) => void;
};

export function CategoryCard({ options, category, submitted, onCategoryChange }: Props) {
  const { categoryOptions, isCategoryRequired } = options;
  const { create } = strings.tickets;
  // Once told, it stays said until there is a category.
  const [isTold, setIsTold] = useState(false);
  if (submitted && !isTold) setIsTold(true);

  return (
    <Select
      borderColor={Colors.warmererGrey}
      title={create.category}
      placeholder={`${create.category} ${isCategoryRequired ? create.required : ''}`}
      options={categoryOptions.map(({ name, value }) => ({ name: Ticket.category(name) ?? name, value }))}
      value={category as number | null}
      onValueChange={onCategoryChange}
      requirements={isCategoryRequired ? ticketFormRules.category() : undefined}
      submitted={isTold}
      marginTop={5}
    />
  );
}
