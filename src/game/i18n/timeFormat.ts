/** Durations and time stamps as the screens show them. */
import { clock } from '#engine';
import { i18n } from './i18n';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** The longest unit first. */
const AGO_TEXTS = [
  { unit: 360 * DAY, key: 'MAIL_TIME_6' },
  { unit: 30 * DAY, key: 'MAIL_TIME_5' },
  { unit: DAY, key: 'MAIL_TIME_4' },
  { unit: HOUR, key: 'MAIL_TIME_3' },
  { unit: MINUTE, key: 'MAIL_TIME_2' },
];

/** "04:05", with hours "2D03:04:05", with hours and no days "51:04:05". */
export function formatTime(ms: number, withHours = false, withDays = true) {
  const { days, hours, minutes, seconds } = split(ms > 0 ? Math.floor(ms / 1000) : 0);
  const withinHour = `${pad(minutes)}:${pad(seconds)}`;
  if (!withHours) return withinHour;
  if (!withDays) return `${pad(days * 24 + hours)}:${withinHour}`;
  return `${days > 0 ? days + i18n.t('COMMON_DAY') : ''}${pad(hours)}:${withinHour}`;
}

/** Days and hours as values of a text; any time left shows as one hour at least. */
export function timeToHM(ms: number) {
  if (ms <= 0) return { 1: 0, 2: 0 };
  const { days, hours } = split(ms / 1000);
  return { 1: days, 2: pad(Math.max(hours, 1)) };
}

/** Servers write a time in seconds (ten digits) or in milliseconds. */
export function inMilliseconds(stamp: number | string) {
  const time = Number(stamp);
  return String(time).length === 10 ? time * 1000 : time;
}

export function timeAgo(stamp: number | string) {
  return timeAgoSecond((clock.now() - inMilliseconds(stamp)) / 1000);
}

export function timeAgoSecond(elapsed: number) {
  const text = AGO_TEXTS.find(({ unit }) => elapsed >= unit);
  return text ? i18n.t(text.key, { 1: Math.floor(elapsed / text.unit) }) : i18n.t('MAIL_TIME_1');
}

/** The last unit is rounded up, so that time which is left never reads as none; "9h 60m" is written as "10h 0m". */
export function formatTimeUnit(ms: number, withMinutes = false) {
  const total = Math.floor(ms / 1000);
  const { days, hours, minutes } = split(Math.ceil(total / MINUTE) * MINUTE);
  if (days <= 0) return i18n.t('MINING_TIPS28', { 1: hours, 2: minutes });
  if (withMinutes) return i18n.t('HERO_BUFF_310', { 1: days, 2: hours, 3: minutes });
  const whole = split(Math.ceil(total / HOUR) * HOUR);
  return i18n.t('HERO_BUFF_73', { 1: whole.days, 2: whole.hours });
}

/** Days, hours and minutes as values of a text. */
export function formatTimeObject(totalSeconds: number) {
  const { days, hours, minutes } = split(totalSeconds);
  return { 1: days, 2: hours, 3: minutes };
}

/** The two largest units: "1d2h", "2h5m", "5m30s". */
export function autoFormatTime(totalSeconds: number) {
  const { days, hours, minutes, seconds } = split(totalSeconds);
  if (days > 0) return days + i18n.t('UI_TIME_1') + hours + i18n.t('UI_TIME_2');
  if (hours > 0) return hours + i18n.t('UI_TIME_2') + minutes + i18n.t('UI_TIME_3');
  return minutes + i18n.t('UI_TIME_3') + seconds + i18n.t('UI_TIME_4');
}

/** 1 is Monday. */
export function numToweekHan(weekday?: number) {
  return weekday && weekday >= 1 && weekday <= 7 ? i18n.t(`HD_SJ${weekday}`) : '';
}

function split(total: number) {
  return {
    days: Math.floor(total / DAY),
    hours: Math.floor((total % DAY) / HOUR),
    minutes: Math.floor((total % HOUR) / MINUTE),
    seconds: total % MINUTE,
  };
}

function pad(value: number) {
  return String(value).padStart(2, '0');
}
