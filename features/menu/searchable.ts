/** As searches compare texts: staff type "gluten free" for what cards and tags write otherwise. */
export const searchable = (text: string) =>
  text
    .toLowerCase()
    .replace(/[\s_-]+/g, " ")
    .trim();
