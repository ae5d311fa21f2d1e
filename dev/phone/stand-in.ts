/** What the language itself asks any object for, as when it is awaited or put into text. */
const askedByTheLanguage = new Set(["then", "toJSON", "__esModule", "default", "prototype"]);

export type Report = (problem: string) => void;

/**
 * A part of the phone, with the members that the app needs. Whatever else the app asks it for is
 * reported, even if the app goes on without: it has to be added, or listed as `unset`.
 */
export function standIn<Members extends object>(part: string, members: Members, report: Report) {
  return new Proxy(members, {
    get(target, name) {
      if (typeof name === "string" && !(name in target) && !askedByTheLanguage.has(name)) {
        const problem = `dev/phone doesn't know ${part}.${name} yet.`;
        report(problem);
        throw new Error(problem);
      }
      return Reflect.get(target, name);
    },
  });
}

export type Modules = Record<string, object | undefined>;

/** Native modules by their names; undefined for one that the app looks for and a phone lacks. */
export function standInModules(kind: string, modules: Modules, report: Report) {
  const entries = Object.entries(modules).map(([name, members]) => [
    name,
    members && standIn(name, members, report),
  ]);
  return standIn(kind, Object.fromEntries(entries), report);
}

/** The same member under several names. */
export const alike = <Member>(member: Member, ...names: string[]) =>
  Object.fromEntries(names.map((name) => [name, member]));

/** Calls that change nothing the app can notice. */
export const ignored = (...names: string[]) => alike(() => {}, ...names);

/** What the app looks for and does without. */
export const unset = (...names: string[]) => alike(undefined, ...names);
