/*
 * Serves the sign-up, profile and account forms and takes what they post. The scripts hand their
 * form to `sendForm`, which posts JSON to one of the two POST routes here, and on success they
 * call a hook of `webview` so that the app learns of it. Sign-up puts a person and a member into
 * the request's world; the profile route fills in a member and makes it active. `communityOf`
 * settles which community a request is about, for these routes and for the other page modules that
 * import it.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';

import { found, invalid } from '../server/refusal';
import { memberOf, personByEmail } from '../world/lookup';
import { joinOpenSpaces, newMember } from '../world/membership';
import type { Member, Person, World } from '../world/types';
import { escapeHtml, sendPage, type Page } from './html';
import { visitorOf } from './webSession';

/**
 * Because `bringsWebview` is false, this page does not create `window.webview`, so the script
 * tests for it before each hook. The route itself refuses only an address that is already a
 * member's, which is why a failure uncovers the login hint instead of printing the message.
 */
const signUp: Page = {
  title: 'Sign up',
  bringsWebview: false,
  body: `<div id="back-link-container"><a href="/">Back</a></div>
    <h1>Create your account</h1>
    <form><label for="name">Name</label><input id="name" name="name" required autocomplete="name">
    <label for="email">E-mail</label><input id="email" name="email" type="email" required>
    <button>Sign up</button></form>
    <p id="existing" hidden>This address has an account already.
      <a id="existing-account-error-link" href="/">Log in instead</a></p>
    <p id="login-link-container" class="soft">Been here before? <a href="/">Log in</a></p>`,
  script: `
    sendForm(document.querySelector('form'), '/pages/sign-up', function (isDone, answer, fields) {
      if (isDone) return window.webview && webview.accountCreatedCallback({ email: fields.email });
      document.getElementById('existing').hidden = false;
      if (window.webview) webview.handleEmailAlreadyExistsError();
    });`,
};

/**
 * The typed e-mail tells the route whose profile this is. There is no `bio` field, so the member's
 * present one stays.
 */
const profile: Page = {
  title: 'Your profile',
  body: `<div id="back-link-container"><a href="/">Back</a></div>
    <h1>Complete your profile</h1>
    <form><label for="email">E-mail</label>
    <input id="email" name="email" type="email" data-testid="user_email" required>
    <label for="name">Name</label><input id="name" name="name" required>
    <label for="headline">Headline</label><input id="headline" name="headline">
    <button>Save</button></form><p id="problem" role="alert"></p>`,
  script: `
    sendForm(document.querySelector('form'), '/pages/profile', function (isDone, answer, fields) {
      if (isDone) webview.accountCreatedCallback({ email: fields.email });
      else document.getElementById('problem').textContent = answer.message;
    });`,
};

/**
 * The stored texts stand inside quoted attributes, so each goes through `escapeHtml`; a bare
 * quotation mark in a headline would otherwise end its value. The form sends no e-mail, which
 * makes the profile route turn to `visitorOf`.
 */
const account = ({ name, headline, bio }: Member): Page => ({
  title: 'Your account',
  body: `<h1>Your profile</h1>
    <form><label for="name">Name</label><input id="name" name="name" required value="${escapeHtml(name)}">
    <label for="headline">Headline</label><input id="headline" name="headline" value="${escapeHtml(headline)}">
    <label for="bio">About you</label><input id="bio" name="bio" value="${escapeHtml(bio)}">
    <button>Save</button></form><p id="problem" role="alert"></p>
    <button id="close">Close</button>`,
  script: `
    webview.setAppearance = function (scheme) {
      document.documentElement.style.colorScheme = scheme;
    };
    document.getElementById('close').onclick = function () { webview.onCloseMemberProfileModal(); };
    sendForm(document.querySelector('form'), '/pages/profile', function (isDone, answer) {
      if (isDone) webview.onProfileInfoSaved();
      else document.getElementById('problem').textContent = answer.message;
    });`,
});

type Fields = { email?: string; name: string; headline?: string; bio?: string };

export function accountPages(app: FastifyInstance) {
  app.get('/sign_up', (_request, reply) => sendPage(reply, signUp));
  app.get('/settings/profile', (_request, reply) => sendPage(reply, profile));

  app.get('/account', (request, reply) => {
    const member = found(memberOf(communityOf(request), found(visitorOf(request)).id));
    return sendPage(reply, account(member));
  });

  app.post('/pages/sign-up', async (request) => {
    const { world } = request;
    const { email = '', name } = request.body as Fields;
    const community = communityOf(request);
    // Somebody may come back, or be a member of another community.
    const known = personByEmail(world, email);
    // Being known is not enough for a refusal: somebody from another community passes and becomes
    // a member here too.
    if (known && memberOf(community, known.id)) {
      throw invalid('This address has an account already.');
    }
    // A known person keeps their id, e-mail and public uid, and `newPerson` runs only when nobody
    // was found. `name` comes after the spread, so the name just typed wins over the stored one.
    newMember(world, community, { ...(known ?? newPerson(world, email, name)), name });
    return {};
  });

  app.post('/pages/profile', async (request) => {
    const { email = '', name, headline, bio } = request.body as Fields;
    // An address that finds somebody goes before the visitor; the visitor counts only when the
    // lookup gives nothing.
    const person = personByEmail(request.world, email) ?? visitorOf(request);
    if (!person) throw invalid('We could not find a user with this email address.');
    const community = communityOf(request);
    const member = found(memberOf(community, person.id));
    // This has to come before the state is set to active below, as the check reads the old state.
    // A member who is active already and saves again does not go through the joining a second
    // time.
    if (member.state !== 'active') joinOpenSpaces(request.world, community, member);
    // A missing headline is emptied, while a missing bio keeps its old value, since only some of
    // the forms have that field.
    Object.assign(member, {
      name,
      headline: headline ?? '',
      bio: bio ?? member.bio,
      state: 'active',
    });
    return {};
  });
}

/**
 * The id is the list's length plus one: with 12 people the next gets id 13 and the public uid
 * `u13new`. That stays unique only while people are appended and none are removed. The e-mail is
 * stored trimmed and in lower case.
 */
function newPerson(world: World, email: string, name: string): Person {
  const id = world.people.length + 1;
  const person = { id, email: email.trim().toLowerCase(), name, publicUid: `u${id}new` };
  world.people.push(person);
  return person;
}

/** The community whose sub-host was asked, else the first one. */
export const communityOf = ({ world, subHost }: FastifyRequest) =>
  world.communities.find(({ slug }) => slug === subHost) ?? world.communities[0]!;
