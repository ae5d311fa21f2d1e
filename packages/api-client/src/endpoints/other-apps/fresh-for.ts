/** A hint for servers that draw pages: how many seconds they may keep the answer. */
export const freshFor = (revalidate: number) => ({ next: { revalidate } });
