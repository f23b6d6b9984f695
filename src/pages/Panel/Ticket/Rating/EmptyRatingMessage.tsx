import { BodyText, SubHeading } from '#/components/cards/Heading';
import { RatingChoices } from '#/components/cards/RatingChoices';
import { strings } from '#/core/texts/strings';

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
