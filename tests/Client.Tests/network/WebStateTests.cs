/*
 * Tests the states that work over HTTP: the check for internet access, the loading of the server
 * address file and a request with a JSON answer. The pages come from the rig, where a test adds,
 * replaces or removes them by name while a state is running. As with the connection states,
 * callbacks write to a list of outcomes, and rig.Run goes on until one has come. Request is the
 * smallest state that can be made from the abstract HTTP one.
 */
using com.stonecrow.common.network;
using com.stonecrow.common.resources;
using com.stonecrow.ember.network;
using com.stonecrow.extensions;
using com.stonecrow.vyr.config;
using com.stonecrow.vyr.gui;

namespace Client.Tests.Networking;

[Collection("engine")]
public sealed class WebStateTests : IDisposable
{
    private readonly ConnectorRig rig = new();
    private readonly List<string> outcomes = [];

    public void Dispose() => rig.Dispose();

    [Theory]
    [InlineData(CheckerType.Generate204, "204", true)]
    [InlineData(CheckerType.Generate204, "200", false)]
    [InlineData(CheckerType.Generate204, "404", false)]
    [InlineData(CheckerType.Blank, "200", true)]
    [InlineData(CheckerType.Blank, "hotel", false)]
    public void Only_the_right_answer_proves_the_internet(CheckerType type, string page, bool isExpected)
    {
        rig.Pages["hotel"] = "Please pay for the internet.";
        using var checker = new InternetConnectionChecker(type, ConnectorRig.Url(page));
        bool? verdict = null;
        checker.Completed += isConnected => verdict = isConnected;
        checker.SendRequest();
        checker.Update();
        // The answer can't be there yet, and the checker must not give a verdict before it is.
        Assert.Null(verdict);
        rig.Run(() => checker.IsDone);
        // The verdict is given from Update and not when the answer arrives, so one more call is
        // needed.
        checker.Update();
        Assert.Equal((isExpected, isExpected), (verdict, checker.IsConnected));
    }

    [Fact]
    public void The_player_hears_when_the_internet_is_away()
    {
        rig.Add(new CSCheckInternetAvailable(result => outcomes.Add(result.ToString())));
        rig.Run(() => outcomes.Count > 0);
        Assert.Equal(["AlreadyAvailable"], outcomes);

        // This page doesn't pass as proof of the internet, so the state goes on to ask the player.
        ClientConfiguration.ConnectivityCheckUrl = ConnectorRig.Url("200");
        rig.Add(new CSCheckInternetAvailable(result => outcomes.Add(result.ToString())));
        rig.Run(() => rig.Connector.WaitingText != "");
        Assert.Equal("Unknown string (1903)\nCSCode: LoadingResourceFailed", rig.Connector.WaitingText);
        // The page is added while the dialog is open, so the attempt after Ok finds it and the
        // state reports a restored connection.
        rig.Pages["gs.xml"] = "<gs/>";
        rig.Connector.DialogWindow.ButtonClick(GUIDialogWindowResult.Ok);
        rig.Run(() => outcomes.Count > 1);
        Assert.Equal("AvailabilityRestored", outcomes[1]);
    }

    /// <summary>
    /// Places are tried in order until one has good content. If none has, the last failure decides:
    /// "missing broken" ends with bad content, "broken missing" with troubles. An HTML page is
    /// taken for the work of an internet provider, and an empty list fails at once.
    /// </summary>
    [Theory]
    [InlineData("missing broken good", "good from good")]
    [InlineData("good missing", "good from good")]
    [InlineData("missing broken", "LoadingResourceBadContent")]
    [InlineData("broken missing", "LoadingResourceTroubles")]
    [InlineData("page", "InternetProviderReplaceResource")]
    [InlineData("", "Failed")]
    public void The_server_address_file_comes_from_the_first_good_place(string pages, string outcome)
    {
        rig.Pages["good"] = "good";
        rig.Pages["broken"] = "broken";
        rig.Pages["page"] = "<!DOCTYPE html><html></html>";
        var urls = pages.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(ConnectorRig.Url).ToArray();
        LoadAddresses(urls);
        Assert.Equal([outcome], outcomes);
        if (outcome == "good from good")
        {
            Assert.Equal("good", Engine.Preferences.GetString("GsXml"));
            // With all pages gone, only the stored copy can give the same outcome, the address it
            // came from included.
            rig.Pages.Clear();
            LoadAddresses(urls);
            Assert.Equal([outcome, outcome], outcomes);
        }
    }

