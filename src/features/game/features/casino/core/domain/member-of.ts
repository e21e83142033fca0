/** The member that the client means by its place in the list; an unknown code means the first. */
export const memberOf = <T>(members: readonly [T, ...T[]], code: number): T =>
  members[code] ?? members[0];
