export const isUrlPaywall = (url: string) => url.includes('/checkout/');

export const isUrlLiveStream = (url: string) => url.includes('/live/');
