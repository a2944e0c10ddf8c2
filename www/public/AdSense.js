// Stands in for the script of whoever shows video ads on the older page: there are none, and so each is over at once.
globalThis.initAd = () => {};
globalThis.playAds = () => adIsOver();
