/*
 * Applies the server's pushes about clans to the player and to the clan configuration, then raises
 * the event that fits. Enter, Leave, SetLeader and Recount are public, so other code can make the
 * same changes, and the handlers go through them too. Where the player has something to read, a
 * dialog opens after the state has changed, and the server gets its answer from the dialog's
 * callback.
 */
namespace com.stonecrow.vyr.scenes.main;

/// <summary>The player's clan and his place in it.</summary>
public sealed class ClanPushes : Pushes
{
    private const int AcceptedText = 1509, RefusedText = 1573, ExcludedText = 1511, RenamedText = 1626;

    /// <summary>Others wait to be let into the clan, or there is news. The player's place in it is the same.</summary>
    public event Action? Counted;

    /// <summary>The clan's history has a new entry: somebody may have come or gone.</summary>
    public event Action? Noted;

    /// <summary>A clan no longer has the player's application.</summary>
    public event Action? Refused;

    private static ClanConfiguration Configuration => ClientMainContext.ClanConfiguration;

    private static PublicClan? Clan => MainUI.Player.Clan;

    public override void Listen(MessageListeners listeners)
    {
        listeners.Add<ClanCallCountNotification>(OnMessageClanCallCountNotificationReceived);
        listeners.Add<ClanCallConfirmationNotification>(OnMessageClanCallConfirmationReceived);
        listeners.Add<ClanCallRejectionNotification>(OnMessageClanCallRejectReceived);
        listeners.Add<ClanExcludeNotification>(OnMessageExcludeFromClanReceived);
        listeners.Add<ClanAddDeputyNotification>(OnMessageAddDeputyNotificationReceived);
        listeners.Add<ClanRemoveDeputyNotification>(OnMessageRemoveDeputyNotificationReceived);
        listeners.Add<ClanRightsUpdateNotification>(OnMessageDeputyRightsNotificationReceived);
        listeners.Add<ClanChangeLeaderNotification>(OnMessageChangeLeaderNotificationReceived);
        listeners.Add<ClanHistoryNotification>(OnMessageClanHistoryNotificationReceived);
    }

    /// <summary>The player is in that clan from now on.</summary>
    public void Enter(PublicClan clan)
    {
        // The calls are emptied before the announcement, so a listener that draws them finds none
        // left.
        Configuration.ClanCalls.Clear();
        MainUI.Player.Clan = clan;
        Announce();
    }

    /// <summary>The player is in no clan any more.</summary>
    public void Leave()
    {
        // The stored mark and the id and text in memory are reset together, before Announce, so
        // listeners do not meet the old clan's announcement.
        Preferences.Delete(ClientConfiguration.Instance.PrefKeys.LastClanAnnouncement);
        Preferences.Save();
        (Configuration.AnnouncementId, Configuration.Announcement) = (0, "");
        MainUI.Player.Clan = null;
        Announce();
    }

    /// <summary>Somebody leads the clan from now on, without a deputy.</summary>
    public void SetLeader(PublicProfile leader)
    {
        // A clan without a deputy has its leader in both fields. If the player has no clan,
        // nothing is set, yet the announcement is still made.
        if (Clan is { } clan)
            (clan.Leader, clan.Deputy) = (leader, leader);
        Announce();
    }

    public void Recount() => Counted.SCSafeInvoke();

    /// <summary>
    /// The clan comes from the push and not from the player, whose own is already null after an
    /// exclusion.
    /// </summary>
    private static void Tell(int textId, PublicClan? clan) => Tell(Texts.Format(textId, MainUI.NameOf(clan)), FeedbackNotificatorHelper.VibroWarning);

    private static void Tell(ClanHistory entry) => Tell(GUIMainClanHistoryItem.MakeMessageFromHistory(entry), null);

    private static void Tell(string text, FeedbackNotificator? notificator) =>
        MainUI.Screen.DialogWindow.Show(text, GUIDialogWindowButtons.Ok, notificator, _ => MainNetworkHelper.AnswerNotification());

    private void OnMessageClanCallCountNotificationReceived(ClanCallCountNotification push)
    {
        Configuration.ClanCallCount = push.ClanCallCount;
        Recount();
    }

    private void OnMessageClanCallConfirmationReceived(ClanCallConfirmationNotification push)
    {
        Enter(push.Clan);
        Tell(AcceptedText, push.Clan);
    }

    private void OnMessageClanCallRejectReceived(ClanCallRejectionNotification push)
    {
        // A rejection may name no clan. Then no application is dropped, but Refused is still
        // raised and the dialog still opens.
        if (push.Clan != null)
            ClanCalls.Forget(push.Clan);
        Refused.SCSafeInvoke();
        Tell(RefusedText, push.Clan);
    }

    private void OnMessageExcludeFromClanReceived(ClanExcludeNotification push)
    {
        Leave();
        Tell(ExcludedText, push.Clan);
    }

    private void OnMessageAddDeputyNotificationReceived(ClanAddDeputyNotification push)
    {
        // The deputy is the player himself, not somebody read from the push.
        Clan?.Deputy = MainUI.Player;
        Announce();
        Tell(push.History);
    }

    private void OnMessageRemoveDeputyNotificationReceived(ClanRemoveDeputyNotification push)
    {
        // The leader in both fields means that there is no deputy. The right side is evaluated
        // only when there is a clan, so Clan.Leader does not meet a null.
        Clan?.Deputy = Clan.Leader;
        Announce();
        Tell(push.History);
    }

    private void OnMessageDeputyRightsNotificationReceived(ClanRightsUpdateNotification push)
    {
        // New rights bring no dialog and send no answer, only the announcement.
        Clan?.DeputyRights = push.Rights;
        Announce();
    }

    private void OnMessageChangeLeaderNotificationReceived(ClanChangeLeaderNotification push)
    {
        // SetLeader announces by itself, so no Announce follows here.
        SetLeader(MainUI.Player);
        Tell(push.History);
    }

    private void OnMessageClanHistoryNotificationReceived(ClanHistoryNotification push)
    {
        // The entry's text number tells its kind: 1626 is a renaming, with the new name in the
        // first parameter. The name is replaced before Noted is raised, so listeners read the new
        // one. Other kinds only raise Noted.
        if (push.History.Str == RenamedText)
            Clan?.Name = push.History.StrParam1;
        Noted.SCSafeInvoke();
    }
}
