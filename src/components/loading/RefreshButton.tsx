type Props = { onPress?: () => void; isBusy: boolean };

/** Phones refresh by a pull. */
export function RefreshButton(_props: Props) {
  return null;
}
