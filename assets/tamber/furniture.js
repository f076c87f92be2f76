'use strict';
// What the rails and the strip show.

const money = amount => amount.toFixed(2);
/**
 * Takes whole hundredths: 250 gives "2.50", and from 100.00 on the fraction is cut, not rounded,
 * so 12399 gives "123" and no multiplier shows higher than it is.
 */
const factor = at => at < 10000 ? (at / 100).toFixed(2) : String(Math.floor(at / 100));
/**
 * Each holds 'main', 'leave', a stake's amount or null, as under() returns it.
 */
const hand = { over: null, down: null };
let shownBalance = 0;

// As at the tables: a long amount shrinks, and PAID is visible only while there is an amount.
function drawAccount() {
  // With room for 9 characters, up to 9 are set at 28px, 10 or 11 at 22px and longer ones at 16px.
  const amount = (text, x, room) =>
    write(text, x, 40, `700 ${text.length <= room ? 28 : text.length <= room * 1.3 ? 22 : 16}px Cinzel`, GILT, 1, 'left');
  amount(game.balance === null ? '–' : money(shownBalance), 16, 9);
  amount(String(game.bet), 184, 6);
  if (!game.paid) return;
  write('PAID', 300, 19, CAPTION, GOLD500, 2, 'left');
  amount(money(game.paid), 300, 7);
}

/**
 * Empty from the cash-out until the ship is moored again, even through the crash, and drawSign
 * takes that as its cue to show the win. A balance that is still null counts as enough.
 */
function sign() {
  if (game.phase === 'moored') return game.balance === null || canBet() ? 'PLACE YOUR BETS' : 'NOT ENOUGH CHIPS';
  return game.takenAt ? '' : { 'casting off': 'CASTING OFF', flying: 'CLIMBING', crashed: 'THE SHIP IS LOST' }[game.phase];
}

function widthOf(text, font, spacing) {
  Object.assign(g, { font, letterSpacing: spacing + 'px' });
  return g.measureText(text).width;
}

function drawSign() {
  if (!sign()) return drawWin();
  const font = '700 18px Cinzel', half = widthOf(sign(), font, 5) / 2;
  write(sign(), 640, 46, font, GOLD500, 5);
  box(508, 65.5, 264, 1, along(508, 0, 772, 0, [0, faded(GOLD500, 0), .5, GOLD300, 1, faded(GOLD500, 0)]));
  for (const [x, y, r] of [[640, 66, 4.5], [622 - half, 46, 3.5], [658 + half, 46, 3.5]]) {
    diamond(x, y, r);
    fill(down(y - r, y + r, FOIL));
  }
}

function drawWin() {
  const [words, figures] = ['600 16px Montserrat', `700 ${game.paid < 100000 ? 36 : 28}px Cinzel`], won = money(game.paid);
  // Caption, gap and figures are centred as one block: if before is 104 and the figures take 96,
  // the block starts at 540 and the figures at 644.
  const before = widthOf('YOU WON', words, 2) + 14, left = 640 - (before + widthOf(won, figures, 1)) / 2;
  put('glow', 640, 46);
  write('YOU WON', left, 50, words, GOLD100, 2, 'left');
  write(won, left + before, 46, figures, GILT, 1, 'left');
}

function drawResults() {
  times(RESULTS_KEPT, age => {
    // Age 0 is the newest result, larger and at the bottom. Age 1 sits at 529 and age 14 at 113.
    // Until enough rounds are played, at() gives undefined and the slot is drawn empty.
    const at = game.results.at(-1 - age), y = age ? 561 - 32 * age : 568, half = age ? 13 : 19;
    cut(21, y - half, 46, 2 * half, 5);
    if (!at) return drawEmptyResult(y);
    fill(at < 200 ? '#2E2D34' : at < 1000 ? '#1D4C8C' : down(y - half, y + half, FOIL));
    stroke(age ? faded(WHITE, .16) : GOLD300, age ? 1 : 1.5);
    write(factor(at), 44, y, '600 13px Montserrat', at < 1000 ? WHITE : ON_GOLD);
  });
}

function drawEmptyResult(y) {
  fill(faded(BLACK, .35));
  stroke(down(y - 13, y + 13, [0, faded(BLACK, .4), 1, faded(GOLD300, .3)]), 1);
  diamond(44, y, 2.6);
  fill(faded(GOLD700, .7));
}

function drawTray() {
  const chosen = STAKES.indexOf(game.stake), open = game.phase === 'moored';
  // The chosen chip is left out here and put last, so that its larger picture lies over its
  // neighbours.
  STAKES.forEach((stake, i) => i === chosen || put('chip' + i, chipX(i), open && hand.over === stake ? 664 : 666, open ? 1 : .4));
  put('chosen' + chosen, chipX(chosen), 666);
}

/**
 * A stake of 10 at 250 is worth 25. Once cashed out, the amount stays fixed while the ship flies
 * on. Zero makes the ticket show a dash.
 */
const worth = () => game.phase === 'moored' ? 0 : game.takenAt ? game.paid : game.phase === 'crashed' ? 0 : game.bet * game.at / 100;

function drawTicket() {
  // takenAt keeps its value until the next bet, so the phase must be checked too, or a moored ship
  // would show the last round's cash-out.
  const taken = game.takenAt && game.phase !== 'moored';
  const columns = [
    [640, 'STAKE', String(game.stake)], [808, 'MULTIPLIER', factor(taken ? game.takenAt : game.at)],
    [1004, taken ? 'CASHED OUT' : 'CASH OUT FOR', worth() ? money(worth()) : '–']];
  for (const [x, caption, value] of columns) {
    write(caption, x, 651, CAPTION, caption === 'CASHED OUT' ? WON : GOLD500, 2);
    write(value, x, 678, '700 28px Cinzel', GILT, 1);
  }
}

function drawMainButton() {
  const ready = canBet() || canCashOut(), y = MAIN.y + (ready && hand.down === 'main' ? 1 : 0);
  const words = game.phase === 'moored' || game.phase === 'crashed' ? ['BET'] : ['CASH', 'OUT'];
  put('main', MAIN.x, y);
  disc(MAIN.x, y, 50);
  fill(!ready ? faded(BLACK, .6) : hand.down === 'main' ? faded(BLACK, .15) : faded(WHITE, hand.over === 'main' ? .16 : 0));
  // A single word sits at y, two words at y - 10 and y + 13.
  words.forEach((word, i) => write(word, MAIN.x, y + 23 * i - 10 * (words.length - 1), `900 ${words[1] ? 21 : 27}px Cinzel`, ON_GOLD, 1));
}

function drawLeave() {
  put('leave', 1196, hand.down === 'leave' ? 8 : 7);
  cut(1196, 7, 68, 44, 7);
  fill(faded(GOLD300, hand.over === 'leave' ? .14 : 0));
}
