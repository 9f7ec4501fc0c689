export const base64EncodedDataFromDataURI = (dataUri: string): [data: string, mimeType: string] => [
  dataUri.slice(dataUri.indexOf(',') + 1),
  /:([^;,]*)/.exec(dataUri)?.[1] ?? '',
];
