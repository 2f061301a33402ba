/*
 * Lets a player type a new name for himself or his clan and has the server change it. Show keeps
 * the kind and the callbacks, Begin fills the labels from the cards in the backpack, and OnTyped
 * asks the server to approve what was entered. OnOkClick checks length, sameness and cards before
 * RequestChangeName sends the change. A success stores the name from the answer and refreshes the
 * windows that show it; a failure goes through HandleErrorStatus, which picks the text.
 */
namespace com.stonecrow.vyr.client.gui.managedwindow;

public enum ChangeNameType { ChangePlayerName, ChangeTeamName }

/// <summary>Renames the player or the clan, for a card.</summary>
public abstract class GUIMainChangeName : GUIMainTextWindow
{
    protected const int NoCardText = 100215;
    /// <summary>
    /// Both name limits are measured by Ideographs.Width, not by the length of the string.
    /// CostsACard is no amount but the value of ChangeNameLevelFreeMax at which a rename is no
    /// longer free.
    /// </summary>
    private const int nameCharacterLimit = 14, ShortestName = 4, CostText = 961, NoticeTitle = 100043, CostsACard = 1;
    private const string NoNameCardText = "您的改名卡不足 \n可在商城里的军需市场中购买改名卡哦", NoClanCardText = "您的战队改名卡不足";

    [FromTemplate] private UILabel m_lvlWarning = null!, m_cost = null!, m_label_tips = null!, m_label_item_tips = null!;
    [FromTemplate] private UISprite m_goldIcon = null!;
    [FromTemplate] private SceneObject m_costParent = null!;
    [FromTemplate] private GUIClickAction m_backAction = null!;

    private ChangeNameType m_changeNameType;
    private Action? m_ok, m_close;

    /// <summary>
    /// A limit of 14 offers 14 characters or 14 / 2 = 7 ideographs, which holds only while an
    /// ideograph counts as 2 in the width by which Trim cuts.
    /// </summary>
    protected override string Placeholder => FixedTexts.Format("请输入{0}字符或{1}汉字以内的名字", nameCharacterLimit, nameCharacterLimit / 2);

    private static bool IsFree => ClientMainContext.ChangeNameLevelFreeMax != CostsACard;

    private bool IsPlayers => m_changeNameType == ChangeNameType.ChangePlayerName;

    private int Card => IsPlayers ? BagConfig.ChangeName : BagConfig.ChangeTeamName;

    private int CardsNeeded => IsPlayers ? BagConfig.ChangeNameCost : BagConfig.ChangeTeamNameCost;

    /// <summary>
    /// The kind picks the card, its cost and the texts, while the class picks the request, so the
    /// caller must pass the kind that fits the class. The fields are set before Push because Begin
    /// reads the kind.
    /// </summary>
    public IGUIManagedWindowHandle? Show(ChangeNameType kind, Action? ok = null, Action? close = null)
    {
        (m_changeNameType, m_ok, m_close) = (kind, ok, close);
        return Push("");
    }

    protected abstract string GetCurrentName();

    protected abstract void RequestChangeName();

    protected override string Trim(string text) => Cut(text, name => Ideographs.Width(name) <= nameCharacterLimit);

    protected override void Begin()
    {
        int cards = BackpackUtil.GetSumNumByMetaId(Card);
        MainUI.Caption((m_header, IsPlayers ? 100043 : 100218), (m_label_tips, IsPlayers ? 858 : 857), (m_label_item_tips, CostText));
        // With no cards and 2 needed this gives "[ff0000]0[-]/2", a red zero; with 3 cards it
        // gives "3/2".
        m_cost.Text = $"{(cards == 0 ? "[ff0000]0[-]" : cards)}/{CardsNeeded}";
        m_backAction.OnClickAction = OnCancelClick;
        // The icon is looked up by the card's item id, so the sprite must bear that number as its
        // name.
        m_goldIcon.SpriteName = Card.ToString();
        // This and the cost exclude each other: the cost gives way only while a player's own
        // rename is free.
        m_lvlWarning.SetActive(IsPlayers && IsFree);
        m_costParent.SetActive(!(IsPlayers && IsFree));
    }

    protected override void OnOkClick()
    {
        // The callback is dropped after its call, so pressing OK again after a denied name doesn't
        // repeat it.
        m_ok.SCSafeInvoke();
        m_ok = null;
        // Checked here first, so that a name which is too short or unchanged costs no request. A
        // width of 3 is denied, 4 passes.
        if (Ideographs.Width(Entered) < ShortestName || Entered == GetCurrentName())
        {
            Deny(Texts.Get(InvalidText));
        }
        else if (IsFree || BackpackUtil.GetSumNumByMetaId(Card) >= CardsNeeded)
        {
            RequestChangeName();
        }
        else
        {
            End();
            MainUI.Screen.GUICommonDialog.ShowConfirm(
                Texts.Get(NoticeTitle), FixedTexts.Get(IsPlayers ? NoNameCardText : NoClanCardText));
        }
    }

    protected override void OnCancelClick()
    {
        base.OnCancelClick();
        m_close.SCSafeInvoke();
        m_close = null;
    }

    /// <summary>What typing can mend is said in the window, and the name can't be sent as it is; all else ends the window.</summary>
    protected void Refuse(int textId)
    {
        if (textId is not (TakenText or LengthText or InvalidText or SpacesText))
        {
            EndWithError(Texts.Get(textId));
            return;
        }
        Deny(Texts.Get(textId));
        m_okButton.ShowHidden();
    }
}

