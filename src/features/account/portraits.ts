/** People and creatures whom one can meet here, for the screens that come before the first real character. */
export const PORTRAITS = [
  require('@assets/login/portrait-1.webp'),
  require('@assets/login/portrait-2.webp'),
  require('@assets/login/portrait-3.webp'),
  require('@assets/login/portrait-4.webp'),
  require('@assets/login/portrait-5.webp'),
  require('@assets/login/portrait-6.webp'),
  require('@assets/login/portrait-7.webp'),
  require('@assets/login/portrait-8.webp'),
  require('@assets/login/portrait-9.webp'),
  require('@assets/login/portrait-10.webp'),
  require('@assets/login/portrait-11.webp'),
  require('@assets/login/portrait-12.webp'),
] as number[];
