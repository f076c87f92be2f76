'use strict';
// What moves, and the player's hands.

const money = amount => amount.toFixed(2);
const factor = at => at < 10000 ? (at / 100).toFixed(2) : String(Math.floor(at / 100));
const hand = { over: null, down: null };
let drift = 0, shownBalance = 0, lastFrame;

// The view draws back as the ship climbs, so that it never leaves the sky.
function course() {
  const gain = Math.max(1e-4, Math.exp(GROWTH * game.flown) - 1);
  const across = 780 * (1 - Math.exp(-game.flown / 3.4)), up = 250 * gain / Math.hypot(gain, 1.1), perGain = up / gain;
  const place = share => [MAST.x + across * share, MAST.y - perGain * ((1 + gain) ** share - 1)];
  const slope = Math.atan2(perGain * (1 + gain) * Math.log(1 + gain), across + 60);
  return { place, perGain, angle: -.42 * Math.tanh(slope / .42) };
}

function drawHeights({ perGain }, alpha) {
  for (const mark of [1.5, 2, 3, 5, 10, 20, 50, 100, 200, 500, 1000]) {
    const up = perGain * (mark - 1), seen = alpha * clamp((up - 34) / 5) * clamp((345 - up) / 5);
    if (!seen) continue;
    box(700, MAST.y - up, 504, .7, faded(GOLD300, .3 * seen));
    write(mark + '×', 1212, MAST.y - up, '600 13px Montserrat', faded(GOLD100, seen), 0, 'left');
  }
}

function drawWake({ place }, colour, alpha) {
  const points = [];
  times(33, i => points.push(...place(i / 32)));
  g.globalAlpha = alpha;
  shape(...points, points[64], MAST.y);
  fill(faded(colour, .13));
  g.fillStyle = faded(colour, .4);
  for (let i = 4; i < 66; i += 2) g.fillRect(points[i] - .5, points[i + 1], 1, MAST.y - points[i + 1]);
  box(MAST.x, MAST.y, points[64] - MAST.x + .5, 1, faded(colour, .6));
  line(...points);
  stroke(faded(colour, .22), 9);
  stroke(colour, 3);
  if (game.takenAt) {
    const [x, y] = place(Math.min(1, Math.log(game.takenAt / 100) / (GROWTH * game.flown || 1)));
    diamond(x, y, 8);
    fill('#0F8A45');
    stroke(GOLD50, 1.6);
  }
  g.globalAlpha = 1;
}

function drawSparks(x, y, angle) {
  times(12, i => {
    const age = (drift * .9 + i / 12) % 1, [sx, sy] = polar(x, y, -112 - 150 * age, angle + .2 * Math.sin(i * 5.3) * age);
    star(sx, sy, 7 * (1 - age));
    fill(faded(GOLD50, (1 - age) * clamp(game.flown - .5)));
  });
}

function drawWreck(x, y, t) {
  if (t < 1.1) put('burst', x, y, clamp(2.2 - 2 * t), t * .3, .3 + .75 * easeOut(t * 2));
  seed = 77;
  times(30, i => {
    const [sx, sy] = polar(x + 130 * (scatter() - .5), y, (40 + 170 * scatter()) * easeOut(t / 1.6), TURN * scatter());
    const r = 5 + 9 * scatter(), spin = i + t * (2 + i % 4), fall = sy + 46 * t * t;
    shape(...polar(sx, fall, r, spin), ...polar(sx, fall, r / 3, spin + 2), ...polar(sx, fall, r * .7, spin + 3.6));
    fill(faded([GOLD50, GOLD300, GOLD500, '#F0485C'][i % 4], 2 - t));
  });
}

// In equal cells, so that it stands still while it counts.
function drawMultiplier(ink, alpha) {
  const signs = [...factor(game.at), '×'], width = sign => sign === '.' ? 17 : sign === '×' ? 28 : 44;
  let x = MOON.x - signs.reduce((sum, sign) => sum + width(sign), 0) / 2;
  for (const sign of signs) {
    put(ink + sign, x + width(sign) / 2, MOON.y - 4, alpha);
    x += width(sign);
  }
}

