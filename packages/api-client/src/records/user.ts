import { recordReader } from "./record-reader";
import { asNumber, asText, asTextOrEmpty, asTexts } from "./values";

/** Some services write their flags as numbers or numeric texts. */
const isOne = (value: unknown) => Number(value) === 1;

const userMembers = {
  id: asNumber,
  phone: asText,
  email: asText,
  displayName: asText,
  role: asText,
  status: asText,
  statusReason: asText,
};

/** A person who may sign in. */
export type IamUser = ReturnType<typeof mapIamUser>;
export const mapIamUser = recordReader({
  ...userMembers,
  /** Absent where the server knows of no invitations. */
  invitationPending: (value) => (value === undefined ? undefined : isOne(value)),
  tenantId: asText,
  createdAt: asText,
});

export type TenantUser = ReturnType<typeof mapTenantUser>;
export const mapTenantUser = recordReader({
  ...userMembers,
  tenantId: asText,
  createdAt: asText,
});

export type IamRole = ReturnType<typeof mapIamRole>;
export const mapIamRole = recordReader({
  id: Number,
  code: asText,
  name: asTextOrEmpty,
  description: asText,
  isSystem: isOne,
  permissions: (value) => asTexts(value) ?? [],
  createdAt: asText,
});
