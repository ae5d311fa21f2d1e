/** What JavaScript itself asks any object for, as when it is awaited or put into text. */
const askedByTheLanguage = new Set(["then", "toJSON", "__esModule", "default", "prototype"]);

/**
 * A stand-in for a part of the phone, with the members that the app needs. Whatever else the app
 * asks it for is a gap in the stand-in, to be filled or to be listed as undefined.
 */
export function knownMembers<Members extends object>(
  part: string,
  members: Members,
  report: (problem: string) => void,
): Members {
  return new Proxy(members, {
    get(target, name) {
      if (typeof name === "string" && !(name in target) && !askedByTheLanguage.has(name)) {
        const problem = `The stand-in for the phone has no ${part}.${name}.`;
        report(problem);
        throw new Error(problem);
      }
      return Reflect.get(target, name);
    },
  });
}
