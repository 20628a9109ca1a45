/*
 * Asks for access to the calendar, opens it and adds an entry built from the post, telling the
 * member how it went. The result says whether to stop: ConfirmationButton closes on true and takes
 * another press on false.
 */
import { captureException } from '@/config/crashReporting/crashReporting';
import type { EventSetting, Post } from '@/data/posts/records';
import { showAlert } from '@/device/alert/alert';
import { openCalendar, requestCalendarPermission } from '@/device/calendar/calendar';
import { showToast } from '@/device/toast/showToast';
import { t } from '@/i18n/translate';

import { getInPersonLocation } from './eventLocation';

/** Puts an event into the device's calendar. Gives whether that is over; else it may be tried again. */
export async function addEventToCalendar(post: Post): Promise<boolean> {
  const settings = post.event_setting_attributes;
  let calendar;
  try {
    const permission = await requestCalendarPermission();
    if (permission === 'denied') {
      showAlert(t('events.calendarPermissionError'));
      return true;
    }
    // Any other refusal, or a post without event settings, ends without a message and leaves the
    // button usable.
    if (permission !== 'granted' || !settings) return false;
    calendar = await openCalendar();
  } catch {
    // An error while asking or opening counts as final, unlike one from addEntry, which is also
    // reported and may be retried.
    showCalendarError();
    return true;
  }

  try {
    await calendar.addEntry(getCalendarEntry(post, settings));
  } catch (error) {
    captureException(error);
    showCalendarError();
    return false;
  }
  showToast(t('events.eventAddedToCalendar'));
  return true;
}

const showCalendarError = () =>
  showAlert(t('events.calendarError'), t('events.errorEventAddedToCalendar'));

/**
 * Empty texts become undefined, so the entry lacks a value instead of carrying ''.
 */
const getCalendarEntry = (post: Post, settings: EventSetting) => ({
  title: post.display_title || undefined,
  startDate: new Date(settings.starts_at),
  endDate: new Date(settings.ends_at),
  location: getCalendarLocation(settings) || undefined,
  url: settings.virtual_location_url || undefined,
  notes: settings.confirmation_message_description || undefined,
});

/**
 * An online event gives its link as the place; otherwise the address counts, and t('events.tbd')
 * stands in when no place is given.
 */
function getCalendarLocation(settings: EventSetting) {
  const { location_type, virtual_location_url, in_person_location } = settings;
  if (location_type === 'virtual' || location_type === 'live_stream') return virtual_location_url;
  return in_person_location ? getInPersonLocation(in_person_location) : t('events.tbd');
}