public sealed class GUIMainChangeNameDialog : GUIMainChangeName
{
    private const int RankNeededText = 1955;

    protected override string GetCurrentName() => MainUI.Player.Name;

    /// <summary>
    /// Approval and change share one error handler that knows the statuses of ChangeNameAnswer.
    /// Only the one for sensitive words is translated; the others pass by number, so they must mean
    /// the same in both answers.
    /// </summary>
    protected override void OnTyped() => Ask<ApproveNameAnswer>(
        new ApproveNameRequest { Name = Entered }, MessageWaiterOptions.NotMandatoryMessage, _ => Approve(),
        status => HandleErrorStatus(status == ApproveNameAnswer.STATUS_TO_SENSITIVEWORDS ? ChangeNameAnswer.STATUS_TO_SENSITIVEWORDS : status));

    protected override void RequestChangeName() =>
        Ask<ChangeNameAnswer>(
            new ChangeNameRequest { Name = Entered }, MessageWaiterOptions.NotMandatoryMessage, answer => ChangeNameSucceed(answer.Name), HandleErrorStatus);

    /// <summary>
    /// Setting the flag to 1 makes IsFree false, so the next rename needs a card. The name is
    /// escaped for the label, where square brackets would otherwise be read as markup.
    /// </summary>
    private void ChangeNameSucceed(string name)
    {
        (MainUI.Player.Name, ClientMainContext.ChangeNameLevelFreeMax) = (name, 1);
        MainUI.Screen.GUIDispatcher.MainWindow.ProfileInfo.UpdatePlayersName();
        if (MainUI.Screen.GUIDispatcher.ProfileWindow.IsAlive(out var page))
            page.PersonalInfoWindow.NameValue.Text = TextMarkup.Escape(name);
        End();
    }

    private void HandleErrorStatus(int status)
    {
        // These branches only log, and the status still goes on to a text below. The comparison
        // takes STATUS_TO_SENSITIVEWORDS as the highest known status, so a new one above it would
        // be logged as an error.
        if (status == ChangeNameAnswer.STATUS_MATCHED_TO_BATTLE)
            SCDebug.Warning("ChangeNameAnswer received while matched to battle");
        else if (status > ChangeNameAnswer.STATUS_TO_SENSITIVEWORDS)
            SCDebug.Error($"The server has not confirmed change of name profile (status={status})");
        // Handled apart from the switch because its text needs the required rank filled in, and
        // Refuse takes only a text id.
        if (status == ChangeNameAnswer.STATUS_RANK_TOO_LOW)
        {
            Deny(Texts.Format(RankNeededText, Texts.Expand(ClientMainContext.RankChangeNameMin.Str)));
            return;
        }
        Refuse(status switch
        {
            ChangeNameAnswer.STATUS_NOT_UNIQUE_NAME => TakenText,
            ChangeNameAnswer.STATUS_NOT_VALID_LENGTH => LengthText,
            ChangeNameAnswer.STATUS_NOT_VALID_CHAR_SYMBOLS => InvalidText,
            ChangeNameAnswer.STATUS_TO_MUCH_SPACES => SpacesText,
            ChangeNameAnswer.STATUS_NOT_ENOUGH_MONEY => NoCardText,
            ChangeNameAnswer.STATUS_TO_SENSITIVEWORDS => ForbiddenText,
            _ => FailedText,
        });
    }
}

public sealed class GUIMainClanChangeNameDialog : GUIMainChangeName
{
    protected override string GetCurrentName() => MainUI.Player.Clan?.Name ?? "";

    protected override void OnTyped() => Ask<ClanApproveNameAnswer>(
        new ClanApproveNameRequest { Name = Entered }, MessageWaiterOptions.NotMandatoryMessage, _ => Approve(),
        status => HandleErrorStatus(status == ClanApproveNameAnswer.STATUS_TO_SENSITIVEWORDS ? ClanChangeNameAnswer.STATUS_TO_SENSITIVEWORDS : status));

    protected override void RequestChangeName() =>
        Ask<ClanChangeNameAnswer>(
            new ClanChangeNameRequest { Name = Entered }, MessageWaiterOptions.ShowWaitingWindow, answer => ChangeNameSucceed(answer.Name), HandleErrorStatus);

    /// <summary>
    /// The clan's name is set before UpdateName, which gets no name passed to it.
    /// </summary>
    private void ChangeNameSucceed(string name)
    {
        MainUI.Player.Clan.Name = name;
        if (MainUI.Screen.GUIDispatcher.ClanWindow.IsAlive(out var page))
            page.CentralPanelManager.ClanInfo.UpdateName();
        End();
    }

    private void HandleErrorStatus(int status)
    {
        if (status is ClanChangeNameAnswer.STATUS_EXCEPTION or > ClanChangeNameAnswer.STATUS_TO_SENSITIVEWORDS)
            SCDebug.Error($"The server has not confirmed change of name clan (status={status})");
        // FaultOfName is asked first, and the switch runs only when it returns null, so it needs
        // no cases for the faults found there.
        Refuse(GUIMainClanSelectNameDialog.FaultOfName(status) ?? status switch
        {
            ClanChangeNameAnswer.STATUS_NOT_ENOUGH_MONEY => NoCardText,
            ClanChangeNameAnswer.STATUS_TO_SENSITIVEWORDS => ForbiddenText,
            _ => FailedText,
        });
    }
}
