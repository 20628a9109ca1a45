const picture = (width: number, height: number, drawing: string) => ({
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${drawing}</svg>`,
  )}`,
});

export const landscape = picture(
  1200,
  600,
  '<rect width="1200" height="600" fill="#9ec5ff"/><circle cx="900" cy="170" r="80" fill="#ffe08a"/><path d="M0 600 350 200 700 600z" fill="#5b7bb5"/><path d="M450 600 800 300 1200 600z" fill="#41619b"/>',
);

export const portrait = picture(
  200,
  200,
  '<rect width="200" height="200" fill="#f4c9a8"/><circle cx="100" cy="80" r="40" fill="#7a4b2f"/><path d="M20 200a80 80 0 0 1 160 0z" fill="#2f6f73"/>',
);
