/*
 * Serves a community's polls: reading one by its sgid, voting, taking a vote back and listing who
 * chose an option. The votes sit in each poll's `votes` map, from member id to option id, and the
 * routes change that map in place, so the next reading shows a new vote at once. Reading ends in
 * `draw`, which decides for the asking member whether the counts per option are included.
 */
import { memberSummary } from '../answers/members';
import type { Api, MemberCall } from '../server/api';
import { page } from '../server/paging';
import { found, invalid } from '../server/refusal';
import type { PollRow } from '../world/types';

export function pollRoutes({ member: routes }: Api) {
  const find = ({ community, params }: MemberCall) =>
    found(community.polls.find(({ id }) => String(id) === params.pollId));

  routes.get('/v3/community/:communityId/polls/sgid/:sgid', (call) =>
    draw(call, found(call.community.polls.find(({ sgid }) => sgid === call.params.sgid))),
  );
  const response = '/v3/community/:communityId/polls/:pollId/poll_response';
  routes.post(response, (call) => {
    const poll = find(call);
    const optionId = Number(call.body.poll_option_id);
    // Both sides are compared as text, which gives the order in time as long as `closesAt` has the
    // same ISO form as `toISOString`. A poll without `closesAt` stays open.
    if (poll.closesAt && poll.closesAt < new Date().toISOString()) {
      throw invalid('This poll has ended.');
    }
    // The result is dropped: this only checks that the option belongs to this poll, and it has to
    // come before the vote is stored. A missing option id becomes NaN, which equals no id.
    found(poll.options.find(({ id }) => id === optionId));
    // The map is keyed by member, so voting again replaces the earlier vote and `votes.size` stays
    // the number of voters.
    poll.votes.set(call.member.id, optionId);
  });
  routes.delete(response, (call) => {
    find(call).votes.delete(call.member.id);
  });
  routes.get('/v3/community/:communityId/polls/:pollId/poll_responses', (call) => {
    const voters = [...find(call).votes].filter(
      ([, optionId]) => String(optionId) === call.query.poll_option_id,
    );
    return page(voters, call.query, ([id]) => ({ id, community_member: memberSummary(call, id) }));
  });
}

/** Who has neither voted nor made the poll sees the results once it has ended. */
function draw({ member }: MemberCall, poll: PollRow) {
  const total = poll.votes.size;
  const isClosed = Boolean(poll.closesAt && poll.closesAt < new Date().toISOString());
  const ownVote = poll.votes.get(member.id);
  // Compared with undefined, not tested for truth, so that an option id of 0 would still count as
  // a vote.
  const showsResults = isClosed || poll.memberId === member.id || ownVote !== undefined;
  return {
    id: poll.id,
    title: poll.title,
    closes_at: poll.closesAt,
    allow_members_to_view_results: poll.showsResults,
    community_member_id: poll.memberId,
    community_member_response_option_id: ownVote ?? null,
    poll_options: poll.options,
    results: {
      total_responses: total,
      ...(showsResults && {
        detailed_results: poll.options.map(({ id }) => {
          const responses = [...poll.votes.values()].filter((vote) => vote === id).length;
          // Not rounded: 1 of 3 votes gives 33.33…. Without votes it is 0, since 0 / 0 would be
          // NaN.
          const percentage = total ? (responses / total) * 100 : 0;
          return { poll_option_id: id, percentage, responses };
        }),
      }),
    },
  };
}
