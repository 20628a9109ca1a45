/*
 * Builds one complete demo community in memory and returns it as plain state. The order of the
 * steps matters: members join first because authors, voters and room members are looked up among
 * them, then spaces are made because posts, topics and invitations need their ids. Polls come
 * before the posts whose text names them, and the long thread needs its post to exist.
 * Hand-written entries set the tone, while loops over the same short lists supply volume according
 * to the world's seed. Everything is written into the one community object that the helpers share,
 * and times are counted back or forward from the world's present.
 */
import type { EventSetting } from '../../../src/data/posts/records';
import { emptyCommunity } from '../../world/emptyCommunity';
import type { CommunityState, PollRow, SpaceRow } from '../../world/types';
import { addCourse } from '../addCourse';
import { addNotifications } from '../addNotifications';
import { createPostWriter, type PostWriter, type SamplePost } from '../addPosts';
import { createRoomWriter, markRead } from '../addRooms';
import { addSpaces } from '../addSpaces';
import { furtherPerson, regulars } from '../people';
import type { Sampler } from '../sampler';
import { coffeeLines, privateRooms, threadLines } from './chats';
import { chairSections, glazeSections } from './courses';
import { makersEvents, weeklyTitles, type SampleEvent } from './events';
import { lockedStudio, welcomeBanner } from './lockedStudio';
import * as posts from './posts';
import { makersSpaces } from './spaces';

/**
 * The keys are the values world.seed can take, so a new seed needs an entry here. The members
 * number comes on top of the regulars and the two unfinished sign-ups, and weeks counts past
 * evenings on top of the written events.
 */
const AMOUNTS = {
  small: { members: 4, chatter: 3, gallery: 3, weeks: 1, coffee: 12 },
  usual: { members: 48, chatter: 40, gallery: 26, weeks: 34, coffee: 190 },
  large: { members: 4988, chatter: 9500, gallery: 400, weeks: 100, coffee: 20_000 },
};

/**
 * Fills the community step by step and hands back the same object. Nothing is returned early, so a
 * helper that throws leaves no usable community.
 */
