/*
 * Fills the comment streams of live, upcoming and finished shows from three tables of moments,
 * keyed by show id. seedComments passes each list to one inner function, write, and the three
 * kinds of show differ just in their collection, the time of the last moment and the pause between
 * moments. For each moment, contentOf supplies the fields that depend on its type and upvotersOf
 * picks the users behind its likes. Purchases copy the product from the show's own listings, so
 * shows and their listings have to be seeded first.
 */
import { mentionsIn } from '@backend/handlers/comments/mentions';
import { buyers } from './people';
import { DAY, MINUTE, type Seeding } from './seeding';
import { sellers } from './sellers';
import { finishedShows, liveShows } from './shows';

/** Something that happens in a show's stream of comments. */
type Moment =
  | { type: 'comment'; user: string; text: string; likes?: number }
  | { type: 'userEnter' | 'userFollow' | 'share'; user: string }
  | { type: 'purchase'; user: string; product: string; quantity?: number };

/**
 * These short builders keep the tables readable. Likes that are left out stay undefined here and
 * are counted as 0 when the comment is written.
 */
const says = (user: string, text: string, likes?: number): Moment => ({ type: 'comment', user, text, likes });
const enters = (user: string): Moment => ({ type: 'userEnter', user });
/**
 * Names just the follower. The user being followed is the host of the show, which is filled in
 * when the moment is written.
 */
const follows = (user: string): Moment => ({ type: 'userFollow', user });
const shares = (user: string): Moment => ({ type: 'share', user });
/**
 * The product has to be a listing of the show in which the purchase happens, because it is looked
 * up under that show's path.
 */
const buys = (user: string, product: string, quantity = 1): Moment => ({
  type: 'purchase',
  user,
  product,
  quantity,
});

/**
 * What the comment lists of the live shows contain, by show id, the oldest first. "@" and a user's id mention that
 * user.
 */
const onAir: Record<string, Moment[]> = {
  'kiln-opening': [
    says('ada', 'Good morning from Portland! Coffee is ready'),
    says('june', 'Is the teapot from last week in there? I have been thinking about it since Tuesday'),
    enters('felix'),
    says('mossandclay', '@june it is! Second shelf. It survived', 4),
    says('wren', 'that blue at the back, wow', 7),
    says('felix', 'Do the mugs get hot on the outside?'),
    says('mossandclay', 'A little at the rim, the handle stays cool'),
    buys('ada', 'speckled-mug', 2),
    says('ada', 'One for me, one for the person who always steals mine'),
    says('hana', 'can you hold the moon vase next to your hand? for size'),
    enters('tomas'),
    follows('hana'),
    says('tomas', 'Wandered in from the card stream, staying for the pots'),
    buys('june', 'rainy-day-teapot'),
    says('june', 'Done. Now I am allowed to stop thinking about it', 5),
  ],
  'new-drop': [
    enters('marcus'),
    says('marcus', 'Size 11 in the high top, please tell me there is one left'),
    says('courtsidekicks', '@marcus exactly one. Go!', 6),
    buys('marcus', 'skyline-high'),
    says('olu', 'He was faster than me. Again'),
    says('zola', 'Show the purple runner in daylight?'),
    says('tomas', 'do they run narrow? I have duck feet'),
    says('courtsidekicks', 'True to size. For duck feet half a size up, promise', 3),
    shares('zola'),
    says('olu', 'Mint in a 7 is down to the last pair, for anybody with small feet'),
    buys('zola', 'daybreak-runner'),
    says('zola', 'My commute just got cuter', 4),
  ],
  'ember-night': [
    says('tomas', 'Eleven packs and still no drake'),
    says('wren', 'It is in the next one. I can feel it'),
    enters('marcus'),
    says('cardharbor', 'You said that nine packs ago, @wren', 9),
    buys('tomas', 'tides-booster', 6),
    says('felix', 'What does the little flame in the corner mean?'),
    says('cardharbor', 'Foil! One in about thirty'),
    says('wren', 'DRAKE', 12),
    says('marcus', 'no way'),
    says('tomas', 'I was looking away for ONE second'),
    says('hana', 'It looks friendly. I would have him as a pet'),
    says('cardharbor', 'He goes up for auction right now. Start at twenty', 5),
    buys('wren', 'harbor-wave'),
    says('marcus', 'wren, we can share custody'),
  ],
  'plant-clinic': [
    says('felix', 'My monstera has one brown edge. Is this the end?'),
    says('fernstreet', '@felix no, just thirsty at the wrong times. Water less often, but more at once', 8),
    enters('ada'),
    says('june', 'I sing to mine. It helps me, at least'),
    says('ada', 'Which one can live in a bathroom with a tiny window?'),
    says('fernstreet', 'The snake plant. It could live in a drawer'),
    buys('ada', 'tall-snake-plant'),
    follows('zola'),
    says('zola', 'the cactus with the flower hat!!', 4),
    buys('felix', 'string-of-pearls'),
    says('june', 'Rosa, your care cards should be a book'),
  ],
  'sparkle-hour': [
    enters('devika'),
    says('devika', 'Could you turn the ring a little? It changes colour'),
    says('littleorbit', 'It does! Green by the window, blue in here', 3),
    says('zola', 'Those earrings are so light, I forget I wear them'),
    says('hana', 'Is a 6 too big for a 5.5?'),
    says('littleorbit', '@hana take the 6, I resize once for free'),
    buys('devika', 'garnet-pendant'),
    says('devika', 'It is a gift. Probably', 6),
  ],
  'denim-hour': [
    says('zola', 'How long are the sleeves on somebody tall?'),
    says('loomhouse', 'I am 5 foot 10 and wear the M. They end right at the wrist', 4),
    enters('tomas'),
    says('tomas', 'Does it shrink?'),
    says('loomhouse', 'We washed it twice already, it has nowhere left to go', 7),
    buys('zola', 'denim-jacket'),
    says('devika', 'The collar! Is that real wool?'),
    says('loomhouse', 'Cotton fleece, no sheep involved'),
    shares('devika'),
    says('felix', 'Marigold hoodie in L, thank you, bye, see you next week'),
    buys('felix', 'marigold-hoodie'),
    says('marcus', 'came for shoes, wrong stream, nice jacket though', 5),
  ],
  'robot-club': [
    says('wren', 'Reporting for robot duty'),
    enters('tomas'),
    says('pocketarcade', 'Owners pick the first game. @wren, red button or blue button?', 3),
    says('wren', 'There is a wrong answer, isn’t there'),
    says('tomas', 'Blue. It is always blue'),
    buys('wren', 'grape-handheld'),
    says('marcus', 'My robot has better posture than I do', 4),
  ],
  'second-pot': [
    says('june', 'Kettle on, feet up'),
    enters('hana'),
    says('copperkettle', 'This one never made it into the shop. Forty grams in the whole world', 5),
    says('hana', 'Smells like a library in the rain. I imagine'),
    says('ada', 'How long does it steep?'),
    says('copperkettle', '@ada three minutes, then again for five. The second pot is the better one', 6),
    buys('june', 'plum-tea'),
  ],
};

