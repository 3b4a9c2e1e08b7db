/** Deep copies of records and configuration rows. */

/** Keeps lists as lists, but turns a null member into `{}`: use `deepClone` for records that may hold null. */
export function deepCopy<T>(value: T): T {
  const copyMember = (member: unknown) => (typeof member === 'object' ? deepCopy(member) : member);
  return (Array.isArray(value) ? value.map(copyMember) : mapMembers(value ?? {}, copyMember)) as T;
}

/** Keeps null, but a list at the top comes back as an object keyed "0", "1", …: use `cloneArr` for lists. */
export function deepClone<T>(value: T): T {
  return typeof value === 'object' && value !== null ? (mapMembers(value, cloneMember) as T) : value;
}

export function cloneArr<T>(list: readonly T[]): T[] {
  return list.map(cloneMember);
}

function cloneMember<T>(member: T): T {
  return Array.isArray(member) ? (cloneArr(member) as T) : deepClone(member);
}

function mapMembers(record: object, map: (member: unknown) => unknown) {
  return Object.fromEntries(Object.entries(record).map(([key, member]) => [key, map(member)]));
}