export function createMakers(sampler: Sampler): CommunityState {
  const { world, random } = sampler;
  const amounts = AMOUNTS[world.seed];
  const community = emptyCommunity(world, {
    id: 1,
    slug: 'makers',
    name: 'Makers Loft',
    appId: 'com.kovalo.branded.makers',
    brandColor: { light: '#C2410C', dark: '#FB923C' },
  });
  community.tags = [
    tag(11, 'Team', '🗝️', '#C2410C', '#FFFFFF'),
    tag(12, 'Mentor', '🧭', '#24527A', '#FFFFFF'),
    tag(13, 'New here', '🌱', '#DCFCE7', '#166534'),
    { ...tag(14, 'Owes a cake', '🍰', '#F5D0FE', '#701A75'), is_public: false },
  ];
  for (const sample of regulars) {
    // Roles follow from the key alone: ana becomes admin, ben moderator, and the other regulars
    // get false for both.
    const roles = { admin: sample.key === 'ana', moderator: sample.key === 'ben' };
    const member = sampler.join(community, sample, { roles });
    // Live streams follow the roles, so of the regulars only ana and ben may start one.
    member.features.can_create_live_streams = roles.admin || roles.moderator;
    // One of them writes in the editor pages of the community's site.
    member.features.tiptap_webview_editor_enabled = sample.key === 'freya';
  }
  // Further people join after the regulars, so positions near the front of the member list, which
  // the polls and events slice by, still belong to regulars.
  for (let index = 0; index < amounts.members; index++) {
    sampler.join(community, furtherPerson(index));
  }
  const guest = { headline: '', bio: '', location: '' };
  // These two joins stand for people who have not finished signing up. Their state is not active,
  // which keeps them out of the long thread's authors and the drawn event crowds, since both
  // filter on that state.
  sampler.join(community, { ...guest, key: 'invited', name: 'Ines Invited' }, { state: 'invited' });
  sampler.join(
    community,
    { ...guest, key: 'newcomer', name: 'Noah Newcomer' },
    { state: 'incomplete' },
  );

  // The result is keyed by space name, and the rows can still be changed, so the next lines add
  // what needs the sampler or the finished community.
  const spaces = addSpaces(community, makersSpaces);
  spaces.studio.lock_screen_blocks = lockedStudio(sampler, community);
  spaces.events.logged_in_space_welcome_banner = welcomeBanner(sampler, community);
  spaces.chairCourse.thumbnail_image_url = sampler.media('photos/chair.webp');
  spaces.glazeCourse.thumbnail_image_url = sampler.media('photos/bowls.webp');
  // Ids run from 21 for Wood to 27 for Electronics. Posts pick topics by these names, so renaming
  // one here means changing the posts as well.
  community.topics = ['Wood', 'Clay', 'Textile', 'Paper', 'Metal', 'Leather', 'Electronics'].map(
    (name, index) => ({
      id: 21 + index,
      name,
      admin_only: false,
      spaceIds: [spaces.workbench.id, spaces.gallery.id],
    }),
  );
  // Ids start at 31 to stay clear of the seven computed above. An eleventh name in that list would
  // get 31 too and collide.
  community.topics.push(
    { id: 31, name: 'Loft news', admin_only: true, spaceIds: [spaces.workbench.id] },
    { id: 32, name: 'Beginners', admin_only: false, spaceIds: [spaces.chairCourse.id] },
    { id: 33, name: 'Chemistry', admin_only: false, spaceIds: [spaces.glazeCourse.id] },
  );
  community.links = [
    { id: 1, name: 'Opening hours', url: `http://${community.host}/c/notice-board` },
    { id: 2, name: 'Tool suppliers we like', url: 'https://suppliers.example/makers' },
  ];
  community.agents = [
    {
      id: 61,
      name: 'Loft helper',
      avatar_url: sampler.media('logos/makers-icon.webp'),
      enabled: true,
      headline: 'Knows where the keys are',
    },
    {
      id: 62,
      name: 'Glaze advisor',
      avatar_url: sampler.media('photos/square-bowl-small.webp'),
      enabled: true,
      headline: 'Has read every recipe twice',
    },
  ];
  // The key is the invitation's token and the value the space it leads to; null in the next entry
  // means the community without a particular space.
  community.invitations.set('welcome-to-the-loft', spaces.workbench.id);
  community.invitations.set('just-the-community', null);

  // Must run before the posts are written, because two of them embed a poll by the keys jar and
  // sign.
  addPolls(sampler, community);
  const writer = createPostWriter(sampler, community);
  // Writes the samples in list order. The long thread is added right after its own post, whose id
  // is only known once the writer has returned it.
  const write = (space: SpaceRow, samples: SamplePost[]) => {
    for (const sample of samples) {
      const post = writer.post(space, sample);
      if (sample.longThread) addLongThread(sampler, community, writer, post.id);
    }
  };
  write(spaces.welcome, posts.welcomePosts);
  write(spaces.notices, posts.noticePosts);
  write(spaces.workbench, posts.workbenchPosts);
  write(spaces.guides, posts.guidePosts);
  write(spaces.studio, posts.studioPosts);
  // The fillers come after the written posts and take their size from the seed, so the written
  // ones are the same for each size.
  addChatter(sampler, writer, spaces.workbench, amounts.chatter);
  addGallery(sampler, community, writer, spaces.gallery, amounts.gallery);
  addEvents(sampler, community, writer, spaces.events, amounts.weeks);

  // Half an hour matches the kiln event, which starts at -0.5 hours and lasts two, so the room and
  // the event are both under way at the same time.
  community.liveRooms = [{ id: 91, name: 'Kiln opening', live_at: sampler.ago({ minutes: 30 }) }];

  const rooms = createRoomWriter(sampler, community);
  // Turns keys into members and keeps their order, which matters below where talkers are picked by
  // position.
  const people = (keys: string[]) => keys.map((key) => sampler.memberNamed(community, key));
  const talkers = people(regulars.map(({ key }) => key));
  const coffee = rooms.spaceRoom(spaces.coffee, talkers, coffeeLines, amounts.coffee);
  // The fourth message from the end, taken before the replies are said, becomes the start of the
  // thread. The room therefore needs at least four messages; the smallest amount asks for 12.
  const start = coffee.messages.at(-4)!;
  for (const [index, line] of threadLines.entries()) {
    rooms.say(coffee, talkers[index % 2]!, line, world.now - (20 - index) * 60_000, start);
  }
  // Read only after the thread has been said, so the position counts from the end of the room as
  // it stands now.
  coffee.pinnedMessageId = coffee.messages.at(-2)!.id;
  markRead(coffee, 3);
  rooms.spaceRoom(spaces.team, people(['ana', 'ben']), ['Boiler is fine.', 'For now.'], 2);
  for (const sample of privateRooms) {
    const room = rooms.privateRoom(sample, people(sample.people));
    markRead(room, sample.unread);
    if (sample.pinned) {
      // The pin is kept per participant, so a pinned room has to be marked for each of them.
      for (const one of room.participants.values()) one.pinnedAt = sampler.ago({ days: 2 });
    }
  }
  addCourse(sampler, community, rooms, spaces.chairCourse, chairSections);
  addCourse(sampler, community, rooms, spaces.glazeCourse, glazeSections);

  for (const member of talkers) addNotifications(sampler, community, member, 45);
  // Takes the posts at positions 2 to 5 and one random comment, five bookmarks in all, with ids
  // 500 to 504 and ages of 0 to 4 days. They belong to the first regular. A post that carries an
  // event is saved as an event, and the cast is there because the mapped type has widened to
  // string.
  community.bookmarks = [
    ...community.posts.slice(2, 6).map(({ id, event }) => ({ type: event ? 'event' : 'post', id })),
    { type: 'comment', id: random.pick(community.comments).id },
  ].map(({ type, id }, index) => ({
    id: 500 + index,
    memberId: talkers[0]!.id,
    type: type as 'post',
    recordId: id,
    createdAt: sampler.ago({ days: index }),
  }));
  return community;
}

