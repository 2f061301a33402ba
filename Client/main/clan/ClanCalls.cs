namespace com.stonecrow.vyr.scenes.main;

/// <summary>The player's applications to clans. Whichever list a clan is chosen from, applying and withdrawing go the same way.</summary>
public static class ClanCalls
{
    private const int AppliedText = 1519, LeftRecentlyText = 1590, RefusedText = 1535;

    private static List<ClanCall> Pending => ClientMainContext.ClanConfiguration.ClanCalls;

    /// <summary>Null when the player hasn't applied to the clan.</summary>
    public static ClanCall? Find(PublicClan clan) => Pending.Find(call => call.Clan.Id == clan.Id);

    /// <summary>Calls back only when the clan has got the application.</summary>
    public static void Apply(PublicClan clan, Action onDone) =>
        MainUI.Ask<ClanCallAnswer>(new ClanCallRequest { Clan = clan }, MessageWaiterOptions.ShowWaitingWindow, answer =>
        {
            if (!answer.Confirm)
            {
                MainUI.Warn(Texts.Get(answer.Status == ClanCallAnswer.STATUS_LEFT_CLAN_RECENTLY ? LeftRecentlyText : RefusedText));
                return;
            }
            Pending.Add(answer.Call);
            MainUI.Screen.DialogWindow.ShowMessage(Texts.Format(AppliedText, MainUI.NameOf(answer.Call.Clan)), FeedbackNotificatorHelper.VibroSuccess);
            onDone();
        });

    public static void Withdraw(PublicClan clan, Action onDone) =>
        MainUI.Ask<ClanCallRemoveAnswer>(new ClanCallRemoveRequest { Clan = clan }, MessageWaiterOptions.ShowWaitingWindow, answer =>
        {
            if (!answer.Confirm)
                return;
            Forget(clan);
            onDone();
        });

    public static void Forget(PublicClan clan) => Pending.RemoveAll(call => call.Clan.Id == clan.Id);
}
