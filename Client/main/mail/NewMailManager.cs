using System.Text.Json;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main;

/// <summary>
/// Keeps the player's mails. Those of the game come over the connection, those of the operator from a service on the web, whose
/// requests are signed and encrypted with what the login brought. Which of the latter were read is kept on this machine.
/// </summary>
public sealed class NewMailManager
{
    private const int Version = 101, MostFetches = 100, MostFriendGifts = 4;
    private const string FlowLog = "trevik_game_mail_vyr";
    private const string DeletedText = "删除邮件成功";

    private static readonly JsonSerializerOptions withFields = new() { IncludeFields = true };

    private readonly List<EasyHttpPost> m_posts = [];
    private readonly HashSet<int> m_listTrevikMailReadFlag = [];

    /// <summary>Those that the server has been asked to delete.</summary>
    private readonly HashSet<MailInfo> m_leaving = [];
    private List<MailInfo> m_TrevikMailData = [], m_OstrelMailData = [];
    private Action? m_onMailListCompleted, m_OnMailFastFetch;

    /// <summary>Whose goods the server has been asked for.</summary>
    private MailInfo? m_claimed;
    private int m_fastFetchCount;

    private enum MailDeed { Listed = 1, Opened, Claimed }

    public string MailUrl { get; private set; } = "";
    public string GameID { get; private set; } = "";
    public string Key { get; private set; } = "";
    public string Secret { get; private set; } = "";

    /// <summary>Unread ones first, then announcements, then the newest.</summary>
    public List<MailInfo> Mails =>
        [.. m_TrevikMailData.Concat(m_OstrelMailData).OrderBy(mail => mail.GetReadFlag()).ThenByDescending(mail => mail.IsNotice()).ThenByDescending(mail => mail.startTime)];

    private static string RoleId => ClientContext.ActiveProfile!.Profile.Id.ToString();

    private static string ReadFlagKey => ClientConfiguration.Instance.PrefKeys.MailReadFlag + "|" + RoleId;

    /// <summary>At each login. The mails of whoever played before are nothing to this player.</summary>
    public void Initialize(string mailUrl, string gameId, string key, string secret)
    {
        (MailUrl, GameID, Key, Secret) = (mailUrl, gameId, key, secret);
        (m_TrevikMailData, m_OstrelMailData, m_OnMailFastFetch, m_fastFetchCount) = ([], [], null, 0);
        m_posts.Clear();
        m_leaving.Clear();
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        for (int i = m_posts.Count - 1; i >= 0; i--)
            m_posts[i].Update();
    }

    /// <summary>Asks for both lists. The listener is told of every change until <see cref="RemoveMailCall"/>.</summary>
    public void GetMailsRequest(Action? onMailListCompleted = null)
    {
        m_onMailListCompleted = onMailListCompleted ?? m_onMailListCompleted;
        Module.GETMAILLIST();
        Post("get", null, ReceiveTrevikMails);
    }

    public void RemoveMailCall() => m_onMailListCompleted = null;

    public void ReceiveOstrelMails(JsonArray mails)
    {
        m_OstrelMailData = mails.Deserialize<List<MailInfo>>(withFields)!;
        m_OstrelMailData.ForEach(mail => mail.isOstrel = true);
        Receive(m_OstrelMailData);
    }

    public MailInfo? GetMail(int mailId, bool isOstrel) => (isOstrel ? m_OstrelMailData : m_TrevikMailData).Find(mail => mail.id == mailId);

    public int GetUnreadMailCount() => m_TrevikMailData.Concat(m_OstrelMailData).Count(mail => !mail.GetReadFlag());

    public void Open(MailInfo mail)
    {
        Log(mail, MailDeed.Opened);
        if (!mail.GetReadFlag())
            MarkRead(mail);
    }

    /// <summary>Asks for the goods, once for a double click. The mail counts as claimed when the server says so.</summary>
    public void FetchOneMail(MailInfo mail)
    {
        if (m_claimed == mail)
            return;
        m_claimed = mail;
        Log(mail, MailDeed.Claimed);
        if (mail.isOstrel)
            Module.FETCH_ONE_MAIL(mail.id);
        else
            Module.Send("RECEIVEMAIL", ("mailId", mail.id));
    }