/**
 * Shared defaults for a member tag, public and shown in all three places. A caller that wants
 * something else spreads the result and overrides it afterwards, as the cake tag does with
 * is_public.
 */
const tag = (id: number, name: string, emoji: string, color: string, text: string) => ({
  id,
  name,
  emoji,
  is_public: true,
  display_format: 'label',
  display_locations: { post_bio: true, member_directory: true, profile_page: true },
  is_background_enabled: true,
  color,
  text_color: text,
});

/**
 * Takes random and ago out of the sampler, so ago has to work without being called on its object.
 * Voters are at most 39 members, from the second one on.
 */
function addPolls({ random, ago }: Sampler, community: CommunityState) {
  const voters = [...community.members.values()].slice(1, 40);
  // The by argument is a position among the voters, not a member id: 0 is the second member of the
  // community and 6 the eighth.
  const poll = (key: string, title: string, by: number, options: string[], days: number) => {
    // Leaves ten ids per poll. The first is 700 with options 701 to 703, the second 710 with 711
    // to 713, so more than nine options would run into the next poll's id.
    const id = 700 + community.polls.length * 10;
    const row: PollRow = {
      id,
      sgid: `poll-${key}`,
      title,
      closesAt: ago({ days: -days }),
      showsResults: true,
      memberId: voters[by]!.id,
      options: options.map((value, index) => ({ id: id + index + 1, value })),
      votes: new Map(),
    };
    for (const { id: voter } of voters) {
      // About four in five vote. The map is keyed by voter, so nobody can hold two votes in one
      // poll.
      if (random.chance(0.8)) row.votes.set(voter, random.pick(row.options).id);
    }
    community.polls.push(row);
  };
  // The days count forward to the closing time: 5 keeps this poll open for five more days, while
  // -2 in the next closed it two days ago.
  poll('jar', 'What does the jar buy?', 0, ['A second kettle', 'More clamps', 'A softer chair'], 5);
  poll('sign', 'Which sign?', 6, ['MAKE & INK', 'PRESS HERE', 'Mind the cat'], -2);
}

/**
 * Hangs the bench lines below one existing post as top-level comments and gives some of them
 * replies. The post must already be in the community, since it is found by id and not checked.
 */
function addLongThread(
  { random }: Sampler,
  community: CommunityState,
  writer: PostWriter,
  postId: number,
) {
  const post = community.posts.find(({ id }) => id === postId)!;
  const members = [...community.members.values()].filter(({ state }) => state === 'active');
  // The 42 lines land on 1/60 to 42/60, so later lines get later moments and the value stays below
  // 1.
  const moment = (index: number) => writer.momentAfter(post, (index + 1) / 60);
  posts.benchLines.forEach((line, index) => {
    // Steps of five spread the authors out: positions 1, 6, 11 and so on, wrapped to the number of
    // active members.
    const author = members[(index * 5 + 1) % members.length]!;
    const top = writer.comment(post, author, line, moment(index));
    // The third one starts a conversation of its own.
    const replies = index === 2 ? 13 : Number(random.chance(0.3));
    // Index 2 gets 13 replies, the others one at a chance of 30 percent. Since there are 12
    // remarks, the thirteenth reply repeats the first text.
    for (let reply = 0; reply < replies; reply++) {
      const text = posts.remarks[reply % posts.remarks.length]!;
      // Replies are a tenth of a step apart, so a short conversation stays between its comment and
      // the next one, while the long one runs past it. Passing top makes them replies instead of
      // new top-level comments.
      writer.comment(post, random.pick(members), text, moment(index + reply / 10), top);
    }
  });
}

/**
 * Repeats the 20 short posts until the count is reached. The newest is 14 days old, just behind
 * the oldest written workbench post at 13 days.
 */
