/*
 * Reads the support number from the platform's public config when the screen mounts, and again on
 * retry. The result is a single state whose kind tells a failed read apart from a good one without
 * a number.
 */
import { useEffect, useState } from "react";
import { api } from "@/lib/api";
import { supportContactFromBranding, telHref } from "@/lib/branch/market";

type SupportNumber =
  | { kind: "loading" | "retrying" | "failed" }
  /** Null when the platform names no number that can be dialled. */
  | { kind: "read"; dialLink: string | null };

export function useSupportNumber() {
  const [number, setNumber] = useState<SupportNumber>({ kind: "loading" });

  useEffect(() => {
    void readSupportNumber().then(setNumber);
  }, []);

  const retry = () => {
    setNumber({ kind: "retrying" });
    void readSupportNumber().then(setNumber);
  };

  return { number, retry };
}

/**
 * Never rejects: a failed request and an answer that can't be read both become "failed". That is
 * why the callers need no catch.
 */
async function readSupportNumber(): Promise<SupportNumber> {
  try {
    const { branding } = await api.getPlatformPublicConfig();
    return { kind: "read", dialLink: telHref(supportContactFromBranding(branding).phone) };
  } catch {
    return { kind: "failed" };
  }
}
