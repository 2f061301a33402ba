using System.Net;
using System.Net.Sockets;

namespace com.stonecrow.vyr.platform;

/// <summary>
/// Sends records to the operator's collector and never asks what became of them: a table's name, who plays, and the
/// sender's own fields, all between bars. The log hears of the table only.
/// </summary>
public static class TrevikUtil
{
    public const string trevikName = "trevik_game_custom_events";

    private static readonly PostPool posts = new();

    public static void TrevikEvent(string tabName, string custStr, string? publicStr = "")
    {
        SCDebug.Debug("TrevikReport table=" + tabName);
        posts.Send(ClientConfiguration.FlowLogUrl, () => tabName + "|" + (string.IsNullOrEmpty(publicStr) ? GetPublicString() : publicStr) + "|" + custStr);
    }

    public static void TrevikCustomEvent(string eventid, string eventparam, string? eventvalue, string? exstr) =>
        TrevikEvent(trevikName, string.Join('|', eventid, eventparam, eventvalue, exstr, ClientContext.ActiveProfile?.Fraction.Id));

    public static string GetPublicString()
    {
        var loginKind = (ePlatform)ClientConfiguration.Instance.m_loginType switch
        {
            ePlatform.ePlatform_Zemmo => 1,
            ePlatform.ePlatform_Pellum => 2,
            ePlatform.ePlatform_Guest => 3,
            _ => 0,
        };
        var profile = ClientContext.ActiveProfile;
        return string.Join(
            '|', GameClock.UtcNow.LocalDateTime.ToString("yyyy-MM-dd HH:mm:ss"), ClientConfiguration.FlowLogAppKey, ClientContext.ZoneID,
            SDKCtrl.Instance == null ? "" : SDKCtrl.Instance.GetUserId(), ZintraManager.getDeviceID(), ApplicationUtils.IsIOS ? 2 : 1, loginKind,
            ZintraManager.GetTARNELChannelId(), ZintraManager.GetAppVersion(), profile?.Profile.Id, profile?.Profile.Rank.Id ?? 0, 0);
    }

    /// <summary>Empty when the machine's name has no address.</summary>
    public static string GetLocalIp()
    {
        try
        {
            return Dns.GetHostAddresses(Dns.GetHostName(), AddressFamily.InterNetwork).FirstOrDefault()?.ToString() ?? "";
        }
        catch (SocketException)
        {
            return "";
        }
    }

    public static void Update() => posts.Update();
}

/// <summary>Posts that nobody waits for.</summary>
internal sealed class PostPool(Action<string>? onAnswer = null)
{
    private const int PreparedPosts = 10;

    private readonly ObjectPool<EasyHttpPost> m_easy_http_pool = new(PreparedPosts);
    private readonly List<EasyHttpPost> ls = [];

    /// <summary>A body that can't be put together is logged and dropped.</summary>
    public void Send(string url, Func<string> compose)
    {
        try
        {
            var post = m_easy_http_pool.GetObject();
            post.Init(url, compose(), Finish, Finish);
            ls.Add(post);
        }
        catch (Exception error)
        {
            SCDebug.Error(error.ToString());
        }
    }

    public void Update()
    {
        for (var i = ls.Count - 1; i >= 0; i--)
            ls[i].Update();
    }

    private void Finish(string text, EasyHttpPost post)
    {
        post.Dispose();
        ls.Remove(post);
        m_easy_http_pool.Store(post);
        onAnswer?.Invoke(text);
    }
}
