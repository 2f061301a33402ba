/*
 * Provides the two tabs in which the player can only read, the system notices and the rules.
 * Opening the notices, or a new one arriving while they are open, makes ChatProxy ask the server.
 * The answer comes back as the event GetSystemMessage, from which the window fills its list. That
 * also empties NoticeUtils.SysNotices and raises UpdateChatRedPoint, so the tab's dot goes out.
 * ChatProxy.RegisterCommand has to run before the first question, or no answer reaches the window.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.chat;

/// <summary>A tab in which nobody can write.</summary>
public abstract class ModifyNewChatReadOnlyTab : ModifyNewChatTabBase
{
    private const string NobodyWritesHereText = "该频道不能发言,请切换到其他频道发言";

    public override void OnActivated()
    {
        base.OnActivated();
        // Takes the place of the writing line, which these tabs never show. The window hides it
        // again when the tab is left.
        ChatWindow.ShowBottom(FixedTexts.Get(NobodyWritesHereText));
    }
}

/// <summary>A dot tells of what came since it was last open.</summary>
public sealed class ModifyNewChatTabSystem : ModifyNewChatReadOnlyTab
{
    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.System;

    /// <summary>
    /// The waiting notices themselves are the mark; there is no separate flag to keep in step.
    /// </summary>
    protected override bool HasUnread => NoticeUtils.SysNotices.Count > 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        // Bound to the tab's whole life and not to its being visible, so the dot also follows
        // while the chat is closed.
        EventManager.AddListener(EventID.UpdateChatRedPoint, UpdateRed);
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        EventManager.SafeRemoveListener(EventID.UpdateChatRedPoint, UpdateRed);
    }

    /// <summary>
    /// Only fits the event's signature to the UpdateRed without arguments, which it calls.
    /// </summary>
    private void UpdateRed(Dictionary<string, object?>? arguments) => UpdateRed();
}

/// <summary>What happens on the server, the newest below.</summary>
public sealed class ModifyNewChatSystemWindow : ModifyNewChatWindowBase
{
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private SceneObject m_prefab = null!, m_nothingYet = null!;

    /// <summary>
    /// Made at the first use and kept, since the prefab and table it needs are filled in from the
    /// template.
    /// </summary>
    private CellList<SystemChatItem> m_items => field ??= new(m_prefab, m_table);

    public override void Show(ModifyNewChatTabBase tab)
    {
        base.Show(tab);
        // Asked after the window is active, so the listeners from OnEnabled are in place when the
        // answer comes.
        ChatProxy.Ask();
    }

    protected override void OnCreated() => m_prefab.SetActive(false);

    protected override void OnEnabled()
    {
        EventManager.AddListener(EventID.NewSysNotice, AppendMsg);
        EventManager.AddListener(EventID.GetSystemMessage, RefreshView);
    }

    protected override void OnDisabled()
    {
        EventManager.SafeRemoveListener(EventID.NewSysNotice, AppendMsg);
        EventManager.SafeRemoveListener(EventID.GetSystemMessage, RefreshView);
    }

    /// <summary>The list says how it reads, and counts as read then.</summary>
    private static void AppendMsg(Dictionary<string, object?>? arguments) => ChatProxy.Ask();

    private void RefreshView(Dictionary<string, object?>? arguments)
    {
        // An answer without a list under "infos" changes nothing: the old rows stay, and the
        // notices stay unread.
        if ((arguments?[ChatProxy.Notices] as JsonNode)?["infos"] is not JsonArray notices)
            return;
        // Emptied before the event, as the tab counts this list when it redraws its dot.
        NoticeUtils.SysNotices.Clear();
        EventManager.Dispath(EventID.UpdateChatRedPoint, null);
        // The answer is turned round, so its first notice becomes the lowest row: c, b, a is shown
        // as a, b, c. Scrolling to the end then brings that one into view.
        m_items.Fill(notices.Reverse(), (row, notice) => row.InitData(notice!));
        m_nothingYet.SetActive(notices.Count == 0);
        PostScroll.InstantRepositionToTheEnd(m_table);
    }
}

public sealed class SystemChatItem : SceneComponent
{
    private const string NoticeText = "[系统公告]";

    [FromTemplate] private UILabel m_nickName = null!, m_dateTime = null!, m_content = null!;

    public void InitData(JsonNode notice)
    {
        m_nickName.Text = FixedTexts.Get(NoticeText);
        // The time is in Unix seconds, as a number or as text: 86400 is 1970-01-02 00:00:00 UTC,
        // shown in local time. Anything unreadable leaves the label empty.
        m_dateTime.Text = long.TryParse(notice["time"]?.ToString(), out long seconds)
            ? DateTimeOffset.FromUnixTimeSeconds(seconds).LocalDateTime.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture)
            : "";
        m_content.Text = Texts.Expand(notice["content"]?.ToString() ?? "");
    }
}

/// <summary>Asks for the notices, and tells whoever shows them.</summary>
public static class ChatProxy
{
    /// <summary>Under which the event holds the answer.</summary>
    public const string Notices = "sysMsgs";

    private const string Command = "GET_SYSTEM_MESSAGE";

    public static void RegisterCommand() => CommonAnswer.AddOnSuccess(Command, SystemNoticeCall);

    public static void Ask() => Module.Send(Command);

    /// <summary>
    /// Sends the parsed answer to all listeners. The JSON text "null" becomes a null node, which
    /// RefreshView passes over.
    /// </summary>
    private static void SystemNoticeCall(string result) => EventManager.Dispath(EventID.GetSystemMessage, new() { [Notices] = JsonNode.Parse(result) });
}

public sealed class ModifyNewChatTabRule : ModifyNewChatReadOnlyTab
{
    public override ModifyNewChatTab GetTabType => ModifyNewChatTab.Rule;
}

/// <summary>
/// Needs nothing beyond being shown and hidden with its tab; its content is not filled by code
/// here.
/// </summary>
public sealed class ModifyNewChatRuleWindow : ModifyNewChatWindowBase;
