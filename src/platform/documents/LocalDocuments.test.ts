import { MemoryTextStore } from '../textStore/MemoryTextStore';
import { LocalDocuments } from './LocalDocuments';

test('a collection lists its own documents in the order of their ids, and leaves out what no longer reads', async () => {
  const texts = new MemoryTextStore();
  const documents = new LocalDocuments(texts);
  for (const id of [30, 10, 20]) await documents.set(`survey/anna/submissions/${id}`, { id, nothing: undefined });
  await documents.set('survey/anna/submissions/10/notes/1', { id: 'deeper' });
  await documents.set('survey/annabel/submissions/5', { id: 'of another user' });
  for (const [id, damage] of Object.entries({ 15: '{"id"', 16: 'null', 17: '[1]', 18: '"text"' })) {
    await texts.set(`survey/anna/submissions/${id}`, damage);
    expect(await documents.get(`survey/anna/submissions/${id}`)).toBeUndefined();
  }
  expect([...(await documents.list('survey/anna/submissions'))]).toEqual([
    ['10', { id: 10 }],
    ['20', { id: 20 }],
    ['30', { id: 30 }],
  ]);

  await documents.delete('survey/anna/submissions/10');
  expect(await documents.get('survey/anna/submissions/10')).toBeUndefined();
});
