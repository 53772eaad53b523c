/*
 * Checks that `stripHtml` turns block ends into line breaks, keeps at most one empty line and
 * writes out entities.
 */
import { stripHtml } from "./plain-text";

test.each([
  ["paragraphs and line breaks stay apart", "<p>One<br/>two</p><p>three</p>", "One\ntwo\nthree"],
  ["no more than one empty line", "<ul><li>One</li></ul><div></div>\n<p>two</p>", "One\n\ntwo"],
  ["signs are written out, and make no tags", "a&nbsp;&lt;b&gt; &amp; &quot;c&quot;", 'a <b> & "c"'],
])("%s", (_why, html, text) => {
  expect(stripHtml(html)).toBe(text);
});
