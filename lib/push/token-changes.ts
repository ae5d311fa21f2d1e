import { inTurn } from "@/lib/in-turn";

/** Everything that changes the stored tokens or their registrations runs through here. */
export const changeTokensInTurn = inTurn();