    public void OnMailFetchComplete(int mailId, bool isOstrel)
    {
        m_claimed = null;
        if (GetMail(mailId, isOstrel) is not { } mail)
            return;
        mail.status = MailInfo.Claimed;
        EventManager.Dispath(EventID.ReceiveMailGift, new() { ["id"] = mailId, ["isostrel"] = isOstrel });
        EventManager.Dispath(EventID.MAILREDUPDATE);
    }

    /// <summary>Claims all goods, one mail after another; the next one when the window with the last goods is closed.</summary>
    public void FastFetch(Action onMailFastFetchComplete)
    {
        m_OnMailFastFetch = onMailFastFetchComplete;
        var next = m_TrevikMailData.Concat(m_OstrelMailData)
            .FirstOrDefault(mail => mail.HasOpenGifts && !(mail.reason == Reason.FriendGift && ClientContext.friendGift > MostFriendGifts));
        if (next == null || ++m_fastFetchCount > MostFetches)
        {
            ClearFastFish();
            return;
        }
        FetchOneMail(next);
        MarkRead(next);
    }

    public void OneFetchFinish()
    {
        if (m_OnMailFastFetch != null)
            FastFetch(m_OnMailFastFetch);
    }

    /// <summary>Ends the claiming of all goods, after a refusal too: nothing more would come.</summary>
    public void ClearFastFish()
    {
        var onComplete = m_OnMailFastFetch;
        (m_OnMailFastFetch, m_fastFetchCount, m_claimed) = (null, 0, null);
        onComplete?.Invoke();
    }

    public void RemoveOneMailRequest(MailInfo mail)
    {
        if (!m_leaving.Add(mail))
            return;
        if (mail.isOstrel)
            Module.DELETE_ONE_MAIL(new JsonArray(mail.id));
        else
            Post("remove", mail.id, _ => OnRemoved(mail), () => m_leaving.Remove(mail));
    }

    public void OnRemoveOneMialOstrel(JsonArray mailIds)
    {
        foreach (var id in mailIds)
        {
            if (GetMail((int)id!, isOstrel: true) is { } mail)
                OnRemoved(mail);
        }
    }

    /// <summary>Deletes all mails, also those with goods to claim. Only scripts ask for that.</summary>
    public void RemoveAllMailRequest()
    {
        Module.DELETE_ALL_MAIL();
        Post("removeAll", null, _ => OnRemoved(m_TrevikMailData));
    }

    public void OnRemoveAllMailOstrel() => OnRemoved(m_OstrelMailData);

    public void FastDelete() => Mails.FindAll(mail => mail.IsDone).ForEach(RemoveOneMailRequest);

    public void DeleAllOutTimeMail() => Mails.FindAll(mail => mail.GetDay() > MailAge.Most).ForEach(RemoveOneMailRequest);

    private static void Log(MailInfo mail, MailDeed deed) =>
        TrevikUtil.TrevikEvent(FlowLog, string.Join('|', mail.mailType, mail.id, mail.title, mail.GetAttachmentIds(), (int)deed, mail.GetDay()));

    private void ReceiveTrevikMails(string answer)
    {
        var parsed = JsonNode.Parse(answer)!;
        if ((int)parsed["status"]! != 0)
        {
            SCDebug.Error("NewMailManager::The mail service has refused the list");
            return;
        }
        LoadTrevikMailReadFlag();
        m_TrevikMailData = [.. parsed["data"]!.AsArray().Select(entry =>
        {
            var mail = entry.Deserialize<MailInfo>(withFields)!;
            mail.extra = entry!["params"]?.ToString() ?? "";
            mail.readFlag = m_listTrevikMailReadFlag.Contains(mail.id);
            return mail;
        })];
        Receive(m_TrevikMailData);
    }

    private void Receive(List<MailInfo> mails)
    {
        m_leaving.RemoveWhere(mail => !m_TrevikMailData.Contains(mail) && !m_OstrelMailData.Contains(mail));
        mails.FindAll(mail => !mail.isOstrel || !mail.readFlag).ForEach(mail => Log(mail, MailDeed.Listed));
        Announce();
    }

