/** The server's records: every field may be absent. Without an ending texts are Arabic. */
export type WeeklyGoal = {
  num?: number;
  goal?: string;
  goal_nl?: string;
  goal_en?: string;
  method?: string;
  method_nl?: string;
  method_en?: string;
  steps?: string;
  steps_nl?: string;
  steps_en?: string;
  /** One of the categories of `goal-types.ts`, or any other text. */
  type?: string;
  source?: string;
};

export type WeeklyFoundation = {
  title?: string;
  titleTr?: string;
  text?: string;
  textTr?: string;
  verseTr?: string;
  hadithTr?: string;
  content?: { text?: string; verse?: string; verse_ref?: string; hadith?: string; source?: string };
};

export type WeeklyActivity = {
  title?: string;
  titleTr?: string;
  description?: string;
  goalTr?: string;
  stepsTr?: string;
  toolsTr?: string;
  content?: { goal?: string; steps?: string; tools?: string; source?: string };
};

export type WeeklyWeekData = {
  week?: number;
  tazkiyah?: WeeklyGoal[];
  tasfiyah?: WeeklyGoal[];
  tarbiyah?: WeeklyGoal[];
  foundations?: WeeklyFoundation[];
  activities?: WeeklyActivity[];
};

export type WeeklyYearData = {
  name?: string;
  characteristics?: string;
  characteristics_nl?: string;
  characteristics_en?: string;
  distribution?: string;
  weeks?: WeeklyWeekData[];
};
