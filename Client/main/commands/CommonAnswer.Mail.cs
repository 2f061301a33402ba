/*
 * Passes the server's answers about mails, notices and players' states on to the mail manager, the
 * notices and the mail page. AddMailHandlers registers plain answers through AddOnSuccess. The two
 * commands that fetch a mail's goods go through AddFetch, which marks the mails as fetched, shows
 * the reward and clears the manager's running fetch when something fails.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.commands;

// Answers for the message centre.
public sealed partial class CommonAnswer
{
    private static NewMailManager Mail => ClientContext.NewMailManager;

    private static void AddMailHandlers()
    {
        AddOnSuccess("DELETE_ALL_MAIL", _ => Mail.OnRemoveAllMailOstrel());
        AddOnSuccess("READ_MAIL", _ => { });
        // Here mailId has to be an array, while FETCH_ONE_MAIL reads a single number under the
        // same name.
        AddOnSuccess("DELETE_ONE_MAIL", result => Mail.OnRemoveOneMialOstrel(JsonNode.Parse(result)!["mailId"]!.AsArray()));
        AddOnSuccess("GETMAILLIST", GETMAILLIST);
        AddOnSuccess("SEND_NOTICE", GETNotice);
        AddOnSuccess("PROFILE_STATUS_REQ", PROFILE_STATUS_REQ);
        AddFetch("RECEIVEMAIL", OnCommonAnswerReceiveMail);
        AddFetch("FETCH_ONE_MAIL", FETCH_ONE_MAIL);
    }

    private static void GETMAILLIST(string result) => Mail.ReceiveOstrelMails(JsonNode.Parse(result)!["mails"]!.AsArray());

    private static void GETNotice(string result) => NoticeUtils.AddNewNotice(JsonNode.Parse(result)!);

    private static void PROFILE_STATUS_REQ(string result)
    {
        var states = new Dictionary<int, int>();
        // If a profile is listed twice, its last state counts.
        foreach (var player in ((object[])AsMap(Parse(result))["content"]!).Select(AsMap))
            states[(int)player["profile"]!] = (int)player["state"]!;
        if (!GUICustomWindow.isInRoom(ClientContext.ActiveProfile!.Profile.Id) && Screen.GUIDispatcher.NewMailWindow.IsAlive(out var page))
            page.ReceivePlayersStatus(states);
    }

    /// <summary>Whoever fetches all mails in a row goes on, also after a failure.</summary>
    private static void AddFetch(string command, Action<JsonNode> markFetched) => RegisterNewCommand(command, (result, error) =>
    {
        if (!string.IsNullOrEmpty(error))
        {
            Refuse(command, error);
            Mail.ClearFastFish();
            return;
        }
        try
        {
            var answer = JsonNode.Parse(result)!;
            markFetched(answer);
            // OneFetchFinish goes along as a callback. The mails are marked before the reward is
            // shown.
            Screen.CommonReward.Show(answer["goods"], Mail.OneFetchFinish);
        }
        catch
        {
            // Reached when parsing, marking or showing throws. The rethrow keeps the exception and
            // its stack trace for the caller.
            Mail.ClearFastFish();
            throw;
        }
    });

    private static void OnCommonAnswerReceiveMail(JsonNode answer)
    {
        // Ids may come as numbers or as text; null and whatever isn't a whole number are skipped,
        // and the rest still count.
        foreach (var item in answer["ids"]!.AsArray())
            if (int.TryParse(item?.ToString(), out var id))
                Mail.OnMailFetchComplete(id, false);
    }

    private static void FETCH_ONE_MAIL(JsonNode answer)
    {
        ClientContext.friendGift = answer.Number("friendGift");
        Mail.OnMailFetchComplete(answer.Number("mailId"), true);
    }
}
