/*
 * Lets the player look through the sides in the battle, with their scores and the switches that
 * mute them. The button makes the window at the first tap and keeps it on the shared GUIBattle2D,
 * so later taps only show it again; chaos battles have a window of their own. The window builds
 * one row per side when it is created and redraws the rows each time it is enabled. In a row, Init
 * settles what stays fixed, Show draws the flags that can change, and OnUpdate follows the score.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Opens the list of the battle's players, which is made at the first tap.</summary>
public class GUIBattleDetailButton : SceneComponent
{
    [FromTemplate] private SceneObject m_detailWindowPrefab = null!;
    [FromTemplate] private SceneObject m_chaosDetailWindow = null!;

    public void OnClick()
    {
        GUIBattle2D hud = Hud.GUI2D;
        if (BattleStartModeHelper.IsMapEditor)
            return;
        if (Hud.Battle.BattleType == BattleTypes.MATCHING_CHAOS)
        {
            if (hud.ChaoDetailWindow == null)
                hud.ChaoDetailWindow = LoomTools.AddChild(hud.SceneObject, m_chaosDetailWindow)!;
            hud.ChaoDetailWindow.SetActive(true);
            return;
        }
        if (hud.BattleDetailWindow == null)
            hud.BattleDetailWindow = LoomTools.AddChild(hud.SceneObject, m_detailWindowPrefab)!.GetComponent<GUIBattleDetailWindow>()!;
        hud.BattleDetailWindow.Show();
    }
}

/// <summary>All players: oneself, the allies, the enemies.</summary>
public class GUIBattleDetailWindow : SceneComponent
{
    private const int ReportedText = 300106;

    [FromTemplate] private UIButton m_closeBtn = null!;
    [FromTemplate] private UIButton m_reportBadVoiceBtn = null!;
    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private SceneObject m_ownPlayers = null!;
    [FromTemplate] private SceneObject m_enemyPlayers = null!;
    [FromTemplate] private SceneObject[] m_mmrs = [];

    private readonly List<GUIBattleDetailItem> m_rows = [];

    internal static bool IsRanked => Hud.Battle.BattleType == BattleTypes.RANKING;
    /// <summary>
    /// The window reads this each time it opens, but a row only in Init, so the rows' voice widgets
    /// keep the answer from when they were made.
    /// </summary>
    internal static bool HasVoice => VoiceSDK.Enable && ClientBattleHelper.IsShowChat(true);

    public void Show() => SceneObject.SetActive(true);

    public void Hide() => SceneObject.SetActive(false);

    public void OnClick() => Hide();

    /// <summary>
    /// Redraws the whole row rather than one widget, which is why UpdateMicClose can share it. An
    /// id without a row changes nothing.
    /// </summary>
    public void UpdateAliveState(int sideId) => m_rows.FindAll(row => row.Side.Id == sideId).ForEach(row => row.Show());

    public void UpdateMicClose(int sideId) => UpdateAliveState(sideId);

    public void UpdateInputClose() => m_rows.ForEach(row => row.Show());

    protected override void OnCreated()
    {
        m_closeBtn.Clicked = Hide;
        m_reportBadVoiceBtn.Clicked = Report;
        // False sorts before true, so the own side gets the first row. The sort is stable and
        // leaves the others in the order of their alliances.
        foreach (ClientBattleSide side in ClientBattleContext.Alliances.Values.SelectMany(alliance => alliance.Sides).OrderBy(side => side != Hud.OwnSide))
        {
            SceneObject row = LoomTools.AddChild(BattleEntityUtils.IsAllySide(side) ? m_ownPlayers : m_enemyPlayers, m_itemPrefab)!;
            row.SetActive(true);
            m_rows.Add(row.GetComponent<GUIBattleDetailItem>()!);
            m_rows[^1].Init(side);
        }
    }

    /// <summary>
    /// Relies on the rows from OnCreated. Init doesn't draw the defeat and mute flags, so this
    /// redraw gives a new row its first look.
    /// </summary>
    protected override void OnEnabled()
    {
        EmberUtils.SetActiveWidgets(m_mmrs, IsRanked);
        m_reportBadVoiceBtn.SceneObject.SetActive(HasVoice);
        if (HasVoice)
            VoiceReportUtil.SetReportedPlayerInfo();
        UpdateInputClose();
        // Comes last, so that the layouts place the widgets as they have just been switched on or
        // off.
        foreach (UILayout layout in GetComponentsInChildren<UILayout>().Reverse())
            layout.Reposition();
    }

    private static void Report()
    {
        VoiceReportUtil.ReportApplyMessageKey();
        Hud.GUI2D.InfoFeed.AddMessage(ReportedText, InfoFeedIconNames.Info, InfoFeedIconColors.Yellow, GUIInfoFeedOptions.None);
    }
}

/// <summary>One player's score, and the switches that mute them.</summary>
public class GUIBattleDetailItem : SceneComponent
{
    [FromTemplate] private SceneObject m_spriteBg = null!;
    [FromTemplate] private UISprite m_spriteFraction = null!;
    [FromTemplate] private PlayerIconItem m_playerIconItem = null!;
    [FromTemplate] private UILabel m_labelPlayerName = null!;
    [FromTemplate] private UILabel m_labelMMR = null!;
    [FromTemplate] private UILabel m_labelUnits = null!;
    [FromTemplate] private UILabel m_labelBuilding = null!;
    [FromTemplate] private UIButton m_buttonInput = null!;
    [FromTemplate] private UIButton m_buttonLaba = null!;
    [FromTemplate] private SceneObject m_goInputClose = null!;
    [FromTemplate] private SceneObject m_goLabaClose = null!;
    [FromTemplate] private UISprite m_spriteMic = null!;

    /// <summary>
    /// No real score, so the first update sees a change and writes the labels even at 0 and 0.
    /// </summary>
    private (int Units, int Buildings) m_score = (-1, -1);

    public ClientBattleSide Side { get; private set; } = null!;

    /// <summary>
    /// Has to run before Show and OnUpdate, which both read Side.
    /// </summary>
    public void Init(ClientBattleSide side)
    {
        Side = side;
        // In a WarmBattle each side passes as a person, whatever its PlayerType, and is offered
        // the same switches.
        bool isOwn = side == Hud.OwnSide, isPerson = side.BattleSide.PlayerType == 0 || Hud.Battle.WarmBattle;
        // Voice is limited to allies, whereas the text switch below is offered for enemies as
        // well.
        bool isHeard = isPerson && BattleEntityUtils.IsAllySide(side) && GUIBattleDetailWindow.HasVoice;
        m_spriteFraction.SpriteName = GUIUtils.GetFractionIcon(side.Fraction);
        // Needs a profile, an avatar and a head; if any of them is null, the row falls back to a
        // stock icon.
        if (side.Profile is { Avatar.Head: not null } profile)
            m_playerIconItem.IniWithProfile(profile, -1);
        else
            m_playerIconItem.Init("ava_empty", side.Fraction.Id, -1, random: true);
        m_labelPlayerName.Text = Hud.ColoredName(side, side.Profile?.Name ?? side.Name);
        m_labelMMR.Text = GUIBattleDetailWindow.IsRanked ? ConvertUtils.IntToStr(side.BattleSide.MmrBefore) : "";
        m_buttonInput.SceneObject.SetActive(!isOwn && isPerson && ClientBattleHelper.IsShowChat(false));
        // Sends the opposite of the current flag but doesn't change it here. The row shows the new
        // value once ChatMessageClose has changed and Show runs again.
        m_buttonInput.Clicked = () => AICommandHelper.SendChatMessageClose(side.Id, !side.ChatMessageClose);
        m_buttonLaba.SceneObject.SetActive(!isOwn && isHeard);
        m_buttonLaba.Clicked = SwitchVoice;
        // Shown in the player's own row too, which has neither of the mute buttons.
        m_spriteMic.SceneObject.SetActive(isHeard);
    }

    public void Show()
    {
        BattleSide side = Side.BattleSide;
        m_spriteBg.SetActive(side.Fail);
        m_goInputClose.SetActive(Side.ChatMessageClose);
        m_goLabaClose.SetActive(Side.CloseChatVoice);
        // The first match wins. A failed side gets ic_horn_off even if its microphone is open, an
        // open microphone outranks VoiceLabaClose, and ic_horn_on is left for a closed microphone
        // without VoiceLabaClose.
        m_spriteMic.SpriteName = side.Fail ? "ic_horn_off" : !side.VoiceMicClose ? "ic_talk_on" : side.VoiceLabaClose ? "ic_horn_off" : "ic_horn_on";
    }

    protected override void OnUpdate()
    {
        // Hud.Changed has stored the new pair by the time the labels are written, so they read
        // m_score.
        if (Hud.Changed(ref m_score, (Side.BattleSide.StatUnitsKilled, Side.BattleSide.StatBuildingsErased)))
            (m_labelUnits.Text, m_labelBuilding.Text) = (ConvertUtils.IntToStr(m_score.Units), ConvertUtils.IntToStr(m_score.Buildings));
    }

    private void SwitchVoice()
    {
        int member = Side.BattleSide.VoiceMemberId, result = VoiceSDK.ForbidMemberVoice(member, !Side.CloseChatVoice, VoiceSDK.RoomName);
        // The flag flips only when the SDK returns 0. After a failure it keeps its old value, and
        // the redraw below shows the setting that still holds.
        if (result == 0)
            Side.CloseChatVoice = !Side.CloseChatVoice;
        else
            SCDebug.ErrorFmt("ForbidMemberVoice error ret={0}, memberId={1}", result, member);
        Show();
    }
}
