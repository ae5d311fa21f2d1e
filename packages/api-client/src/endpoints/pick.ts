/**
 * The named members alone, for a body that says exactly what is written: an argument may be a
 * stored record, with members that the server would refuse.
 */
export function pick<Source extends object, Name extends keyof Source>(
  source: Source,
  ...names: Name[]
): Pick<Source, Name> {
  return Object.fromEntries(names.map((name) => [name, source[name]])) as Pick<Source, Name>;
}
