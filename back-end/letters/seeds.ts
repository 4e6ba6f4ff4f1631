/*
 * Builds a starting set of mailboxes and letters for a list of known users. Two inner functions
 * fill two arrays that they share: one gives a user a mailbox, the other writes a run of letters
 * between two mailboxes and copies ids and names from their records, so the mailboxes have to come
 * first. Dates are counted back from the present moment, which keeps the set equally recent
 * whenever it is built. Letter ids follow the order of the calls, and hours of writing and opening
 * depend on those ids, so a call put in between shifts the letters after it.
 */
import type { People } from '../accounts/people';
import type { UserRecord } from '../accounts/records';
import { koreaDay, now } from '../clock';

import { deliveryOf } from './delivery';
import { frontPapers } from './papers';
import type { LetterData, LetterRecord, MailboxRecord } from './records';
import { betweenFriends, fromFamily, fromSoldier, toSoldier } from './texts';

const HOUR = 3_600_000;

export function seedLetters(people: People): LetterData {
  const mailboxes: MailboxRecord[] = [];
  const letters: LetterRecord[] = [];

  function addMailbox(user: UserRecord, name: string, fields: Partial<MailboxRecord> = {}): MailboxRecord {
    // Derived from the user's id and not from the order of the calls: user 3 gets mailbox 13, with
    // a secure id that starts with 00000013.
    const id = 10 + user.id;
    // Known in advance, for links that one keeps while developing.
    const secureId = `${String(id).padStart(8, '0')}-0000-4000-8000-000000000000`;
    // The given fields come last, so a fixed secure id or a picture replaces the default.
    const mailbox = { id, secureId, userId: user.id, name, picture: null, ...fields };
    mailboxes.push(mailbox);
    return mailbox;
  }

  /** Letters written so many days ago each, all opened. The first can differ. */
  function write(
    from: MailboxRecord,
    to: MailboxRecord,
    texts: string[],
    daysAgo: number[],
    first: Partial<LetterRecord> = {},
  ) {
    // The lists of days below begin with the most recent one, so the letter that takes the `first`
    // fields is the newest of its run.
    daysAgo.forEach((days, index) => {
      // Counted over all calls: the first call below writes letter 1, the second letters 2 to 11.
      const id = letters.length + 1;
      // Letter 2, from 3 days ago, is dated 12 + 2 = 14 hours after the instant that koreaDay
      // returns; the range is 12 to 20 hours. Zero days takes the present moment instead, as such
      // an hour of today could still lie ahead.
      const createdAt = days === 0 ? now().toISOString() : later(koreaDay({ days: -days }), 12 + (id % 9));
      const delivery = deliveryOf(id, createdAt);
      const front = frontPapers[(from.id + index) % frontPapers.length];
      if (!front) throw new Error('There are no papers.');
      letters.push({
        id,
        fromMailboxId: from.id,
        toMailboxId: to.id,
        fromName: from.name,
        toName: to.name,
        content: texts[index % texts.length] ?? '',
        frontPaperId: front.id,
        backPaperId: front.backPaperIds[index % front.backPaperIds.length] ?? null,
        backPicture: null,
        createdAt,
        ...delivery,
        openedAt: later(delivery.scheduledArrivalAt, 1 + (id % 4)),
        isDeletedBySender: false,
        isDeletedByReceiver: false,
        ...(index === 0 ? first : {}),
      });
    });
  }
  const unopened = { openedAt: null };
  // Shipped an hour ago and due in 24 hours, so it is still under way right after seeding. These
  // times replace the ones that deliveryOf worked out.
  const onItsWay = {
    ...unopened,
    shippingAt: later(thisMinute(), -1),
    scheduledArrivalAt: later(thisMinute(), 24),
  };
  // Both fields go together: without the null, the letter would keep the back paper that was
  // picked for it beside its picture.
  const withPhoto = { backPaperId: null, backPicture: 'seaside.png' };

  const soldier = addMailbox(people.get('soldier'), '민준');
  const partner = addMailbox(people.get('partner'), '꽃신', { picture: 'flower.png' });
  const family = addMailbox(people.get('family'), '엄마');
  const fan = addMailbox(people.get('fan'), '별지기');
  const noncom = addMailbox(people.get('noncom'), '지훈');
  const officer = addMailbox(people.get('officer'), '태윤');
  const other = addMailbox(people.get('other'), '동네친구');
  const suspended = addMailbox(people.get('suspended'), '지안');
  const banned = addMailbox(people.get('banned'), '새벽');
  const apple = addMailbox(people.get('apple'), '사과');
  // Starts at the fifth text, so that this letter doesn't repeat the newest one of the next call,
  // which starts at the first.
  write(partner, soldier, toSoldier.slice(4), [1], onItsWay);
  write(partner, soldier, toSoldier, [3, 6, 9, 13, 18, 24, 31, 39, 48, 58], unopened);
  write(family, soldier, fromFamily, [4, 16, 33], { ...unopened, ...withPhoto });
  write(noncom, soldier, betweenFriends, [21]);
  write(soldier, partner, fromSoldier, [4, 11, 20, 35, 50], unopened);
  write(soldier, family, fromSoldier, [8, 29]);
  write(partner, suspended, betweenFriends, [7], unopened);
  write(other, noncom, betweenFriends, [5, 25], unopened);
  write(noncom, other, betweenFriends.slice(1), [6], unopened);
  write(family, officer, fromFamily, [5, 19], unopened);
  write(officer, fan, betweenFriends.slice(2), [9], unopened);
  write(fan, banned, betweenFriends, [12]);
  write(other, apple, betweenFriends, [10]);

  const minjun = addMailbox(people.get('minjun'), '민준', {
    secureId: '11111111-1111-4111-8111-111111111111',
  });
  const jieun = addMailbox(people.get('jieun'), '지은', {
    secureId: '22222222-2222-4222-8222-222222222222',
    picture: 'flower.png',
  });
  const seojun = addMailbox(people.get('seojun'), '서준', {
    secureId: '33333333-3333-4333-8333-333333333333',
  });
  // Consecutive days: days(3, 22) gives 3 to 24, and days(8, 9) gives 8 to 16.
  const days = (from: number, count: number) => Array.from({ length: count }, (_, index) => from + index);
  write(jieun, minjun, toSoldier.slice(4), [1], onItsWay);
  write(jieun, minjun, toSoldier, days(3, 22), unopened);
  write(seojun, minjun, betweenFriends, [0], unopened);
  write(seojun, minjun, betweenFriends, [5, 30], { ...unopened, ...withPhoto });
  write(minjun, jieun, fromSoldier, [4, 6, 9, 12, 15], unopened);
  write(minjun, seojun, betweenFriends, [20]);
  write(jieun, seojun, betweenFriends, days(8, 9));

  const home = addMailbox(people.get('home1'), '하늘');
  const homeWriter = addMailbox(people.get('homewriter'), '글쓴이');
  // Arrives 170 seconds after seeding, so the change from under way to arrived can be watched.
  // Rounding to the minute, as above, would take up to a minute off that.
  write(homeWriter, home, toSoldier, [1], {
    openedAt: null,
    shippingAt: now().toISOString(),
    scheduledArrivalAt: new Date(now().getTime() + 170_000).toISOString(),
  });
  write(homeWriter, home, toSoldier.slice(1), [3], unopened);

  return { mailboxes, letters, mailboxVisits: [] };
}

const later = (instant: string, hours: number) => new Date(Date.parse(instant) + hours * HOUR).toISOString();

/**
 * Drops the seconds: 07:08:42.123 becomes 07:08:00.000.
 */
function thisMinute(): string {
  return `${now().toISOString().slice(0, 16)}:00.000Z`;
}