/**
 * For shows that have not begun, keyed by their id in upcomingShows, the oldest first. With two
 * comments in a list, they land 45 and 20 minutes before now.
 */
const beforehand: Record<string, Moment[]> = {
  'barnaby-and-friends': [says('hana', 'I have cleared a shelf'), says('wren', 'Will Puddle be back?')],
  'vinyl-supper': [says('olu', 'What kind of soup?'), says('sunnysiderecords', 'Tomato. Always tomato', 2)],
  'glow-evening': [says('ada', 'Please let there be something with pine')],
  'first-lines': [says('june', 'Bringing tea and high expectations')],
};

/**
 * For shows that are over. The keys have to match ids in finishedShows, because the times are
 * worked out from the show's entry there.
 */
const afterwards: Record<string, Moment[]> = {
  'attic-cameras': [says('felix', 'That shutter sound'), says('olu', 'The story about the wedding roll!', 3)],
  'headphone-duel': [
    says('marcus', 'Team Midnight'),
    says('olu', 'Team Cloud, and I will not discuss it', 4),
  ],
  'bunny-launch': [says('hana', 'She is perfect'), says('wren', 'the LETTER', 5)],
  'atlas-night': [says('june', 'I learned eleven leaves tonight')],
  'pack-party': [says('tomas', 'Two hours and I regret nothing'), says('wren', 'same time next week?')],
  'runner-lab': [says('marcus', 'Finally somebody who explains heels')],
  'wick-and-wax': [says('ada', 'So calm. I nearly fell asleep, in a good way', 2)],
  'bowl-marathon': [says('june', 'Bowl 23 had my name on it'), says('felix', 'Your poor wrists!')],
};

/**
 * Returns the fields that are spread over the common ones of a comment. The goods argument is the
 * path of the show's listings and matters for purchases alone, and host matters for follows alone.
 * Follows appear just in the lists of live shows, which are the ones that get a host, so a follow
 * in another table would need its host supplied first.
 */
