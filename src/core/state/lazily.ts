type Makers<Members> = { [Name in keyof Members]: () => Members[Name] };

/** Members that are made when they are first read, so that the app's start pays only for those that it needs. */
export function lazily<Members extends object>(makers: Makers<Members>): Members {
  const members = {} as Members;
  for (const name of Object.keys(makers) as (keyof Members)[]) {
    const keep = (value: Members[keyof Members]) => {
      Object.defineProperty(members, name, { value, configurable: true, enumerable: true });
      return value;
    };
    Object.defineProperty(members, name, { get: () => keep(makers[name]()), configurable: true, enumerable: true });
  }
  return members;
}
