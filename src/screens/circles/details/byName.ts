/** The order of members and invitations: capitals before small letters, as the service writes them. */
export const byName = (one: { Name: string }, other: { Name: string }) =>
  one.Name < other.Name ? -1 : one.Name > other.Name ? 1 : 0