    private void OnRemoved(List<MailInfo> mails) => mails.ToList().ForEach(OnRemoved);

    /// <summary>By its number: the list may have come anew since the request.</summary>
    private void OnRemoved(MailInfo mail)
    {
        m_leaving.Remove(mail);
        (mail.isOstrel ? m_OstrelMailData : m_TrevikMailData).RemoveAll(listed => listed.id == mail.id);
        if (m_leaving.Count == 0 && m_onMailListCompleted != null)
            MainUI.Say(FixedTexts.Get(DeletedText));
        Announce();
    }

    private void Announce()
    {
        m_onMailListCompleted?.Invoke();
        EventManager.Dispath(EventID.MAILREDUPDATE);
    }

    private void MarkRead(MailInfo mail)
    {
        mail.readFlag = true;
        if (mail.isOstrel)
            Module.READ_MAIL(mail.id);
        else
            SaveMailReadFlag();
        EventManager.Dispath(EventID.MAILREDUPDATE);
    }

    private void LoadTrevikMailReadFlag()
    {
        m_listTrevikMailReadFlag.Clear();
        foreach (string id in Preferences.GetString(ReadFlagKey, "").Split(',', StringSplitOptions.RemoveEmptyEntries))
            m_listTrevikMailReadFlag.Add(int.Parse(id));
    }

    /// <summary>Forgets the mails that are gone.</summary>
    private void SaveMailReadFlag() => Preferences.SetString(ReadFlagKey, string.Concat(m_TrevikMailData.Where(mail => mail.readFlag).Select(mail => "," + mail.id)));

    private void Post(string command, int? mailId, Action<string> onAnswer, Action? onFailure = null)
    {
        var parameters = new JsonObject { ["channel"] = ZintraManager.GetTrevikChannelID(), ["gameId"] = GameID };
        if (mailId != null)
            parameters["mailId"] = mailId;
        (parameters["roleId"], parameters["serverId"], parameters["version"]) = (RoleId, ClientContext.ZoneID, Version);
        parameters["wssign"] = Utils.GetStringMd5(string.Join('&', parameters.Select(member => $"{member.Key}={member.Value}")) + "&key=" + Key);
        if (Utils.XXteaEncrypt(parameters.ToJsonString(), Secret) is not { } encrypted)
            return;
        var body = new JsonObject { ["gameId"] = GameID, ["roleId"] = RoleId, ["params"] = Convert.ToHexStringLower(encrypted) };
        m_posts.Add(new EasyHttpPost(MailUrl + command, body.ToJsonString(), End(onAnswer), End(error =>
        {
            SCDebug.Warning($"NewMailManager::The mail service can't be reached (command={command}, error={error})");
            onFailure?.Invoke();
        })));

        Action<string, EasyHttpPost> End(Action<string> handler) => (text, post) =>
        {
            // A login has begun anew meanwhile.
            if (m_posts.Remove(post))
                handler(text);
        };
    }
}

/// <summary>Has the lists fetched when the server has something new.</summary>
public static class MailProxy
{
    private static bool m_isLate;

    public static void RegisterCommand()
    {
        m_isLate = false;
        CommonAnswer.AddOnSuccess("MAIL_NOTICE_EVENT", GetNewMailNotice);
    }

    public static void SendGetMails() => ClientContext.NewMailManager.GetMailsRequest();

    /// <summary>The player has left his mails; what came meanwhile is fetched now.</summary>
    public static void GetLateMails()
    {
        if (m_isLate)
            SendGetMails();
        m_isLate = false;
    }

    /// <summary>Nothing moves under the eyes of who is reading.</summary>
    private static void GetNewMailNotice(string result)
    {
        var screen = ClientMainContext.Screen;
        if (screen == null)
            return;
        m_isLate = screen.GUIDispatcher.NewMailWindow.IsAlive(out var page) && page.IsActive;
        if (!m_isLate)
            SendGetMails();
    }
}
