/*
 * Checks settings and a device token kept in Preferences, and web requests against a listener on
 * this machine. The constructor empties Preferences, names the current thread as the main one and
 * sets a clock that stands still, so no request can run into a timeout; Dispose puts the clock and
 * the static state back. Answer replies to one request by echoing what it received, while WaitFor
 * steps the engine and the request until enough answers are in.
 */
using System.Net;
using System.Text;
using Client.Tests.Networking;
using com.stonecrow.common.logging;
using com.stonecrow.common.utils;
using com.stonecrow.extensions;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.entities;
using com.stonecrow.vyr.logging;
using com.stonecrow.vyr.social;
using Engine;

/// <summary>Settings that are kept over runs, and requests over the web.</summary>
[Collection("engine")]
public sealed class StoredSettingsTests : IDisposable
{
    private readonly EngineHost host = EngineHost.Headless();

    public StoredSettingsTests()
    {
        Preferences.DeleteAll();
        VYRDebug.MainThread = System.Threading.Thread.CurrentThread;
        Clock.Source = new StillClock();
    }

    public void Dispose()
    {
        ClientContext.SocialProfile = null;
        VYRDebug.MainThread = null;
        Clock.Source = TimeProvider.System;
        host.Dispose();
    }

    [Fact]
    public void Settings_belong_to_a_player_and_his_server()
    {
        // Without a social profile there is no owner to keep the value for, so it is dropped and
        // reading gives the default.
        Utils.SaveUserLocalData("k", 1);
        Assert.Equal(7, Utils.GetUserLocalData("k", 7));
        ClientContext.SocialProfile = new SCSocialProfileCache(new SocialProfileExt { UserId = "u1" });
        ClientContext.ZoneID = 3;
        Utils.SaveUserLocalData("k", 5);
        Utils.SaveUserLocalData("k", "text");
        // Numbers are kept per player and zone, texts per player alone. That is why the text is
        // still found in zone 4 while the number falls back to 7.
        Assert.Equal((5, "text"), (Preferences.GetInt("u1|3|k"), Preferences.GetString("u1|k")));
        ClientContext.ZoneID = 4;
        Assert.Equal(7, Utils.GetUserLocalData("k", 7));
        Assert.Equal("text", Utils.GetUserLocalData("k", ""));
    }

    [Fact]
    public void Whole_records_are_kept()
    {
        PlayerPrefsUtils.SerializeToPrefKeyXml("list", new List<string> { "a", "b" });
        Assert.True(PlayerPrefsUtils.DeserializeFromPrefKeyXml("list", out List<string>? list));
        Assert.Equal(["a", "b"], list);
        Preferences.SetString("list", "<broken");
        // Text that cannot be read gives false and null instead of an exception.
        Assert.False(PlayerPrefsUtils.DeserializeFromPrefKeyXml("list", out list));
        Assert.Null(list);
        PlayerPrefsUtils.DeletePrefKey("list");
        Assert.False(Preferences.Has("list"));
    }

    [Fact]
    public void The_device_keeps_its_token()
    {
        SCSystemInfo.Initialize();
        var token = SCSystemInfo.DeviceToken;
        Assert.Matches("^[0-9a-f]{32}$", token);
        // The second start must find the stored token rather than make a new one.
        SCSystemInfo.Initialize();
        Assert.Equal(token, SCSystemInfo.DeviceToken);
        Assert.Equal((0, ""), (SCSystemInfo.SDKLevel, SCSystemInfo.OSVersion));
        // Reads the property twice: the id must not be made anew at each read.
        Assert.Equal(SCSystemInfo.GameSessionId, SCSystemInfo.GameSessionId);
    }

    [Fact]
    public void A_post_tells_its_answer_once()
    {
        using var server = new HttpListener();
        server.Prefixes.Add(ConnectorRig.Url(""));
        server.Start();
        // Accepts a single request, so it is called again before the next one is sent.
        server.BeginGetContext(Answer, server);
        var answers = new List<string>();
        using var post = new EasyHttpPost(ConnectorRig.Url("ok"), "{\"ä\":1}", (text, _) => answers.Add(text), (error, _) => answers.Add("failed " + error));
        WaitFor(post, answers, 1);
        // The answer is already in, and a further Update must not report it a second time.
        post.Update();
        Assert.Equal(["POST application/json {\"ä\":1}"], answers);

        server.BeginGetContext(Answer, server);
        // The same object serves for a second request. Its failure callback disposes it, and the
        // using does so again at the end, so Dispose must bear being called twice.
        post.Init(ConnectorRig.Url("missing"), "", (text, _) => answers.Add(text), (error, self) => { answers.Add(error); self.Dispose(); });
        WaitFor(post, answers, 2);
        Assert.Equal("HTTP/1.1 404 Not Found", answers[1]);
    }

    [Fact]
    public void Requests_carry_their_headers()
    {
        using var server = new HttpListener();
        server.Prefixes.Add(ConnectorRig.Url(""));
        server.Start();
        server.BeginGetContext(Answer, server);
        using var request = WWWExtensions.Create(ConnectorRig.Url("ok"), new WWWPostData(Encoding.UTF8.GetBytes("a=1"), new() { ["X-Kind"] = "k" }), true);
        Assert.True(TestClient.WaitUntil(() =>
        {
            host.Step();
            return request.isDoneWithTimeCheck();
        }));
        // The content type was not given with the headers, yet the server receives the one for
        // form data beside X-Kind.
        Assert.Equal("POST application/x-www-form-urlencoded k a=1", request.Text);
        request.DisposeThreaded();
    }

    private void WaitFor(EasyHttpPost post, List<string> answers, int count) => Assert.True(TestClient.WaitUntil(() =>
    {
        // The step and the Update both belong in the loop: the test has to drive engine and
        // request itself while it waits.
        host.Step();
        post.Update();
        return answers.Count == count;
    }));

    /// <summary>
    /// Runs as the listener's callback, apart from the waiting test, and gets the listener through
    /// the state object.
    /// </summary>
    private static void Answer(IAsyncResult result)
    {
        var context = ((HttpListener)result.AsyncState!).EndGetContext(result);
        var request = context.Request;
        using var reader = new System.IO.StreamReader(request.InputStream);
        // A missing header is null and is left out below, so a post without X-Kind comes back as
        // method, content type and body.
        string?[] parts = [request.HttpMethod, request.ContentType, request.Headers["X-Kind"], reader.ReadToEnd()];
        // Paths other than /ok give 404, which is how a test asks for a failure.
        context.Response.StatusCode = request.Url!.AbsolutePath == "/ok" ? 200 : 404;
        context.Response.Close(Encoding.UTF8.GetBytes(string.Join(' ', parts.Where(part => part != null))), false);
    }
}
