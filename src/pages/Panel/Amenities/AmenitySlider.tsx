import { ImageSlider } from '#/components/media/ImageSlider';
import type { AmenityImage } from './Amenity';
import { AmenityPicture } from './AmenityPicture';

/** All pictures of an amenity, at the top of its page. */
export function AmenitySlider({ images }: { images?: AmenityImage[] | null }) {
  const urls = (images ?? []).flatMap(({ url }) => url ?? []);
  return urls.length ? (
    <ImageSlider images={urls} />
  ) : (
    <AmenityPicture style={{ width: '100%', height: 200 }} />
  );
}
