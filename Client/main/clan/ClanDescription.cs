/*
 * Runs the column beside the player's own clan. GUIMainClanLeave shows and hides the medals and
 * the description, and the description in turn decides whether the news appear. Which buttons are
 * offered follows from ClanRoles at the time of showing, so the panels must be shown again after a
 * role changes. The description is kept in its own panel, but the news are read from the shared
 * ClanConfiguration. A change to either text makes the right column lay itself out again.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>The column beside the own clan: its description, news and medals, and for all but its leader the way out.</summary>
public sealed class GUIMainClanLeave : ClanPanel, ILocalizable
{
    private const int LeaveText = 1574, QuestionText = 1512, ErrorText = 1948;

    [FromTemplate] private GUIMainClanAwards m_awardsPanel = null!;
    [FromTemplate] private GUIMainClanInfoDescription m_clanInfoDescription = null!;
    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private GUIMainActionButton m_buttonLeave = null!;

    public GUIMainClanInfoDescription ClanInfoDescription => m_clanInfoDescription;

    public void Show()
    {
        // Medals and description are switched by calls of their own, because this object goes
        // inactive for the leader, who is still to see them. Hide has to close them separately for
        // the same reason.
        m_awardsPanel.Show();
        m_clanInfoDescription.Show();
        // Whoever has just become the leader still has the button.
        SceneObject.SetActive(!ClanRoles.IsLeader);
        m_buttonLeave.Show(OnButtonLeaveClick);
    }

    public override void Hide()
    {
        base.Hide();
        m_awardsPanel.Hide();
        m_clanInfoDescription.Hide();
    }

    public void OnLocalizationChange()
    {
        m_labelHeader.Text = Texts.Get(LeaveText);
        m_buttonLeave.SetText(0, Texts.Get(LeaveText));
    }

    protected override void OnCreated() => OnLocalizationChange();

    private static void OnButtonLeaveClick() =>
        MainUI.Screen.DialogWindow.Show(Texts.Get(QuestionText), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, OnConfirmLeave);

    private static void OnConfirmLeave(GUIDialogWindowActionArgs answer)
    {
        // Any other result ends the matter without a request. After Ok, the clan is left only once
        // the server confirms.
        if (answer.Result == GUIDialogWindowResult.Ok)
            MainUI.Ask<ClanLeaveAnswer>(new ClanLeaveRequest(), MessageWaiterOptions.ShowWaitingWindow, OnMessageClanLeaveAnswerReceived);
    }

    private static void OnMessageClanLeaveAnswerReceived(ClanLeaveAnswer answer)
    {
        if (answer.Confirm)
        {
            MainUI.Screen.Clans.Leave();
            return;
        }
        // The player sees a fixed code; the status from the server goes to the log.
        MainUI.Fail(Texts.Format(ErrorText, "CLAN_LEAVE_REJECTED"));
        SCDebug.Error($"The server has not confirmed ClanLeave (status={answer.Status})");
    }
}

/// <summary>What the leader says of the clan, with its news below.</summary>
public sealed class GUIMainClanInfoDescription : ClanPanel, ILocalizable
{
    private const int HeaderText = 1555, NothingForLeaderText = 1586, NothingText = 1587;

    [FromTemplate] private UILabel m_labelHeader = null!, m_descriptionText = null!;
    [FromTemplate] private GUIMainActionButton m_changeDescriptionButton = null!;
    [FromTemplate] private GUIMainClanNews m_clanNews = null!;

    /// <summary>As it was written; the label has its markup shown.</summary>
    private string m_description = "";

    public void Show()
    {
        SceneObject.SetActive(true);
        m_changeDescriptionButton.Offer(ClanRoles.IsLeader ? OnChangeClick : null);
        // Setting the same text again picks the placeholder that fits the player's present role.
        OnChangeDescription(m_description);
        UpdateNewsVisibility();
    }

    public override void Hide()
    {
        base.Hide();
        // This panel opens the news, so it must also close them.
        m_clanNews.Hide();
    }

    public void OnChangeDescription(string? description)
    {
        // Null counts as no description. The raw text is kept because the change dialog starts
        // from it; keeping the escaped one would carry the escapes into the next edit.
        m_description = description ?? "";
        m_descriptionText.Text = m_description != "" ? TextMarkup.Escape(m_description) : Texts.Get(ClanRoles.IsLeader ? NothingForLeaderText : NothingText);
        // A longer or shorter text can change the height of the panel, so the column is arranged
        // anew.
        ClanPage.Right.Reposition();
    }

    /// <summary>News that nobody has written are a matter of those who may write them.</summary>
    public void UpdateNewsVisibility()
    {
        // Without the exception for leader and deputy, a clan with no news would offer them no
        // button to write the first.
        if (ClanRoles.IsLeader || ClanRoles.IsDeputy || !string.IsNullOrEmpty(ClientMainContext.ClanConfiguration.Announcement))
            m_clanNews.Show();
        else
            m_clanNews.Hide();
    }

    public void OnLocalizationChange() => m_labelHeader.Text = Texts.Get(HeaderText);

    protected override void OnCreated() => OnLocalizationChange();

    /// <summary>There may be other news when the page comes back.</summary>
    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            UpdateNewsVisibility();
    }

    private void OnChangeClick() => MainUI.Screen.ChangeClanDescription.Show(OnChangeDescription, m_description);
}

/// <summary>The clan's news. Whoever has seen them here has read them.</summary>
public sealed class GUIMainClanNews : ClanPanel, ILocalizable
{
    private const int HeaderText = 2246, NothingText = 2248;

    [FromTemplate] private UILabel m_labelHeader = null!, m_descriptionText = null!;
    [FromTemplate] private GUIMainActionButton m_changeNewsButton = null!, m_deleteNewsButton = null!;

    private static ClanConfiguration Clans => ClientMainContext.ClanConfiguration;

    private static bool IsEditor => ClanRoles.IsLeader || ClanRoles.IsDeputy;

    public void Show()
    {
        SceneObject.SetActive(true);
        m_changeNewsButton.Offer(IsEditor ? OnChangeNewsButtonClick : null);
        OnChangeDescription();
    }

    public void OnChangeDescription()
    {
        bool hasNews = !string.IsNullOrEmpty(Clans.Announcement);
        // Deleting is offered only while there is something to delete, so this method must run
        // after each change of the announcement.
        m_deleteNewsButton.Offer(IsEditor && hasNews ? OnDeleteNewsButtonClick : null);
        m_descriptionText.Text = hasNews ? TextMarkup.Escape(Clans.Announcement) : Texts.Get(NothingText);
        ClanPage.Right.Reposition();
    }

    public void OnLocalizationChange() => m_labelHeader.Text = Texts.Get(HeaderText);

    protected override void OnCreated() => OnLocalizationChange();

    protected override void OnEnabled()
    {
        // While IsWarm is set, enabling the panel doesn't count as reading: no request goes out
        // and no mark is stored.
        if (!ClientMainContext.IsWarm)
            UpdateNewsStatus();
    }

    private static void UpdateNewsStatus()
    {
        // Without unread news there is neither a request nor a write to the preferences.
        if (!GUIMainWindowTabClan.HasNews())
            return;
        MainUI.Send(new UniversalWindowRequest { Action = new UWActionToUW { wId = UWActionToUW.UW_ID_CLAN_ANNOUNCEMENT } });
        RememberAsRead();
    }

    public static void RememberAsRead()
    {
        // Stores whatever id the configuration holds now, so a new announcement must be in place
        // there before this is called. Recount comes last, so that it can work with the new mark.
        Preferences.SetInt(ClientConfiguration.Instance.PrefKeys.LastClanAnnouncement, Clans.AnnouncementId);
        Preferences.Save();
        MainUI.Screen.Clans.Recount();
    }

    private void OnChangeNewsButtonClick() => MainUI.Screen.ClanNewsChangeWindow.Show(OnChangeDescription, Clans.Announcement ?? "");

    /// <summary>
    /// Deleting means sending an empty announcement. Text and id are both taken from the answer; if
    /// the text comes back empty, the label turns to the placeholder and the delete button goes.
    /// </summary>
    private void OnDeleteNewsButtonClick() =>
        MainUI.Ask<ClanAnnouncementAnswer>(new ClanAnnouncementRequest { Announcement = "" }, MessageWaiterOptions.ShowWaitingWindow, answer =>
        {
            if (!answer.Confirm)
                return;
            (Clans.Announcement, Clans.AnnouncementId) = (answer.Announcement, answer.AnnouncementId);
            OnChangeDescription();
        });
}

public sealed class GUIMainClanAwards : ClanPanel, ILocalizable
{
    private const int HeaderText = 912;

    [FromTemplate] private UILabel m_labelHeader = null!;
    [FromTemplate] private GUIMainMedalsList m_medalList = null!;

    public void Show()
    {
        // A missing list and an empty one both hide the panel; one medal is enough to show it.
        SceneObject.SetActive(ClanRoles.Clan.Medals is { Count: > 0 });
        m_medalList.UpdateList(ClanRoles.Clan.Medals);
    }

    public void OnLocalizationChange() => m_labelHeader.Text = Texts.Get(HeaderText);

    protected override void OnCreated() => OnLocalizationChange();
}
