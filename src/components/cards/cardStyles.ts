import { Colors } from '#/components/theme/Colors';

/** The look that all cards of detail screens share. */
export const cardStyles = {
  container: { backgroundColor: 'white', borderRadius: 5, marginHorizontal: 10, marginTop: 15 },
  /** A row of a list that is a card of its own. */
  row: { overflow: 'hidden', marginHorizontal: 10, borderRadius: 5, backgroundColor: 'white' },
  nested: { backgroundColor: 'white' },
  body: { padding: 20, paddingTop: 15, paddingRight: 10 },
  titleRow: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 5 },
  title: { flexShrink: 1, fontSize: 22, lineHeight: 28, fontWeight: '600', marginBottom: 8 },
  label: { fontSize: 16, lineHeight: 20, marginRight: 10, color: Colors.label },
  value: { fontSize: 16, lineHeight: 20, color: Colors.gunPowder },
} as const;

/** A card's rounded corners, where it begins and ends a row of joined cards. */
export const renderCardRadiusStyle = (isFirst: boolean, isLast: boolean, isSingle: boolean) => ({
  ...((isSingle || isFirst) && { borderTopLeftRadius: 5, borderTopRightRadius: 5 }),
  ...((isSingle || isLast) && { borderBottomLeftRadius: 5, borderBottomRightRadius: 5 }),
});
