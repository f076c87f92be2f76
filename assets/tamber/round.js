'use strict';
// The round. Multipliers are whole hundredths.

const STAKES = [2, 5, 10, 50, 100, 200, 500, 1000];
const RETURN = 97, CEILING = 100000, GROWTH = 0.14, HASTE = 4, CAST_OFF = 0.6, AFTERMATH = 2.4, RESULTS_KEPT = 15;

const game = { phase: 'moored', since: 0, flown: 0, at: 100, limit: 0, stake: 10, bet: 0, paid: 0, takenAt: 0, balance: null, results: [] };
const outbox = ['qel://ready'];

window.updateBalance = balance => { game.balance = balance; };

// The ship reaches k with a probability of 97 / k, so every strategy returns 97%. Below 100 it never leaves the mast.
const limitFor = word => Math.min(CEILING, Math.floor(RETURN * 2 ** 32 / (word + 1)));
const canBet = () => game.phase === 'moored' && game.balance >= game.stake;
const canCashOut = () => game.phase === 'flying' && !game.takenAt;
const enter = phase => Object.assign(game, { phase, since: 0 });

function bet() {
  const limit = limitFor(crypto.getRandomValues(new Uint32Array(1))[0]);
  Object.assign(enter('casting off'), { limit, bet: game.stake, paid: 0, takenAt: 0 });
  outbox.push(`qel://bet?amount=${game.bet}`);
}

// Pays the multiplier that the player last saw.
function cashOut() {
  Object.assign(game, { takenAt: game.at, paid: game.bet * game.at / 100 });
  outbox.push(`qel://cashout?win=${game.paid.toFixed(2)}`);
}

function act() {
  if (canCashOut()) cashOut();
  else if (canBet()) bet();
}

function choose(stake) {
  if (stake && game.phase === 'moored') game.stake = stake;
}

function leave() {
  if (game.phase === 'casting off') takeOff();
  if (canCashOut()) cashOut();
  outbox.push('qel://exit');
}

function takeOff() {
  if (game.limit < 100) crash();
  else enter('flying');
}

function fly(seconds) {
  game.flown += seconds * (game.takenAt ? HASTE : 1);
  const reached = Math.floor(100 * Math.exp(GROWTH * game.flown));
  game.at = Math.min(reached, game.limit);
  if (game.at === CEILING && !game.takenAt) cashOut();
  if (reached > game.limit) crash();
}

function crash() {
  enter('crashed').results = [...game.results.slice(1 - RESULTS_KEPT), game.at];
}

function advance(seconds) {
  game.since += seconds;
  if (game.phase === 'flying') fly(seconds);
  else if (game.phase === 'casting off' && game.since >= CAST_OFF) takeOff();
  else if (game.phase === 'crashed' && game.since >= AFTERMATH) Object.assign(enter('moored'), { flown: 0, at: 100, bet: 0 });
  // One per frame: of several navigations in a row, a browser keeps only the last.
  if (outbox.length) location.href = outbox.shift();
}