const contentOf = (moment: Moment, seeding: Seeding, goods: string, host = '') => {
  switch (moment.type) {
    case 'comment':
      return {
        content: moment.text,
        mentions: mentionsIn(seeding.documents, moment.text),
        upvoteCount: moment.likes ?? 0,
      };
    case 'purchase': {
      const { product, quantity } = moment;
      // A snapshot of the listing is stored in the comment, beside the bare id and the quantity.
      // The id comes first in the object, so an id among the listing's own fields would replace
      // it.
      const purchaseProduct = { id: product, ...seeding.documents.get(`${goods}/${product}`) };
      return {
        content: 'purchased',
        info: { purchaseProduct, purchaseProductId: product, purchaseQuantity: quantity },
      };
    }
    case 'userEnter':
      return { content: 'joined' };
    case 'userFollow':
      return { content: 'followed', followingUser: seeding.profile(host) };
    case 'share':
      return { content: 'shared this show' };
  }
};

/**
 * The order of these two lists decides who upvotes what, so reordering the buyers or sellers
 * changes the upvoters but not the counts. No randomness is involved, and each run picks the same
 * users.
 */
const buyerIds = buyers.map(({ id }) => id);
const sellerIds = sellers.map(({ id }) => id);

/** The users who have upvoted: different buyers for each comment, and sellers if those are too few. */
const upvotersOf = (moment: Moment, place: number) =>
  moment.type === 'comment'
    ? [...buyerIds.slice(place), ...buyerIds.slice(0, place), ...sellerIds]
        .filter((user) => user !== moment.user)
        .slice(0, moment.likes ?? 0)
    : [];

export const seedComments = (seeding: Seeding) => {
  const { documents, at, profile } = seeding;
  // Keyed by the full path, such as "liveStreams/new-drop", because that is the form in which
  // write receives a show.
  const hosts = new Map(liveShows.map(({ id, seller }) => [`liveStreams/${id}`, seller]));
  // Both times are in ms: lastAt is the moment of the newest comment relative to now, and pause is
  // the gap between two neighbours.
  const write = (show: string, moments: Moment[], lastAt: number, pause: number) =>
    moments.forEach((moment, i) => {
      // The second part of the show's path is its id, and numbering begins at 1, so the first
      // comment of "new-drop" is "new-drop-1". Inserting a moment in the middle of a list shifts
      // the ids of those after it.
      const comment = `${show}/comments/${show.split('/')[1]}-${i + 1}`;
      // Counts back from the newest moment, so a longer list begins earlier but ends at the same
      // time. The 15 moments of "kiln-opening" run from -0.3 - 14 * 0.6 = -8.7 minutes to -0.3
      // minutes.
      const saidAt = lastAt - (moments.length - 1 - i) * pause;
      documents.set(comment, {
        type: moment.type,
        userId: moment.user,
        profile: profile(moment.user),
        visibility: 'all',
        createdAt: at(saidAt),
        ...contentOf(moment, seeding, `${show}/listings`, hosts.get(show)),
      });
      // The remainder keeps the starting place inside the list of buyers when a show has more
      // moments than there are buyers. The upvotes follow the comment one second apart, so a
      // comment with 5 likes gets its last one after 5 seconds. The newest live comment is 18
      // seconds old, which leaves room for 18 upvotes before they would lie in the future.
      for (const [turn, user] of upvotersOf(moment, i % buyerIds.length).entries())
        documents.set(`${comment}/upvoters/${user}`, { createdAt: at(saidAt + (turn + 1) * 1000) });
    });
  // The newest comment is 18 seconds old at seeding, with 36 seconds between moments, so the
  // stream looks busy.
  for (const [show, moments] of Object.entries(onAir))
    write(`liveStreams/${show}`, moments, -0.3 * MINUTE, 0.6 * MINUTE);
  // Slower than a live stream: the newest comment is 20 minutes old, and the others lie 25 minutes
  // apart.
  for (const [show, moments] of Object.entries(beforehand))
    write(`upcomingShows/${show}`, moments, -20 * MINUTE, 25 * MINUTE);
  for (const [show, moments] of Object.entries(afterwards)) {
    // An id that is not in finishedShows falls back to zeros and raises no error. Its last comment
    // would then be 2 minutes old.
    const { daysAgo = 0, minutes = 0 } = finishedShows.find(({ id }) => id === show) ?? {};
    // Counted from the point daysAgo days before now: the last comment comes 2 minutes short of
    // the show's minutes after it. For a show of 60 minutes from 2 days ago, that is 58 minutes
    // after that point, with the earlier comments 2 minutes apart before it.
    write(`liveStreams/${show}`, moments, (minutes - 2) * MINUTE - daysAgo * DAY, 2 * MINUTE);
  }
};