    /// <summary>
    /// The outer "answer" must be a boolean: false is a refusal, while a missing one or "yes" makes
    /// the whole answer bad. Only with true does the message reach ProcessResponse, which may still
    /// reject it.
    /// </summary>
    [Theory]
    [InlineData("""{"answer":true,"message":"{\"ip\":\"h\"}"}""", "{\"ip\":\"h\"}")]
    [InlineData("""{"answer":true,"message":"bad"}""", "BadResource Success")]
    [InlineData("""{"answer":false}""", "Denied Success")]
    [InlineData("""{"message":"m"}""", "BadServerAnswer Success")]
    [InlineData("""{"answer":"yes","message":"m"}""", "BadServerAnswer Success")]
    [InlineData("text", "BadServerAnswer Success")]
    [InlineData("", "BadServerAnswer Success")]
    [InlineData(null, "LoadingResourceFailed ResourceNotFound")]
    public void A_request_has_one_outcome(string? answer, string outcome)
    {
        // Null leaves the page out, so that the loading itself fails; an empty page is loaded but
        // can't be read as an answer.
        if (answer != null)
            rig.Pages["login"] = answer;
        rig.Add(new Request(ConnectorRig.Url("login"), outcomes));
        rig.Run(() => outcomes.Count > 0);
        Assert.Equal([outcome], outcomes);
    }

    [Theory]
    [InlineData("HTTP/1.1 404 Not Found", WWWResourceDownloadingResult.ResourceNotFound)]
    [InlineData("HTTP/1.1 503 Service Unavailable", WWWResourceDownloadingResult.ServerUnavailable)]
    [InlineData("Cannot resolve destination host", WWWResourceDownloadingResult.DnsError)]
    [InlineData("Request timeout", WWWResourceDownloadingResult.MinorError)]
    [InlineData("Unknown Error", WWWResourceDownloadingResult.Unknown)]
    public void Failures_are_told_apart(string text, WWWResourceDownloadingResult result) =>
        Assert.Equal(result, AbstractWWWResourceLoader.ConvertDownloadingFailedReason(text));

    private void LoadAddresses(string[] urls)
    {
        // Earlier outcomes stay in the list, so the wait is for one more than there were.
        var count = outcomes.Count;
        rig.Add(new CSGSXMLLoader(
            urls, 5000, Test, (data, url) => outcomes.Add(data + " from " + url[ConnectorRig.Url("").Length..]), (error, _) => outcomes.Add(error.ToString())));
        rig.Run(() => outcomes.Count > count);

        // Hands out the content in any case, but only "good" is accepted. The cast to string makes
        // == compare the text and not the references.
        static bool Test(string content, string url, out object? data) => (data = content) as string == "good";
    }

    private sealed class Request(string url, List<string> outcomes)
        : CSHttpSendRequestAndReceiveResponse(url, url, (error, result) => outcomes.Add(error + " " + result))
    {
        public override void OnNetworkEvent(NetworkEventType eventType)
        {
        }

        public override void OnApplicationEvent(ApplicationEvent appEvent)
        {
        }

        protected override RequestInfo GetRequestInfo() => new(new WWWPostData([1, 2]), 2);

        /// <summary>
        /// The action in the third place runs on success and notes the message itself; a rejected
        /// message has none and is reported through the constructor's callback.
        /// </summary>
        protected override ResponseResult ProcessResponse(string message) => message == "bad"
            ? new ResponseResult(ConnectorStateErrors.BadResource, message, null)
            : new ResponseResult(ConnectorStateErrors.Success, message, () => outcomes.Add(message));
    }
}
