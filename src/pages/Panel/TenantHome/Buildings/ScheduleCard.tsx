import { useState } from 'react';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { CardData } from '#/components/cards/CardData';
import { GenericCard } from '#/components/cards/GenericCard';
import { openURL } from '#/platform/links';
import type { Schedule } from './schedules';

/** The hours of one thing in the building, behind its title. */
export function ScheduleCard({ title, days, link }: Schedule) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <GenericCard title={title ?? ''} isCollapse isOpen={isOpen} onCollapseClick={setIsOpen}>
      {isOpen && (
        <>
          {!!link?.text && <PrimaryButton title={link.text} onPress={() => openURL(link.url)} />}
          <CardData data={days.map(({ day, hours }) => ({ key: day, value: hours }))} />
        </>
      )}
    </GenericCard>
  );
}
