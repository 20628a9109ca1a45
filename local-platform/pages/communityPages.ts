/*
 * Serves the pages that a community shows in the app's frames, such as a live room or a checkout,
 * and takes the payment. Live and checkout addresses belong to the app as well, so `framed`
 * decides for each request whether to draw the page or to pass it to `webApp`. The checkout page
 * and the pay route both ask `saleOf` about the same path, so what is shown and what is granted
 * come from one lookup. The page scripts report the end of a step through hooks of `webview`.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

import { found, invalid } from '../server/refusal';
import type { WebApp } from '../server/webApp';
import { memberOf } from '../world/lookup';
import { joinSpace } from '../world/membership';
import type { CommunityState } from '../world/types';
import { communityOf } from './accountPages';
import { escapeHtml, sendPage, type Page } from './html';
import { visitorOf } from './webSession';

/**
 * The result is finished HTML with the name already escaped, so pages insert it as it is. A
 * request without a visitor still gets a line, not a refusal.
 */
const greeting = (request: FastifyRequest) => {
  const visitor = visitorOf(request);
  const text = visitor ? `Signed in as ${escapeHtml(visitor.name)}` : 'Not signed in';
  return `<p class="soft" data-testid="visitor">${text}</p>`;
};

/** The app opens these paths itself; only a frame gets the page. */
const isFramed = (request: FastifyRequest) => request.headers['sec-fetch-dest'] !== 'document';

export function communityPages(app: FastifyInstance, webApp: WebApp) {
  // Turns a drawing function into a route handler. A request without the `sec-fetch-dest` header
  // counts as framed and gets the drawn page; only a top-level navigation goes to the app.
  const framed =
    (draw: (request: FastifyRequest) => Page) => (request: FastifyRequest, reply: FastifyReply) =>
      isFramed(request) ? sendPage(reply, draw(request)) : webApp.page(request, reply);

  app.get('/live/:name', framed(livePage));
  app.get('/checkout/:path', framed(checkoutPage));
  app.get('/paywalls/checkout/confirmations/:id', (_request, reply) =>
    sendPage(reply, { title: 'Thank you', body: '<h1>Thank you!</h1><p>Your place is safe.</p>' }),
  );
  // The button sends nothing to the server; it only tells the app through the hook. The route is
  // not wrapped in `framed`, so a top-level visit gets this page as well.
  app.get('/cta/:name', (request, reply) =>
    sendPage(reply, {
      title: 'Ask for a tour',
      body: `<h1>Ask for a tour</h1>${greeting(request)}
        <p>Twenty minutes, three rooms, one coffee.</p><button id="ask">Yes, please</button>`,
      script: `document.getElementById('ask').onclick = function () { webview.ctaSuccessful(); };`,
    }),
  );

  // Visitor, membership and sale are all settled before anything is changed, so a refused payment
  // leaves the community as it was. The answer's `isEvent` tells the checkout script which hook to
  // call.
  app.post('/pages/pay', async (request) => {
    const visitor = visitorOf(request);
    if (!visitor) throw invalid('Sign in to pay.');
    const community = communityOf(request);
    const member = found(memberOf(community, visitor.id));
    const { path } = request.body as { path: string };
    const { event, space } = saleOf(community, path);
    event?.buyerIds.add(member.id);
    // `attendeeIds` is a list, so without this check a second payment would enter the member
    // twice. Newcomers go to the front.
    if (event && !event.attendeeIds.includes(member.id)) event.attendeeIds.unshift(member.id);
    if (space) joinSpace(request.world, community, space, member);
    return { isEvent: Boolean(event) };
  });
}

/**
 * The address may hold a room's id or its name in lower case with hyphens: "Harbour Walk" is found
 * under `harbour-walk`.
 */
