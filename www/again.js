// When the page's own code can't be had, there is a button that tries again: so this stands alone, and comes first.
const offer = () => document.body.classList.add('failed');
addEventListener('error', event => event.target.tagName === 'SCRIPT' && offer(), true);
// What hangs says nothing. While something comes, its progress puts the button away at once.
setInterval(() => preloader_wynna.hidden || offer(), 40_000);
// While the server is gone, the browser's error page would take the place of the game.
const reload = ({ ok }) => ok && location.reload();
addEventListener('click', event => event.target.id === 'again' && fetch(location.href, { cache: 'no-store' }).then(reload, () => {}));
