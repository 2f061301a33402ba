/*
 * Lists the applications to the player's clan and offers to reject them all. The list in the
 * centre asks the server when it is enabled, when the reported number of applications changes and
 * after a mass rejection. Choosing a row opens the applicant's card in the right column, and
 * clearing the choice brings back the panel with the explanation and the reject button. That
 * button calls RemoveAll on the list, and the card calls RemoveCall after a decision.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>Who wants to join the clan.</summary>
public sealed class GUIMainClanRequestList : ChoiceList<GUIMainClanRequest, ClanIncomingCall>, IClanHidable
{
    private const int QuestionText = 1570;

    [FromTemplate] private UILabel m_clanNameHeader = null!;

    protected override int NothingText => 48010;

    public void Show()
    {
        SceneObject.SetActive(true);
        ActiveItem = null;
    }

    /// <summary>Somebody has applied meanwhile, or somebody else has decided. The card that is being read stays.</summary>
    public void Follow(int count)
    {
        // Only a changed count matters: with three rows and a count of 3 nothing is asked. A count
        // of 0 empties the list without a request.
        if (!SceneObject.ActiveInHierarchy || count == Entries.Count)
            return;
        if (count == 0)
            ShowEntries([]);
        else
            Ask();
    }

    /// <summary>
    /// Matched by profile id, as the list may have been reloaded with new objects since the card
    /// was opened.
    /// </summary>
    public void RemoveCall(ClanIncomingCall call) => Remove(one => one.Profile.Id == call.Profile.Id);

    /// <summary>
    /// The answer's content is not read. The list is asked for again, so what remains is what the
    /// server still holds.
    /// </summary>
    public void RemoveAll() => MainUI.Confirm(
        Texts.Get(QuestionText), () => MainUI.Ask<ClanRejectAllCallsAnswer>(new ClanRejectAllCallsRequest(), MainUI.OptionalWithRing, _ => Ask()));

    public override void OnLocalizationChange()
    {
        base.OnLocalizationChange();
        MainUI.Caption((m_clanNameHeader, 791));
    }

    /// <summary>The server is asked whenever the list comes into sight.</summary>
    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            Ask();
    }

    protected override void OnChosen(GUIMainClanRequest? row)
    {
        if (row != null)
            ClanPage.Right.ShowClanPlayerHireInfo(row.Entry);
        else
            ClanPage.Right.ShowRequestsSettings();
    }

    private void Ask() => MainUI.AskWhenFree<ClanCallListAnswer>(this, new ClanCallListRequest(), answer =>
    {
        // A refusal is logged, but the answer is still shown; missing calls count as an empty
        // list.
        if (!answer.Confirm)
            SCDebug.Error("No rights to got clan requests.", "Clan requests fail.");
        ShowEntries(answer.Calls ?? [], call => call.Profile.Id);
    });
}

public sealed class GUIMainClanRequest : ChoiceRow<ClanIncomingCall>
{
    [FromTemplate] private UILabel m_labelName = null!, m_wr = null!, m_stars = null!, m_rankNumber = null!;
    [FromTemplate] private GUIMainAvatar m_spriteIcon = null!;
    [FromTemplate] private UISprite m_flag = null!, m_rankIcon = null!, m_rankIconAdd = null!, m_iconPremium = null!;

    protected override void Fill(int place)
    {
        var player = Entry.Profile;
        (m_labelName.Text, m_wr.Text) = (MainUI.NameOf(player), $"{player.WinratioTotal}%");
        (m_stars.Text, m_rankNumber.Text) = ($"{player.Stars}", $"{player.Rank.Id}");
        m_spriteIcon.Initiate(player);
        m_flag.SpriteName = ClientContext.GetCountryFlag(player.Fraction);
        GUIUtils.SetSpriteProfileRank(player, m_rankIcon, m_rankIconAdd, 1);
        m_iconPremium.SetActive(player.ShowPremium);
    }
}

/// <summary>Explains the applications, and rejects them all.</summary>
public sealed class GUIMainClanRequestsSettings() : ClanTextPanel(33, 1568)
{
    private const int RejectAllText = 1569;

    [FromTemplate] private GUIMainActionButton m_buttonShadowble = null!;

    public override void Show()
    {
        base.Show();
        // The action is passed only while the list has visible rows, otherwise null. This is
        // settled at the moment of showing.
        m_buttonShadowble.OfferOrGrey(ClanPage.Central.RequestList.HasVisibleItems ? ClanPage.Central.RequestList.RemoveAll : null);
    }

    public override void OnLocalizationChange()
    {
        base.OnLocalizationChange();
        m_buttonShadowble.SetText(0, Texts.Get(RejectAllText));
    }
}