function addChatter(sampler: Sampler, writer: PostWriter, space: SpaceRow, count: number) {
  for (let index = 0; index < count; index++) {
    const round = Math.floor(index / posts.chatter.length);
    const [title, text] = posts.chatter[index % posts.chatter.length]!;
    // Keeps titles apart when the list repeats: index 25 is round 1, entry 5, and gets the ending
    // "part 2".
    const shown = round ? `${title}, part ${round + 1}` : title;
    const post = writer.chat(space, shown, text, sampler.ago({ days: 14, hours: index * 5 }));
    // Gives posts 0, 1, 2 and 3 remarks in turn. Index 7 gets three, starting at remark 7, at 1/8,
    // 2/8 and 3/8.
    for (let remark = 0; remark < index % 4; remark++) {
      writer.remark(
        post,
        posts.remarks[(index + remark) % posts.remarks.length]!,
        (remark + 1) / 8,
      );
    }
  }
}

/**
 * Goes round the 12 captions until the count is reached, each post 19 hours older than the one
 * before and the first five hours old.
 */
function addGallery(
  sampler: Sampler,
  community: CommunityState,
  writer: PostWriter,
  space: SpaceRow,
  count: number,
) {
  for (let index = 0; index < count; index++) {
    const [text, ...photos] = posts.galleryCaptions[index % posts.galleryCaptions.length]!;
    // Steps through the regulars by five from the third one, so neighbouring posts rarely share an
    // author and a repeated caption need not.
    const author = sampler.memberNamed(community, regulars[(index * 5 + 2) % regulars.length]!.key);
    writer.images(space, author, text, photos, sampler.ago({ hours: 5 + index * 19 }));
  }
}

/**
 * Joins the written events with generated weekly evenings and stores both the same way. Relative
 * hours become real times here, so the calendar always surrounds the world's present.
 */
function addEvents(
  sampler: Sampler,
  community: CommunityState,
  writer: PostWriter,
  space: SpaceRow,
  weeks: number,
) {
  const { random, world } = sampler;
  const members = [...community.members.values()].filter(({ state }) => state === 'active');
  // One week is 168 hours, so index 0 lies a week back and index 33 lies 34 weeks back. Ben and
  // ana take turns as hosts, ben first.
  const evenings = Array.from({ length: weeks }, (_, index): SampleEvent => ({
    by: index % 2 ? 'ana' : 'ben',
    title: weeklyTitles[index % weeklyTitles.length]!,
    text: 'Doors at seven, soup at eight.',
    in: -168 * (index + 1),
    hours: 3,
    attendees: random.between(6, 40),
    setting: { location_type: 'in_person' },
  }));
  for (const sample of [...makersEvents, ...evenings]) {
    // The default covers events that name nobody, which then give an empty list.
    const named = (keys: string[] = []) =>
      keys.map((key) => sampler.memberNamed(community, key).id);
    const starts = world.now + sample.in * 3_600_000;
    // Missing text skips both replacements and stays undefined. Each placeholder is replaced once,
    // at its first place in the text.
    const fill = (text: string | null | undefined) =>
      text
        ?.replace('{web}', `http://${community.host}`)
        .replace('{media}', `${world.origin}/media`);
    // The computed fields follow the spread on purpose, so the filled addresses win over the raw
    // ones with placeholders.
    const setting: EventSetting = {
      ...sample.setting,
      starts_at: new Date(starts).toISOString(),
      ends_at: new Date(starts + sample.hours * 3_600_000).toISOString(),
      virtual_location_url: fill(sample.setting.virtual_location_url),
      live_stream_recording_url: fill(sample.setting.live_stream_recording_url),
    };
    // Leaves out the first two active members, who can still attend by being named in going.
    const crowd = random.some(members.slice(2), sample.attendees).map(({ id }) => id);
    const author = sampler.memberNamed(community, sample.by);
    // The age puts the post nine days before the start: a start in 26 hours gives about 7.9 days,
    // one 200 hours ago about 17.3. Starts more than eight days ahead would come out below one, so
    // they are held at one day. The set drops anyone who was both named and drawn.
    const post = writer.event(
      space,
      author,
      { ...sample, days: Math.max(1, 9 - sample.in / 24) },
      {
        setting,
        attendeeIds: [...new Set([...named(sample.going), ...crowd])],
        declinedIds: new Set(),
        invitedIds: new Set(named(sample.invited)),
        repeats: sample.repeats,
      },
    );
    // Added after writing, because the checkout address contains the id that the post has just
    // been given.
    if (sample.paywall) {
      const url = `http://${community.host}/checkout/event-${post.id}`;
      post.event!.paywall = { ...sample.paywall, checkout_url: url };
    }
  }
}
