import { isMissingError, type RestaurantBrand } from "@tamzo/api-client";
import { api } from "@/lib/api";

/** A new restaurant has no brand yet: its first edit makes one. */
export async function readBrand(): Promise<RestaurantBrand> {
  try {
    return await api.getRestaurantBrand();
  } catch (error) {
    if (isMissingError(error)) return {};
    throw error;
  }
}
