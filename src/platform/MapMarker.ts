/** One place on a map of many. */
export interface MapMarker {
  key: string;
  latitude: number;
  longitude: number;
  title: string;
  description?: string;
  color: string;
  /** A small dot, for what is less important. */
  isSmall?: boolean;
}
