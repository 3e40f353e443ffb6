export interface CalendarEvent {
  title: string;
  start: Date;
  end: Date;
}

export interface CalendarOwner {
  appName: string;
  userName: string;
}