function drawSky() {
  const { phase, since } = game, way = course(), crashed = phase === 'crashed';
  const shown = phase === 'moored' ? 0 : phase === 'casting off' ? clamp(since / .3) : crashed ? clamp((AFTERMATH - since) / .3) : 1;
  for (const [x, y, speed] of [[200, 196, 14], [900, 160, 20], [1140, 330, 32], [760, 440, 46]]) {
    const at = 1380 - (1380 - x + drift * speed) % 1410;
    put('cloud', at, y, y < 400 ? .9 * clamp((Math.abs(at - MOON.x) - 150) / 110) : .9);
  }
  if (phase === 'moored') {
    put('title', MOON.x, MOON.y, clamp(since / .4));
    put('keys', 1010, 262, clamp(since / .4));
  } else {
    drawHeights(way, shown);
    drawWake(way, crashed ? '#F0485C' : GOLD300, shown);
    drawMultiplier(crashed ? 'ruby' : 'gilt', shown);
    write(crashed ? 'CRASHED' : 'MULTIPLIER', MOON.x, MOON.y + 54, '600 14px Montserrat', faded(crashed ? LOST : GOLD300, shown), 3);
  }
  const [tipX, tipY] = way.place(1), ahead = easeOut(game.flown / 2);
  const [x, y] = polar(tipX, tipY - 38 * (1 - ahead), 112 * ahead, way.angle);
  if (crashed) return drawWreck(x, y, since);
  if (phase === 'flying') drawSparks(x, y, way.angle);
  put('ship', x, y, phase === 'moored' ? clamp(since / .4) : 1, way.angle + .014 * Math.sin(2.2 * game.flown));
}

function drawAccount() {
  write(game.balance === null ? '–' : money(shownBalance), 16, 41, '700 28px Cinzel', GILT, 1, 'left');
  write(String(game.bet), 204, 41, '700 28px Cinzel', GILT, 1, 'left');
  write(money(game.paid), 316, 41, `700 ${game.paid < 1000 ? 28 : game.paid < 100000 ? 22 : 18}px Cinzel`, GILT, 0, 'left');
}

function sign() {
  if (game.phase === 'moored') return game.balance === null || canBet() ? 'PLACE YOUR BET' : 'NOT ENOUGH CHIPS';
  return game.takenAt ? '' : { 'casting off': 'CASTING OFF', flying: 'CLIMBING', crashed: 'THE SHIP IS LOST' }[game.phase];
}

function drawSign() {
  if (sign()) return write(sign(), 640, 44, '700 18px Cinzel', GILT, 5);
  write(`YOU WON AT ${factor(game.takenAt)}×`, 640, 20, CAPTION, WON, 2);
  write(money(game.paid), 640, 52, '700 36px Cinzel', GILT, 1);
}

function drawResults() {
  [...game.results].reverse().forEach((at, age) => {
    const y = age ? 561 - 32 * age : 568, half = age ? 13 : 19;
    cut(21, y - half, 46, 2 * half, 5);
    fill(at < 200 ? '#2E2D34' : at < 1000 ? '#1D4C8C' : down(y - half, y + half, FOIL));
    stroke(age ? faded(WHITE, .16) : GOLD300, age ? 1 : 1.5);
    write(factor(at), 44, y, '600 13px Montserrat', at < 1000 ? WHITE : ON_GOLD);
  });
}

function drawTray() {
  const chosen = STAKES.indexOf(game.stake), open = game.phase === 'moored';
  STAKES.forEach((stake, i) => i === chosen || put('chip' + i, chipX(i), open && hand.over === stake ? 664 : 666, open ? 1 : .4));
  put('chosen' + chosen, chipX(chosen), 666);
}

const worth = () => game.phase === 'moored' ? 0 : game.takenAt ? game.paid : game.phase === 'crashed' ? 0 : game.bet * game.at / 100;

function drawTicket() {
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
  words.forEach((word, i) => write(word, MAIN.x, y + 23 * i - 10 * (words.length - 1), `900 ${words[1] ? 21 : 27}px Cinzel`, ON_GOLD, 1));
}

