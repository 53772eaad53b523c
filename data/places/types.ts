export type City = {
  /** As shown in Dutch and English, and as stored. */
  name: string;
  nameAr: string;
  lat: number;
  lng: number;
  /** Only where the city's clocks differ from the rest of its country. */
  tz?: string;
};

export type Country = {
  nameAr: string;
  flag: string;
  tz: string;
  cities: readonly City[];
};
