import { createHash } from 'node:crypto';

import type { PhoneRecord } from '../../src/core/api/phone-records';
import { quotable } from './hearing';
import { picker, type Read } from './pick';
import { PLACES, type Place } from './places';

const DAY_MINUTES = 24 * 60;
const VISITS = 4;
const PLACE_NAMES = PLACES.map(({ name }) => name);

/** Minutes from the arrival at a place to the payment, the note and the messages. */
const PAID = 12;
const NOTED = 18;
const TEXTED = 25;

interface Visit {
  place: Place;
  /** Minutes since today's midnight; negative for yesterday. */
  arrival: number;
}

const hash = (text: string) => createHash('sha256').update(text).digest().readUInt32BE();

const minuteOfDay = (minute: number) => (minute + DAY_MINUTES) % DAY_MINUTES;

const isOpen = ({ hours: [from, until] }: Place, arrival: number) =>
  minuteOfDay(arrival) >= from * 60 && minuteOfDay(arrival) + TEXTED < until * 60;

/** Latest first. Laid backwards from the clock, so that nothing happens in the future or at a closed place. */
function visitsBefore(minute: number, seed: string, read?: Read): Visit[] {
  const pick = picker(seed, 0, read);
  const names = Array.from({ length: VISITS }, () => pick('place', PLACE_NAMES));
  const left = PLACES.filter(({ name }) => names.includes(name));
  const visits: Visit[] = [];
  for (let arrival = minute - TEXTED - 9; left.length; arrival -= 7) {
    const index = left.findIndex((place) => isOpen(place, arrival));
    if (index < 0) continue;
    visits.push({ place: left.splice(index, 1)[0]!, arrival });
    arrival -= 60 + (hash(seed + index + arrival) % 50);
  }
  return visits;
}

function clock(minute: number) {
  const time = new Date(minuteOfDay(minute) * 60_000).toISOString().slice(11, 16);
  return minute < 0 ? `Yesterday ${time}` : time;
}

const dollars = (cents: number) => `$${(cents / 100).toFixed(2)}`;

const escapeHtml = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;').replace(/>/g, '&gt;');

interface PhoneScene {
  /** With the same `read` it gives the same phone. */
  seed: string;
  read?: Read;
  /** The lock-screen clock, in minutes since midnight. */
  minute: number;
  userName: string;
  /** The user's last message. */
  heard: string;
}

/** One day seen five times: every app lists its side of the same visits. */
export function writePhone({ seed, read, minute, userName, heard }: PhoneScene) {
  const visits = visitsBefore(minute, seed, read);
  const name = userName.replace(/\s+/g, ' ').trim() || 'my friend';
  // Through a function, since a name may hold "$&".
  const named = (text: string, user = name) => text.replaceAll('{user}', () => user);
  const quote = quotable(heard);
  const spent = visits.reduce((sum, { place }) => sum + place.cents, 0);
  return {
    time: clock(minute),
    maps: {
      record: visits.map(({ place, arrival }, index) => {
        const before = visits[index + 1];
        const isSameDay = before && before.arrival < 0 === arrival < 0;
        const duration = 8 + (hash(seed + place.search) % 20);
        return {
          time: clock(arrival - duration),
          duration: `${duration} min`,
          source: isSameDay ? before.place.name : 'Home',
          destination: place.name,
        };
      }),
    },
    notes: {
      record: [
        ...(quote
          ? [{ content: `${name} said: “${quote}” Still thinking about it.`, time: clock(minute) }]
          : []),
        ...visits.map(({ place, arrival }) => ({ content: named(place.note), time: clock(arrival + NOTED) })),
      ],
    },
    wallet: {
      balance: dollars(20_000 + (hash(seed) % 60) * 1000 - spent),
      record: visits.map(({ place, arrival }) => ({
        location_emoji: place.emoji,
        location: place.name,
        amount: `-${dollars(place.cents)}`,
        reason: place.reason,
        time: clock(arrival + PAID),
      })),
    },
    message: {
      record: visits.map(({ place, arrival }) => ({
        contact: place.contact,
        time: clock(arrival + TEXTED),
        conversations: place.lines.map((line, index) => ({
          role: index % 2 ? 'contact' : 'char',
          content: named(line, escapeHtml(name)),
        })),
      })),
    },
    browser: { record: visits.map(({ place }) => ({ content: place.search })) },
  } satisfies PhoneRecord;
}
