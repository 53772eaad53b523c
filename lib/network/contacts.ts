import { parseRecords, readList, updateList } from "@/lib/store/records";

/** The user's own address book, of which the people in it know nothing. */
export const NETWORK_KEY = "@network_contacts";

export const CONTACT_CATEGORIES = ["parents", "teachers", "scholars", "doctors"] as const;
export type ContactCategory = (typeof CONTACT_CATEGORIES)[number];

export type NetworkPerson = {
  id: string;
  category: ContactCategory;
  name: string;
  specialization: string;
  institution: string;
  contact: string;
  notes: string;
  publicId?: string;
  createdAt: string;
};

/** Newest first; what can't be read shows as an empty list. */
export const loadNetwork = () => readList<NetworkPerson>(NETWORK_KEY).catch((): NetworkPerson[] => []);

// A list that can't be read stays as it is: a change of it fails.
export const addNetworkPerson = (person: NetworkPerson) =>
  updateList<NetworkPerson>(NETWORK_KEY, (people) => [person, ...people]);

export const removeNetworkPerson = (id: string) =>
  updateList<NetworkPerson>(NETWORK_KEY, (people) => people.filter((person) => person.id !== id));

/** For `useStored`. */
export const parseNetwork = (text: string | null) => parseRecords<NetworkPerson>(text);

export const getByCategory = (people: readonly NetworkPerson[], category: string) =>
  people.filter((person) => person.category === category);

export const generatePersonId = () => `NP-${Date.now()}-${Math.random().toString(36).slice(2, 8)}`;

export type FoundUser = { name?: string; role?: string; publicId?: string };

/** An entry for somebody whom the server has found. */
export const personFrom = ({ name, role, publicId }: FoundUser, category: ContactCategory): NetworkPerson => ({
  id: generatePersonId(),
  category,
  name: name ?? "",
  specialization: role ?? "",
  institution: "",
  contact: "",
  notes: "",
  ...(publicId && { publicId }),
  createdAt: new Date().toISOString(),
});
