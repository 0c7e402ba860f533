/*
 * Hands the app's requests to the service's fetch within this process and reports the answers as
 * the events that React Native's networking code listens for. The service and the set of running
 * requests belong to the network and outlast each set of modules, while received blobs belong to
 * one set. The running set serves both to cancel requests and to tell whether the network is busy.
 */
import { randomUUID } from 'node:crypto';

import { createApp } from '../../service/app';

type Emit = (event: string, details: unknown) => void;

interface RequestBody {
  string?: string;
  formData?: { fieldName: string; string?: string }[];
}

function toBody({ string, formData }: RequestBody): string | FormData | undefined {
  if (!formData) return string;
  const form = new FormData();
  // Picked files are in no folder here: one byte stands for each.
  for (const part of formData) form.append(part.fieldName, part.string ?? new Blob(['x']));
  return form;
}

/** Stands in for the network: every address leads to a local service in this same process. */
export function createNetwork() {
  const service = createApp();
  const running = new Set<number>();

  /** React Native's modules that speak to the network and keep what came. */
  function createModules(emit: Emit) {
    const received = new Map<string, Buffer>();

    // The app gets only this handle; the bytes stay in the map until it calls release.
    function keep(content: Buffer) {
      const blobId = randomUUID();
      received.set(blobId, content);
      return { blobId, offset: 0, size: content.length };
    }

    async function sendRequest(
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      body: RequestBody,
      responseType: 'text' | 'base64' | 'blob',
    ) {
      running.add(id);
      let failure: string | null = null;
      try {
        // The Request constructor throws when a GET has a body, even an empty string.
        const sent = method === 'GET' ? undefined : toBody(body);
        const response = await service.fetch(new Request(url, { method, headers, body: sent }));
        const content = Buffer.from(await response.arrayBuffer());
        // An abort during the wait has removed the id, and the late answer is dropped without
        // events.
        if (!running.has(id)) return;
        const answer = Object.fromEntries(response.headers);
        emit('didReceiveNetworkResponse', [id, response.status, answer, url]);
        const data =
          responseType === 'blob'
            ? keep(content)
            : content.toString(responseType === 'text' ? 'utf8' : 'base64');
        emit('didReceiveNetworkData', [id, data]);
      } catch (error) {
        // Thrown errors travel as text in the completion event instead of rejecting the call. An
        // answer with status 500 is no such failure: it goes the normal way with its status.
        failure = String(error);
      }
      // delete returns true only if the id was still there, so an aborted request gets no
      // completion event. The id is gone before the event goes out, so isBusy no longer counts
      // this request when listeners run.
      if (running.delete(id)) emit('didCompleteNetworkResponse', [id, failure, false]);
    }

    return {
      Networking: { sendRequest, abortRequest: (id: number) => void running.delete(id) },
      BlobModule: {
        getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' }),
        release: (blobId: string) => void received.delete(blobId),
      },
      FileReaderModule: {
        // The blob must not have been released yet; an unknown id makes the call reject.
        readAsText: async ({ blobId }: { blobId: string }) => received.get(blobId)!.toString(),
        readAsDataURL: async ({ blobId }: { blobId: string }) =>
          `data:;base64,${received.get(blobId)!.toString('base64')}`,
      },
    };
  }

  return {
    createModules,
    isBusy: () => running.size > 0,
    async readOtp(mobileNumber: string): Promise<string> {
      const reply = await service.request(`/control/otp/${mobileNumber}`);
      return (await reply.json()).otp;
    },
  };
}

export type Network = ReturnType<typeof createNetwork>;
