/** A view as the phone keeps it. Each change makes a new one with the same tag. */
export type View = {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** By which the app knows the view when something happens to it. */
  owner: unknown;
  children: View[];
};
