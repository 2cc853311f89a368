/*
 * Builds the phone at every minute of a day, with a new seed each time, so that early clocks whose
 * visits fall on the day before are covered too. The wallet gives the visited places, and the
 * other apps are compared with them index by index. A second test follows a name with markup and a
 * line break into the messages and the notes.
 */
import { writePhone } from './phone';
import { PLACES } from './places';

/**
 * Minutes since today's midnight, as `clock` took them: “Yesterday 23:30” gives (23 - 24) * 60 +
 * 30 = -30, so times compare correctly across midnight.
 */
const minuteOf = (time: string) => {
  const [, yesterday, hours, minutes] = /^(Yesterday )?(\d\d):(\d\d)$/.exec(time)!;
  return (Number(hours) - (yesterday ? 24 : 0)) * 60 + Number(minutes);
};

test('at every minute the apps tell of the same four open places, in order, none later than the clock', () => {
  for (let minute = 0; minute < 24 * 60; minute++) {
    const phone = writePhone({ seed: `phone ${minute}`, minute, userName: 'Ann', heard: '' });
    const places = phone.wallet.record.map(({ location }) => PLACES.find(({ name }) => name === location)!);
    expect(new Set(places).size).toBe(4);
    const seen = places.map((_, index) => [
      phone.maps.record[index]!.destination,
      phone.browser.record[index]!.content,
      phone.message.record[index]!.contact,
    ]);
    expect(seen).toEqual(places.map(({ name, search, contact }) => [name, search, contact]));

    const { message, notes, wallet, maps } = phone;
    const times = places.flatMap((_, index) =>
      [message, notes, wallet, maps].map(({ record }) => minuteOf(record[index]!.time)),
    );
    expect([minute, ...times]).toEqual([minute, ...times].sort((a, b) => b - a));
    const closed = places.filter(({ hours: [from, until] }, index) => {
      // Adding 24 before the remainder brings yesterday's negative times back into the day: -30 /
      // 60 + 24 is 23.5.
      const hour = (minuteOf(wallet.record[index]!.time) / 60 + 24) % 24;
      return hour < from || hour >= until;
    });
    expect(closed).toEqual([]);
  }
});

test('a name is escaped in the lines, which are HTML, and stays as it is in the notes', () => {
  const heard = 'Hello. I have a cat called Miso.';
  const { message, notes } = writePhone({ seed: 'one', minute: 600, userName: '<b>$&\nAnn', heard });
  expect(message.record[0]!.conversations[1]!.content).toContain('&lt;b&gt;$&amp; Ann');
  expect(notes.record[0]!.content).toContain('<b>$& Ann said: “I have a cat called Miso.”');
});
