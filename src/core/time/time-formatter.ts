const second = 1000;
const minute = 60 * second;
const hour = 60 * minute;
const day = 24 * hour;

/** The whole days of a duration, then the whole hours, minutes and seconds that remain. */
function breakDown(duration: number) {
  return {
    days: Math.floor(duration / day),
    hours: Math.floor((duration % day) / hour),
    minutes: Math.floor((duration % hour) / minute),
    seconds: Math.floor((duration % minute) / second),
  };
}

function pad(value: number): string {
  return value < 10 ? `0${value}` : `${value}`;
}

function formatRemaining(duration: number, minuteUnit: string): string {
  if (duration < minute) return '< 1 min';
  const { days, hours, minutes } = breakDown(duration);
  if (days > 0) return `${days}d ${pad(hours)}h`;
  if (hours > 0) return `${hours}h ${pad(minutes)}${minuteUnit}`;
  return `${minutes}${minuteUnit}`;
}

/** What the device's clock shows at an instant, as a date-time. */
export const localDateTime = (instant: Date): Date =>
  new Date(instant.getTime() - instant.getTimezoneOffset() * minute);

function formatClockTime(dateTime: Date): string {
  return `${pad(dateTime.getUTCHours())}:${pad(dateTime.getUTCMinutes())}`;
}

/**
 * Durations are in milliseconds. Unit words are the same in every language. A date-time is written
 * as it is in UTC; an instant goes through `localDateTime` first.
 */
export const TimeFormatter = {
  /** 1:05. Hours are not shown. */
  formatCountdown(duration: number): string {
    if (duration < 0) return '0:00';
    const { minutes, seconds } = breakDown(duration);
    return `${minutes}:${pad(seconds)}`;
  },

  /** 01:05. Hours are not shown. */
  formatCountdownPadded(duration: number): string {
    if (duration < 0) return '00:00';
    const { minutes, seconds } = breakDown(duration);
    return `${pad(minutes)}:${pad(seconds)}`;
  },

  /** 01:02:03:04, 02:03:04 or 00:59 */
  formatQuestCountdown(duration: number): string {
    if (duration < 0) return '00:00';
    const { days, hours, minutes, seconds } = breakDown(duration);
    const clock = `${pad(minutes)}:${pad(seconds)}`;
    if (days > 0) return `${pad(days)}:${pad(hours)}:${clock}`;
    return hours > 0 ? `${pad(hours)}:${clock}` : clock;
  },

  /** 02:05.67. Minutes go on past 59. */
  formatStopwatch(duration: number): string {
    if (duration < 0) return '00:00.00';
    const hundredths = Math.floor((duration % second) / 10);
    const { seconds } = breakDown(duration);
    return `${pad(Math.floor(duration / minute))}:${pad(seconds)}.${pad(hundredths)}`;
  },

  /** 2d 05h, 3h 07m or 7m */
  formatOfferRemaining(duration: number): string {
    return formatRemaining(duration, 'm');
  },

  /** 2d 05h, 3h 07min or 7min */
  formatVipRemaining(duration: number): string {
    return formatRemaining(duration, 'min');
  },

  /** 2d 05h, 4h 09m or 5m 07s */
  formatEventRemaining(duration: number): string {
    if (duration < 0) return '0m 00s';
    const { days, hours, minutes, seconds } = breakDown(duration);
    if (days > 0) return `${days}d ${pad(hours)}h`;
    return hours > 0 ? `${hours}h ${pad(minutes)}m` : `${minutes}m ${pad(seconds)}s`;
  },

  /** 2D 05H, 3H 07M or 7M */
  formatProductBadge(duration: number): string {
    if (duration < minute) return '< 1 MIN';
    const { days, hours, minutes } = breakDown(duration);
    if (days > 0) return `${days}D ${pad(hours)}H`;
    return hours > 0 ? `${hours}H ${pad(minutes)}M` : `${minutes}M`;
  },

  /** 2d, 3h 7m or 7m */
  formatProductCompact(duration: number): string {
    if (duration < minute) return '< 1 min';
    const { days, hours, minutes } = breakDown(duration);
    if (days > 0) return `${days}d`;
    return hours > 0 ? `${hours}h ${minutes}m` : `${minutes}m`;
  },

  /** 2d, 3h or 7m */
  formatShelfLife(duration: number): string {
    if (duration < minute) return '< 1 min';
    const { days, hours, minutes } = breakDown(duration);
    if (days > 0) return `${days}d`;
    return hours > 0 ? `${hours}h` : `${minutes}m`;
  },

  /** 2d 4h 30m without the parts that are zero */
  formatVipDuration(duration: number): string {
    if (duration <= 0) return '0s';
    if (duration < minute) return '< 1 min';
    const { days, hours, minutes } = breakDown(duration);
    return [days && `${days}d`, hours && `${hours}h`, minutes && `${minutes}m`]
      .filter(Boolean)
      .join(' ');
  },

  /** 1d 2h 3m, always all three */
  formatDhm(duration: number): string {
    const { days, hours, minutes } = breakDown(Math.max(duration, 0));
    return `${days}d ${hours}h ${minutes}m`;
  },

  /** 23h, then 1d from 24 hours on */
  formatVipSlotDuration(hours: number): string {
    return hours < 24 ? `${hours}h` : `${Math.floor(hours / 24)}d`;
  },

  /** 18:05 */
  formatClockTime,

  /** 05.03.2025, 18:05 */
  formatDateTime(dateTime: Date): string {
    const date = `${pad(dateTime.getUTCDate())}.${pad(dateTime.getUTCMonth() + 1)}`;
    const year = String(dateTime.getUTCFullYear()).padStart(4, '0');
    return `${date}.${year}, ${formatClockTime(dateTime)}`;
  },

  /** 5 MAR - 12 MAR. 18:00, in local time. The locale is a language tag such as `pt-BR`. */
  formatCaseAvailability(start: Date, end: Date, locale: string): string {
    // The day is asked for only because many languages inflect a month that stands beside one.
    const format = new Intl.DateTimeFormat(locale, { day: 'numeric', month: 'short' });
    const dayAndMonth = (instant: Date) => {
      const month = format.formatToParts(instant).find((part) => part.type === 'month');
      return `${instant.getDate()} ${month?.value}`;
    };
    const lastDay = dayAndMonth(end);
    // Some languages shorten a month with a point of its own.
    const point = lastDay.endsWith('.') ? '' : '.';
    const text = `${dayAndMonth(start)} - ${lastDay}${point} ${formatClockTime(localDateTime(end))}`;
    return text.toLocaleUpperCase(locale);
  },

  nowUnixSeconds(): number {
    return Math.floor(Date.now() / 1000);
  },
};
