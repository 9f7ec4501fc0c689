import { buyers } from './people';
import { DAY, type Seeding } from './seeding';
import { sellers } from './sellers';

const follows: Record<string, string> = {
  ada: 'mossandclay fernstreet paperlantern glowroom copperkettle june',
  marcus: 'courtsidekicks cardharbor lowhum pocketarcade sunnysiderecords olu',
  wren: 'cardharbor cuddlepost paperlantern pocketarcade oakandwhistle mossandclay tomas',
  devika: 'littleorbit velvethour dewpoint juniperandhide loomhouse secondminute zola',
  olu: 'lowhum sunnysiderecords courtsidekicks northfold shutterattic marcus',
  june: 'mossandclay copperkettle fernstreet paperlantern glowroom oakandwhistle cuddlepost ada',
  tomas: 'cardharbor courtsidekicks loomhouse northfold mossandclay wren',
  hana: 'cuddlepost dewpoint copperkettle littleorbit velvethour pocketarcade mossandclay',
  felix: 'fernstreet paperlantern loomhouse shutterattic sunnysiderecords glowroom cardharbor',
  zola: 'littleorbit loomhouse velvethour dewpoint juniperandhide courtsidekicks fernstreet devika',
  mossandclay: 'fernstreet glowroom littleorbit copperkettle',
  courtsidekicks: 'loomhouse northfold cardharbor',
  cardharbor: 'pocketarcade sunnysiderecords cuddlepost',
  fernstreet: 'mossandclay copperkettle',
  littleorbit: 'velvethour secondminute mossandclay',
  loomhouse: 'courtsidekicks littleorbit juniperandhide',
  glowroom: 'mossandclay fernstreet',
  cuddlepost: 'oakandwhistle paperlantern',
  pocketarcade: 'cardharbor lowhum',
  copperkettle: 'mossandclay paperlantern',
};

export const seedFollows = ({ documents, at }: Seeding) => {
  const followers = new Map<string, number>();
  for (const [follower, followed] of Object.entries(follows))
    followed.split(' ').forEach((uid, i) => {
      const since = at(-(i + 2) * DAY);
      documents.set(`profiles/${follower}/followings/${uid}`, { createdAt: since, timestamp: since });
      followers.set(uid, (followers.get(uid) ?? 0) + 1);
    });
  for (const { id, ...person } of [...buyers, ...sellers]) {
    const { sold = 0, hours = 0 } = 'sold' in person ? person : {};
    documents.set(`userStats/${id}`, {
      followerCount: followers.get(id) ?? 0,
      followingCount: documents.list(`profiles/${id}/followings`).length,
      referralCount: 0,
      productsSold: sold,
      hoursLive: hours,
      shippingSpeedOfDayMin: sold && 1 + (sold % 3),
      shippingSpeedOfDayMax: sold && 4 + (sold % 2),
    });
  }
};
