import { useContext } from 'react';
import { InRow } from '#/components/cards/Fact';
import { BodyText, SubHeading } from '#/components/cards/Heading';
import { strings } from '#/core/texts/strings';
import { RatingChoices } from './RatingChoices';

/** Asks for a rating. */
export function EmptyRatingMessage({ onChoose }: { onChoose: (rateScore: number) => void }) {
  const { title, description } = strings.ticketChat.rating.tenant;
  const isInRow = useContext(InRow);
  return (
    <>
      <SubHeading
        value={title}
        styles={[{ fontWeight: '800', textAlign: 'center' }, isInRow && { fontSize: 15, lineHeight: 20 }]}
      />
      <BodyText
        value={description}
        styles={[{ textAlign: 'center' }, isInRow && { fontSize: 13, lineHeight: 16 }]}
      />
      <RatingChoices onChoose={onChoose} />
    </>
  );
}
