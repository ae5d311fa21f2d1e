/** One table for each size: a row for an address, a column for a state. */
export function overviewPage(sizes: string[], states: string[], addresses: string[]) {
  const cell = (size: string, state: string, address: string) =>
    `<td><img loading="lazy" src="${pictureName(size, state, address)}"></td>`;
  const table = (size: string) => `<h2 id="${size}">${size}</h2><table>
<tr><th></th>${states.map((state) => `<th>${state}</th>`).join("")}</tr>
${addresses
  .map(
    (address) =>
      `<tr><th>${address}</th>${states.map((state) => cell(size, state, address)).join("")}</tr>`,
  )
  .join("\n")}
</table>`;
  return `<!doctype html><meta charset="utf-8"><title>All screens</title>
<style>
  body { font: 14px system-ui; background: #ddd; }
  th { position: sticky; top: 0; background: #ddd; padding: 4px; }
  td { vertical-align: top; padding: 4px; }
  img { width: 260px; min-height: 40px; background: #fff; }
</style>
${sizes.map((size) => `<a href="#${size}">${size}</a>`).join(" ")}
${sizes.map(table).join("\n")}`;
}

/** Order numbers and ids differ from run to run; their screen doesn't. */
export const screenName = (address: string) =>
  address
    .replace(/^\/(order|order-chat)\/.*/, "/$1")
    .replace(/\?id=.*/, "-of-a-dish")
    .replace(/[^a-z0-9]+/gi, "-")
    .replace(/^-|-$/g, "") || "home";

export const pictureName = (size: string, state: string, screen: string) =>
  `${size}/${screen}-${state}.png`;
