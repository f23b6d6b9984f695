import { BodyText, SubHeading } from '#/components/cards/Heading';
import { strings } from '#/core/texts/strings';
import { RatingChoices } from '../RatingChoices';

/** Asks for a rating. */
export function EmptyRatingMessage({ onChoose }: { onChoose: (rateScore: number) => void }) {
  const { title, description } = strings.ticketChat.rating.tenant;
  return (
    <>
      <SubHeading value={title} styles={{ fontWeight: '800', textAlign: 'center' }} />
      <BodyText value={description} styles={{ textAlign: 'center' }} />
      <RatingChoices onChoose={onChoose} />
    </>
  );
}
