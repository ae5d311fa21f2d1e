/** One text from a route parameter, which the router gives as a text, a list or nothing. */
export function firstParam(value: string | string[] | undefined): string {
  return (Array.isArray(value) ? value[0] : value) ?? "";
}
