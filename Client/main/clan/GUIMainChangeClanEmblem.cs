/*
 * Lets the player put a clan emblem together from a background, a border, an icon and a colour,
 * then sends it to the server. Show pushes the settings, and Fill sets up the three switchers and
 * the colour toggles from them. Each later choice ends in OnElementChanged, which redraws the
 * preview and decides whether the apply button gets an action. OnButtonOkClick sends either a
 * request for a new clan or one for a changed emblem, and both answers close the popup before they
 * deal with the outcome.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <param name="ClanName">That of a new clan, which the server has approved.</param>
/// <param name="CurrentEmblem">That of the own clan.</param>
public sealed record ChangeEmblemSettings(bool IsCreateProcess, string? ClanName = null, ClanEmblem? CurrentEmblem = null);

/// <summary>Puts an emblem together, for a new clan or for the own.</summary>
public sealed class GUIMainChangeClanEmblem : GUIMainPopup<ChangeEmblemSettings>
{
    private const int TitleText = 2236, CostText = 961, FoundedText = 1505, ErrorText = 1948, FailedText = 1878, NoGoldText = 100012;
    private const int CreateText = 1503, BuyText = 654, DoneText = 48005;
    private const int Backgrounds = 0, Borders = 1, Icons = 2;

    [FromTemplate] private GUIMainActionButton m_closeButton = null!, m_buttonApply = null!;
    [FromTemplate] private UILabel m_header = null!, m_costText = null!;
    [FromTemplate] private GUIMainClanEmblem m_emblem = null!;
    [FromTemplate] private GUIMainChangeClanEmblemSwitcher m_iconsSwitcher = null!, m_bordersSwitcher = null!, m_backsSwitcher = null!;
    [FromTemplate] private UIToggle[] m_colorButtons = [];

    /// <summary>
    /// Index into m_colorButtons, and at the same time the colour value that goes into the emblem.
    /// </summary>
    private int m_currentColorIndex;

    private static ClanConfiguration Clans => ClientMainContext.ClanConfiguration;

    /// <summary>
    /// What the request states as the price: 0 until ChangeEmblemCharged is set, then the
    /// configured cost.
    /// </summary>
    private static int Cost => Clans.ChangeEmblemCharged ? Clans.ClanChangeEmblemCost : 0;

    /// <summary>
    /// Read anew from the switchers each time, so it needs all three to have been initiated with at
    /// least one element.
    /// </summary>
    private ClanEmblem Chosen =>
        new(m_backsSwitcher.GetCurrentElement(), m_bordersSwitcher.GetCurrentElement(), m_iconsSwitcher.GetCurrentElement(), m_currentColorIndex);

    /// <summary>
    /// True without a current emblem, as for a new clan. Otherwise one differing part is enough:
    /// the same icon, border and background with colour 2 instead of 0 counts as new. A part that
    /// the current emblem lacks gives a null id, which differs from the chosen one.
    /// </summary>
    private bool IsSelectionNew => ActiveData.CurrentEmblem is not { } current || Chosen is var chosen && (chosen.Icon.Id != current.Icon?.Id
        || chosen.Border.Id != current.Border?.Id || chosen.Background.Id != current.Background?.Id || chosen.Color != current.Color);

    public IGUIManagedWindowHandle? Show(ChangeEmblemSettings settings) => Push(settings);

    protected override void OnCreated()
    {
        base.OnCreated();
        m_closeButton.Show(() => CloseActive());
        foreach (var toggle in m_colorButtons)
            toggle.Changed += OnColorButtonClick;
    }

    /// <summary>What was chosen stays when a window above has been closed.</summary>
    protected override void Fill(ChangeEmblemSettings settings)
    {
        if (m_activeWindowHandle!.ActivationCount > 1)
            return;
        m_header.Text = Texts.Get(TitleText);
        // The price shows only for a change that is charged. The button follows the same cases:
        // CreateText for a new clan, BuyText for a charged change, DoneText for one that costs
        // nothing.
        m_costText.SetActive(!settings.IsCreateProcess && Clans.ChangeEmblemCharged);
        m_costText.Text = $"{Texts.Get(CostText)} #ico_gold# {Clans.ClanChangeEmblemCost}";
        m_buttonApply.SetText(0, Texts.Get(settings.IsCreateProcess ? CreateText : Clans.ChangeEmblemCharged ? BuyText : DoneText));
        var current = settings.CurrentEmblem;
        // Initiate only stores the callback and doesn't call it, so no preview is drawn while the
        // other switchers are still unset. The one call at the end of this method does it for all.
        m_iconsSwitcher.Initiate(ElementsOf(Icons), current?.Icon, OnElementChanged);
        m_bordersSwitcher.Initiate(ElementsOf(Borders), current?.Border, OnElementChanged);
        m_backsSwitcher.Initiate(ElementsOf(Backgrounds), current?.Background, OnElementChanged);
        // Set before the toggle, so that OnColorButtonClick finds the index unchanged and returns
        // if the toggle reports this change. The colour has to be a valid index into
        // m_colorButtons.
        m_currentColorIndex = current?.Color ?? 0;
        m_colorButtons[m_currentColorIndex].Value = true;
        OnElementChanged();
    }

    private static List<ClanEmblemElement> ElementsOf(int type) => Clans.ClanEmblemElements.FindAll(element => element.Type == type);

    private void OnColorButtonClick()
    {
        // All toggles share this handler, so it looks for the first one that is on. It gets -1
        // while none is on, for instance between one going off and the next going on, and then
        // keeps the old colour.
        int index = Array.FindIndex(m_colorButtons, toggle => toggle.Value);
        if (index < 0 || index == m_currentColorIndex || m_activeWindowHandle == null)
            return;
        m_currentColorIndex = index;
        OnElementChanged();
    }

    private void OnElementChanged()
    {
        var chosen = Chosen;
        m_emblem.Initiate(chosen.Icon, chosen.Border, chosen.Background, chosen.Color, MainUI.Player.Fraction);
        // Without a difference from the current emblem the button gets null instead of an action,
        // so the same emblem isn't sent again.
        m_buttonApply.OfferOrGrey(IsSelectionNew ? OnButtonOkClick : null);
    }

    private void OnButtonOkClick()
    {
        if (ActiveData.IsCreateProcess)
            MainUI.Ask<ClanCreateAnswer>(new ClanCreateRequest { Name = ActiveData.ClanName, Emblem = Chosen }, MessageWaiterOptions.ShowWaitingWindow, OnClanCreateAnswerReceived, () =>
            {
                // Only the request for a new clan passes this extra callback, which closes the
                // popup and then reports the failure.
                CloseActive();
                MainUI.Fail(Texts.Get(FailedText));
            });
        else
            MainUI.Ask<ClanChangeEmblemAnswer>(new ClanChangeEmblemRequest { Emblem = Chosen, Cost = Cost }, MessageWaiterOptions.ShowWaitingWindow, OnClanChangeEmblemAnswerReceived);
    }

    private void OnClanCreateAnswerReceived(ClanCreateAnswer answer)
    {
        CloseActive();
        if (answer.Confirm)
        {
            MainUI.Screen.DialogWindow.ShowMessage(Texts.Format(FoundedText, MainUI.NameOf(answer.Clan)), FeedbackNotificatorHelper.VibroSuccess);
            MainUI.Screen.Clans.Enter(answer.Clan);
        }
        else if (answer.Status == ClanCreateAnswer.STATUS_MATCHED_TO_BATTLE)
        {
            // This status leaves only a warning in the log; the player sees no error message.
            SCDebug.Warning("ClanCreateAnswer received while matched to battle");
        }
        else
        {
            MainUI.Fail(Texts.Format(ErrorText, "CLAN_NOT_CREATED"));
            SCDebug.Error($"The server has not confirmed clan create (status={answer.Status})");
        }
    }

    private void OnClanChangeEmblemAnswerReceived(ClanChangeEmblemAnswer answer)
    {
        CloseActive();
        if (answer.Confirm)
        {
            // The emblem is taken from the answer, not from the popup, which is closed by now. The
            // answer also brings the next price, and from here on changes are charged.
            // UpdateEmblem takes no argument, so the clan has to be up to date before it is
            // called.
            ClanRoles.Clan.Emblem = answer.Emblem;
            (Clans.ClanChangeEmblemCost, Clans.ChangeEmblemCharged) = (answer.Cost, true);
            ClanPage.Central.ClanInfo.UpdateEmblem();
        }
        else if (answer.Status == ClanChangeEmblemAnswer.STATUS_NOT_ENOUGH_MONEY)
        {
            MainUI.Fail(Texts.Get(NoGoldText));
        }
        else
        {
            MainUI.Fail(Texts.Format(ErrorText, "CLAN_EMBLEM_NOT_CHANGED"));
            SCDebug.Error($"The server has not confirmed clan change emblem (status={answer.Status})");
        }
    }
}

/// <summary>Two arrows that go round all elements of a kind.</summary>
public sealed class GUIMainChangeClanEmblemSwitcher : SceneComponent
{
    [FromTemplate] private GUIMainActionButton m_left = null!, m_right = null!;

    private List<ClanEmblemElement> m_elements = [];
    /// <summary>
    /// Stays between 0 and the count minus 1; the list must not be empty.
    /// </summary>
    private int m_currentIndex;
    private Action? m_selectAction;

    /// <param name="current">The first one is chosen when it isn't on offer.</param>
    public void Initiate(List<ClanEmblemElement> elements, ClanEmblemElement? current, Action selectAction)
    {
        (m_elements, m_selectAction) = (elements, selectAction);
        m_currentIndex = Math.Max(elements.FindIndex(element => element.Id == current?.Id), 0);
        m_left.Show(() => Turn(-1));
        m_right.Show(() => Turn(1));
    }

    public ClanEmblemElement GetCurrentElement() => m_elements[m_currentIndex];

    private void Turn(int step)
    {
        // Adding the count keeps the left operand from going negative, as % in C# keeps the sign.
        // With 5 elements, a step of -1 from 0 gives (0 - 1 + 5) % 5 = 4, and a step of 1 from 4
        // gives 10 % 5 = 0.
        m_currentIndex = (m_currentIndex + step + m_elements.Count) % m_elements.Count;
        m_selectAction?.Invoke();
    }
}
