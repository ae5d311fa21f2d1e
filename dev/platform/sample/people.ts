/**
 * Fixed lists of the couriers and customers who appear in the sample orders. A customer is written
 * as a number, a name and an address, and the helper derives the id and phone number from that
 * number.
 */
export const couriers = [
  { courierId: "c-201", courierName: "Kofi A." },
  { courierId: "c-202", courierName: "Marta W." },
  { courierId: "c-203", courierName: "Deniz K." },
  { courierId: "c-204", courierName: "Rhys P." },
  { courierId: "c-205", courierName: "Ifeoma N." },
];

type Customer = { id: string; name: string; phone: string; address: string };

/**
 * 101 gives buyer-101 and a phone number ending in 900101. Numbers must be unique, or two
 * customers share both, and have at most three digits, or the phone number grows longer.
 */
const customer = (id: number, name: string, address: string): Customer => ({
  id: `buyer-${id}`,
  name,
  phone: `+44 7700 900${String(id).padStart(3, "0")}`,
  address,
});

/**
 * Lengths vary on purpose of the data: fillQueue looks for a name of more than 40 characters, and
 * only number 107 has one.
 */
export const customers = [
  customer(101, "Ana Lee", "Flat 3, 14 Tanner's Row, London, E14 0AA"),
  customer(102, "Tom Baird", "88 Lockkeeper Road, London, E14 0BD"),
  customer(103, "Siobhán Ó Ceallaigh", "2 Old Ropewalk, London, E14 0LN"),
  customer(104, "Yusuf Demirci", "Unit 9, Candle Works, 31 Wharf Lane, London, E1 0QT"),
  customer(105, "Grace Adeyemi", "17b Mulberry Steps, London, E14 0SJ"),
  customer(106, "Lin", "5 Heron Court, London, E14 0UE"),
  customer(
    107,
    "Maximiliana Oluwaseun Featherstone-Brathwaite",
    "Apartment 1204, The Old Sugar Refinery, East Tower, 220 Lower Quayside Road, London, E14 0WW",
  ),
  customer(108, "Pritesh Raval", "61 Signal Street, London, E1 0XD"),
  customer(109, "Zofia Maj", "Ground floor, 7 Sailmaker Yard, London, E14 0AA"),
  customer(110, "Owen Tregarthen", "40 Gasworks Bridge, London, E14 0BD"),
  customer(111, "Naledi Khumalo", "12 Paragon Mews, London, E1 0QT"),
  customer(112, "Luca Ferrante", "Flat 21, Anchor House, Canal Street, London, E14 0LN"),
  customer(113, "Emily Hart", "9 Bellfounder Close, London, E14 0SJ"),
  customer(114, "Hamza Siddiqui", "156 Millrace Road, London, E1 0XD"),
  customer(115, "Jo", "3 Tiller Square, London, E14 0UE"),
  customer(116, "Camille Arnaud", "28 Weaver's Rise, London, E1 0QT"),
];
