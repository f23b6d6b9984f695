/** The browser's bundler takes them. */
declare module '*.css';
