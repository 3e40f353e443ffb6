// What the page needs in a browser: keys and a plain mouse in place of fingers, and its language.
export {};