function drawLeave() {
  put('leave', 1196, hand.down === 'leave' ? 8 : 7);
  cut(1196, 7, 68, 44, 7);
  fill(faded(GOLD300, hand.over === 'leave' ? .14 : 0));
}

// No two overlap. Each is painted anew, inside its clip, only when what it shows has changed.
const parts = [
  { box: [95, 103, 1162, 482], draw: drawSky, shows: () => game.phase === 'moored' ? Math.min(game.since, .4) : game.phase + game.since },
  { box: [8, 26, 440, 32], draw: drawAccount, shows: () => `${game.balance} ${shownBalance} ${game.bet} ${game.paid}` },
  { box: [460, 8, 360, 70], draw: drawSign, shows: sign },
  { box: [1188, 0, 92, 60], draw: drawLeave, shows: () => `${hand.over} ${hand.down}` },
  { box: [18, 92, 52, 498], draw: drawResults, shows: () => game.results },
  { box: [4, 620, 552, 98], draw: drawTray, shows: () => `${game.stake} ${game.phase} ${hand.over}` },
  { box: [566, 638, 540, 60], draw: drawTicket, shows: () => `${game.stake} ${game.phase} ${game.takenAt || game.at}` },
  { box: [1140, 600, 120, 120], draw: drawMainButton, shows: () => `${game.phase} ${canBet()} ${canCashOut()} ${hand.over} ${hand.down}` },
];

function repaint(part) {
  const shows = part.shows();
  if (shows === part.shown) return;
  part.shown = shows;
  apart(() => {
    g.beginPath();
    g.rect(...part.box.map(length => Math.round(length * density)));
    g.clip();
    put('table', 0, 0);
    g.scale(density, density);
    part.draw();
  });
}

function fit() {
  screen.width = Math.min(1920, Math.round(screen.clientWidth * devicePixelRatio));
  screen.height = Math.round(screen.width * 9 / 16);
  density = screen.width / 1280;
  bakeAll();
  g = screen.getContext('2d', { alpha: false });
  put('table', 0, 0);
  for (const part of parts) part.shown = undefined;
}

function frame(now) {
  // A stall must not cost the player the moment to cash out.
  const seconds = Math.min(.25, (now - (lastFrame ?? now)) / 1000), gap = game.balance - shownBalance;
  lastFrame = now;
  advance(seconds);
  if (game.phase === 'flying') drift += seconds;
  shownBalance = Math.abs(gap) < .5 || !game.bet ? game.balance ?? 0 : shownBalance + gap * clamp(10 * seconds);
  parts.forEach(repaint);
  requestAnimationFrame(frame);
}

function under(event) {
  const x = event.offsetX * 1280 / screen.clientWidth, y = event.offsetY * 1280 / screen.clientWidth;
  if (Math.hypot(x - MAIN.x, y - MAIN.y) < 58) return 'main';
  if (x >= 1196 && x <= 1264 && y >= 7 && y <= 51) return 'leave';
  return STAKES.find((_, i) => Math.hypot(x - chipX(i), y - 666) < 32) ?? null;
}

screen.addEventListener('pointermove', event => { hand.over = under(event); });
screen.addEventListener('pointerleave', () => { hand.over = hand.down = null; });
screen.addEventListener('pointerdown', event => {
  if (event.button) return;
  hand.down = under(event);
  if (hand.down === 'main') act();
  else if (hand.down !== 'leave') choose(hand.down);
});
screen.addEventListener('pointerup', event => {
  if (hand.down === 'leave' && under(event) === 'leave') leave();
  hand.down = null;
});
addEventListener('keydown', event => {
  const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
  if (step) choose(STAKES[STAKES.indexOf(game.stake) + step]);
  else if ((event.key === ' ' || event.key === 'Enter') && !event.repeat) act();
});

const faces = ['700 9px Cinzel', '900 9px Cinzel', '600 9px Montserrat', '800 9px Montserrat'];
Promise.allSettled(faces.map(face => document.fonts.load(face))).then(() => requestAnimationFrame(now => {
  fit();
  addEventListener('resize', fit);
  frame(now);
}));
