/** A table in which every name stands for itself. */
export const names = <Name extends string>(...all: Name[]) =>
  Object.fromEntries(all.map((name) => [name, name])) as { [Key in Name]: Key };
