import { HtmlWebView } from '../../../app/components/WebView/HtmlWebView';
import { WEBVIEW_TYPE } from '../../../app/services/constants/content';
import { Shown } from '../Shown';

const article = `
<p>After <b>total knee replacement</b>, most patients can <a id="web" href="https://example.com/trial?id=1">walk on the first day</a>
when the block spares the quadriceps. See also the <a id="scene" href="app:/courseDetail/abc">course</a>
and the <a id="picture" href="https://example.com/Block.JPG">picture</a>, or <a id="nowhere" href="">nothing</a>.</p>
<table><tr><th>Block</th><th>Patients</th></tr><tr><td>Adductor canal</td><td>64</td></tr></table>
<video src="https://example.com/media/video/block.mp4" autoplay></video>
<div class="customAudio"><button class="controlBtn"></button><div class="audioBarContainer">
<div class="times"><span>0:12</span><span>2:40</span></div>
<div class="audioProgress"><div class="currentProgress"></div></div></div></div>
<p class="author"><span>Author: Chen Wei</span></p><p class="source"><span>Source: Pain Medicine</span></p>
<p class="copyright"><span>All rights reserved</span></p>
<script>try { parent.localStorage.length; document.title = 'inside'; parent.document.title = 'broken into'; } catch (error) { document.title = 'shut off'; }</script>`;

export default function RichText() {
  return Object.values(WEBVIEW_TYPE).map((type) => (
    <Shown key={type} as={type}>
      <HtmlWebView
        type={type}
        htmlContent={
          type === WEBVIEW_TYPE.ARTICLE
            ? article
            : '<p>Take one tablet twice a day, with a glass of water. <a href="https://example.com">More</a></p>'
        }
      />
    </Shown>
  ));
}
