import type { JsonObject } from "../json";

/** What anybody may know about the platform in a city. */
export type PlatformPublicConfig = JsonObject & {
  market?: {
    currency?: string;
    locale?: string;
    timezone?: string;
    /** "km" or "mi" */
    distanceUnit?: string;
  };
  branding?: {
    supportPhone?: string;
    phone?: string;
    contactPhone?: string;
    supportEmail?: string;
    email?: string;
  };
};
