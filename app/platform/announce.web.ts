// A reader says what changes in here. It has to know the place before.
const place = document.createElement('div');
place.ariaLive = 'polite';
place.style.cssText = 'position: absolute; overflow: hidden; width: 1px; height: 1px; clip-path: inset(50%)';
document.body.append(place);

export const announce = (text: string) => place.replaceChildren(text);
