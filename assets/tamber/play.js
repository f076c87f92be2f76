'use strict';
// Frames, and the player's input.

let lastFrame;

// No two overlap. Each is repainted, inside its clip, only when its content has changed.
const parts = [
  { box: [95, 103, 1162, 482], draw: drawSky, shows: () => game.phase === 'moored' ? Math.min(game.since, .4) : game.phase + game.since },
  { box: [8, 8, 432, 50], draw: drawAccount, shows: () => `${game.balance} ${shownBalance} ${game.bet} ${game.paid}` },
  { box: [460, 4, 360, 78], draw: drawSign, shows: sign },
  { box: [1188, 0, 92, 60], draw: drawLeave, shows: () => `${hand.over} ${hand.down}` },
  { box: [18, 92, 52, 498], draw: drawResults, shows: () => game.results },
  { box: [4, 620, 552, 98], draw: drawTray, shows: () => `${game.stake} ${game.phase} ${hand.over}` },
  { box: [566, 638, 540, 60], draw: drawTicket, shows: () => `${game.stake} ${game.phase} ${game.takenAt || game.at} ${game.paid}` },
  { box: [1140, 600, 120, 120], draw: drawMainButton, shows: () => `${game.phase} ${canBet()} ${canCashOut()} ${hand.over} ${hand.down}` },
];

function repaint(part) {
  const shows = part.shows();
  // Compared by identity. For the results this works because crash() builds a new array; pushing
  // into the old one would leave the strip unpainted.
  if (shows === part.shown) return;
  part.shown = shows;
  apart(() => {
    g.beginPath();
    // The clip is set in whole canvas pixels, before the scale, so that its edges don't cut
    // through a pixel.
    g.rect(...part.box.map(length => Math.round(length * density)));
    g.clip();
    put('table', 0, 0);
    g.scale(density, density);
    part.draw();
  });
}

/**
 * Fixes the canvas size first, since the density follows from it and the pictures are baked for
 * that density. A page width of 1280 at a pixel ratio of 2 is capped at 1920, a density of 1.5.
 */
function fit() {
  screen.width = Math.min(1920, Math.round(screen.clientWidth * devicePixelRatio));
  screen.height = Math.round(screen.width * 9 / 16);
  density = screen.width / 1280;
  bakeAll();
  g = screen.getContext('2d', { alpha: false });
  put('table', 0, 0);
  // Resizing wipes the canvas, so each part must forget what it showed and paint again.
  for (const part of parts) part.shown = undefined;
}

function frame(now) {
  // A stall must not cost the player the moment to cash out.
  const seconds = Math.min(.25, (now - (lastFrame ?? now)) / 1000), gap = game.balance - shownBalance;
  lastFrame = now;
  advance(seconds);
  if (game.phase === 'flying') drift += seconds;
  // Runs towards the balance by about a sixth of the gap per frame at 60 frames a second, and
  // jumps when less than .5 is missing or no bet is on.
  shownBalance = Math.abs(gap) < .5 || !game.bet ? game.balance ?? 0 : shownBalance + gap * clamp(10 * seconds);
  parts.forEach(repaint);
  requestAnimationFrame(frame);
}

function under(event) {
  // Both axes are divided by the width, because the canvas is 16:9 and one scale serves both.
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
  // The main button acts on the press, so a cash-out doesn't wait for the release.
  if (hand.down === 'main') act();
  else if (hand.down !== 'leave') choose(hand.down);
});
screen.addEventListener('pointerup', event => {
  // Leaving needs press and release on the button; sliding off before letting go cancels it.
  if (hand.down === 'leave' && under(event) === 'leave') leave();
  hand.down = null;
});
addEventListener('keydown', event => {
  const step = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
  // Past either end the lookup gives undefined, which choose() ignores.
  if (step) choose(STAKES[STAKES.indexOf(game.stake) + step]);
  else if ((event.key === ' ' || event.key === 'Enter') && !event.repeat) act();
});

const faces = ['700 9px Cinzel', '900 9px Cinzel', '600 9px Montserrat', '800 9px Montserrat'];
// Text is baked into the pictures, so the fonts must be there before fit(). allSettled lets the
// game start even if one fails to load.
Promise.allSettled(faces.map(face => document.fonts.load(face))).then(() => requestAnimationFrame(now => {
  fit();
  addEventListener('resize', fit);
  frame(now);
}));