function livePage(request: FastifyRequest): Page {
  const community = communityOf(request);
  const { name: asked } = request.params as { name: string };
  const room = community.liveRooms.find(
    ({ id, name }) => String(id) === asked || name.toLowerCase().replaceAll(' ', '-') === asked,
  );
  // Without a matching room the page is still drawn, with a title made from the address:
  // `quiet-hour` becomes "quiet hour". This text comes from the request, so it is escaped below
  // like any other.
  const name = room?.name ?? asked.replaceAll('-', ' ');
  return {
    title: name,
    body: `<header><a href="/">${escapeHtml(community.name)}</a></header>
      <h1>${escapeHtml(name)}</h1>${greeting(request)}
      <video src="${request.world.origin}/media/videos/harbour-walk.mp4" autoplay muted loop playsinline></video>
      <article>23 people are watching.</article><button id="leave">Leave</button>`,
    script: `document.getElementById('leave').onclick = function () { webview.onEndLiveStream(); };`,
  };
}

/**
 * `amount` counts hundredths of the currency: 1250 with the code USD gives "$12.50".
 */
const price = (amount: number, code: string) =>
  new Intl.NumberFormat('en', { style: 'currency', currency: code }).format(amount / 100);

/** What a checkout address sells: a plan of a locked space, or an event's ticket. */
function saleOf(community: CommunityState, path: string) {
  // `event-7` means the post with id 7. If that post has no event with a paywall, the search goes
  // on among the spaces' plans.
  const post = community.posts.find(({ id }) => path === `event-${id}`);
  if (post?.event?.paywall) {
    const { amount, currency_code: code } = post.event.paywall;
    return { name: post.displayTitle, price: price(amount, code), event: post.event };
  }
  // The first plan with this checkout path wins, in the order of spaces and their blocks. A space
  // without lock screen blocks is passed over.
  for (const space of community.spaces) {
    for (const block of space.lock_screen_blocks ?? []) {
      if (block.type !== 'paywalls') continue;
      const plan = block.data.paywalls.find((one) => one.checkout_path === path);
      if (!plan) continue;
      // A plan without an amount is shown with a price of zero.
      const { amount = 0 } = plan.web_paywall_price;
      return { name: plan.display_name, price: price(amount, plan.currency.code), space };
    }
  }
  // Ending in `throw` keeps `undefined` out of the return type, so neither caller has to handle a
  // path that sells nothing.
  throw found(null);
}

/**
 * The hidden field makes `sendForm` post the `path` that the pay route reads. The page is drawn
 * for a visitor who is not signed in, too; paying then fails and the refusal's message appears
 * under the form. After a plan is paid, the hook is called before the page moves on, because the
 * move ends this script.
 */
function checkoutPage(request: FastifyRequest): Page {
  const { path } = request.params as { path: string };
  const sale = saleOf(communityOf(request), path);
  // `JSON.stringify` turns the address into a quoted literal for the script: the token `ab12`
  // yields `"/pages/pay?token=ab12"`. Without a visitor the token is left empty.
  const address = JSON.stringify(`/pages/pay?token=${visitorOf(request) ? tokenOf(request) : ''}`);
  return {
    title: 'Checkout',
    body: `<div id="back-link-container"><a href="/">Back</a></div>
      <h1>${escapeHtml(sale.name)}</h1>${greeting(request)}
      <article><strong>${sale.price}</strong></article>
      <form><input type="hidden" name="path" value="${escapeHtml(path)}">
      <button>Pay ${sale.price}</button></form><p id="problem" role="alert"></p>
      <p id="login-link-container" class="soft"><a href="/">Log in</a></p>`,
    script: `
      sendForm(document.querySelector('form'), ${address}, function (isDone, answer) {
        if (!isDone) document.getElementById('problem').textContent = answer.message;
        else if (answer.isEvent) webview.onEventPurchaseEnded();
        else {
          webview.paymentSuccessful();
          location.href = '/paywalls/checkout/confirmations/1';
        }
      });`,
  };
}

/** Only letters and digits, so that it can stand in a script. */
const tokenOf = ({ query }: FastifyRequest) =>
  /^\w*$/.exec((query as { token?: string }).token ?? '')?.[0] ?? '';

/** What a frame shows at any other address of a community. */
export function otherPage(request: FastifyRequest): Page {
  const { name } = communityOf(request);
  return {
    title: name,
    body: `<h1>${escapeHtml(name)}</h1>${greeting(request)}<p>${escapeHtml(request.url)}</p>`,
  };
}
