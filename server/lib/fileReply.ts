/** A file to download. "attachment" keeps the browser from showing an uploaded file as a page of ours. */
export const fileReply = (
  bytes: Uint8Array<ArrayBuffer> | ReadableStream | string,
  type: string,
  name: string,
) =>
  new Response(bytes, {
    headers: {
      'content-type': type,
      'content-disposition': `attachment; filename*=UTF-8''${encodeURIComponent(name)}`,
    },
  })
