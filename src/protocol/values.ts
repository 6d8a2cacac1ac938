export type Id = number; // whole, above 0. Clubs and national teams share one sequence; user events, trophy claims and MVP prizes share another

export type Sec = number; // whole seconds left (or passed) when the answer is made

export type DateTime = string; // a moment, "2025-03-05T18:05:00Z" (UTC); shown in the device's own zone

export type Day = string; // a calendar day, "2025-03-05"; a league matchday must have exactly this form

export type Country = string; // flag code in lower case, "ro"

export type Percent = number; // whole

/** Key: the English text as it stands in the client. */
export interface Translation {
  key: string;
  value: string;
}
