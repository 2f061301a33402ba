/*
 * Draws the header with the own side's gold, energy and control points, and the battle clock.
 * GUIBattleIndicators decides whether the panel shows and hands out the three figures. These share
 * the hint and the blinking of GUIBattleIndicator, and energy and control points also share
 * GUIBattleLimitIndicator, whose Refresh compares Used with Limit and starts or stops the
 * warnings. The figures don't poll: after the first update they are redrawn when their Changed
 * methods are called. The clock asks for the time itself in OnUpdate.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>The header with the own side's economy.</summary>
public class GUIBattleIndicators : SceneComponent
{
    [FromTemplate(Optional = true)] private UILabel? m_labelReproductionMode;
    [FromTemplate] private SceneObject m_panelHeader = null!;
    [FromTemplate] private GUIBattleResourcesIndicator m_resourcesIndicator = null!;
    [FromTemplate] private GUIBattleEnergyIndicator m_energyIndicator = null!;
    [FromTemplate] private GUIBattleControlPointsIndicator m_controlPointsIndicator = null!;

    private BattleScreen m_screen = null!;

    public GUIBattleResourcesIndicator Resources => m_resourcesIndicator;
    public GUIBattleEnergyIndicator Energy => m_energyIndicator;
    public GUIBattleControlPointsIndicator ControlPoints => m_controlPointsIndicator;

    protected override void OnCreated()
    {
        // Kept so that OnDestroyed unsubscribes from the same screen.
        m_screen = Hud.Screen;
        m_screen.OnUISwitcherChanged += OnUISwitcherChanged;
    }

    protected override void OnFirstUpdate()
    {
        // For a watcher IsFriendOB alone decides here; for a player the switcher does.
        m_panelHeader.SetActive(Hud.IsWatching ? ClientBattleContext.IsFriendOB : m_screen.UISwitcher.PanelIndicators);
        if (m_labelReproductionMode != null && ClientBattleContext.IsBattleReproduction && !BattleStartModeHelper.IsReplay)
        {
            m_labelReproductionMode.SceneObject.SetActive(true);
            Hud.GUI2D.TopPanelTable.Reposition();
        }
    }

    protected override void OnDestroyed() => m_screen.OnUISwitcherChanged -= OnUISwitcherChanged;

    private void OnUISwitcherChanged(BattleUISwitcher switcher) => m_panelHeader.SetActive(switcher.PanelIndicators && !Hud.IsWatching);
}

/// <summary>A figure of the header: it explains itself when tapped and blinks when it stands in the way.</summary>
public abstract class GUIBattleIndicator : SceneComponent
{
    [FromTemplate] protected UILabel m_label = null!;
    [FromTemplate] private Tween m_tweenerBackground = null!;

    public event Action? OnClickEvent;

    protected abstract string Hint { get; }

    public void Blink()
    {
        // Checked at each blink, so the repeating routine of a limit indicator may go on running
        // without anything being seen.
        if (Hud.ShowsEvents)
            m_tweenerBackground.ResetAndPlay();
    }

    public void OnClick()
    {
        Hud.ShowHint(Hint);
        OnClickEvent.SCSafeInvoke();
    }
}

public class GUIBattleResourcesIndicator : GUIBattleIndicator
{
    private const int HintText = 331, LowText = 332, IncomeText = 300107;
    private const int LowGold = 100;

    [FromTemplate] private UILabel m_resourceSpeed = null!;

    /// <summary>
    /// The last argument warns of little gold: 99 adds the text, 100 leaves it empty.
    /// </summary>
    protected override string Hint =>
        Texts.Format(HintText, Hud.OwnSide.Income, Hud.OwnSide.IncomeUpkeeped, Hud.OwnSide.Gold, Hud.OwnSide.Gold < LowGold ? Texts.Get(LowText) : "");

    public void ResourceChanged() => m_label.Text = ConvertUtils.IntToStr(Hud.OwnSide.Gold);

    public void ResourceSpeedChanged() => m_resourceSpeed.Text = Texts.Format(IncomeText, Hud.OwnSide.Income);

    protected override void OnFirstUpdate()
    {
        ResourceChanged();
        ResourceSpeedChanged();
    }
}

/// <summary>Shows what is used against what there is, and keeps warning while it is more.</summary>
public abstract class GUIBattleLimitIndicator : GUIBattleIndicator
{
    [FromTemplate] private UIProgressBar m_slider = null!;
    [FromTemplate] private Tween m_tweenerLabel = null!;
    /// <summary>
    /// Both in seconds. Blinking and warning run in separate routines, so each keeps its own
    /// rhythm.
    /// </summary>
    [FromTemplate] private float m_blinkDelay;
    [FromTemplate] private float m_spamDelay;

    private bool m_isOverLimit;

    protected abstract int Used { get; }
    protected abstract int Limit { get; }

    protected abstract void Warn();

    /// <summary>
    /// Passes Limit before Used, the reverse of the label's order, so the hint texts must number
    /// their places accordingly.
    /// </summary>
    protected string Explain(int hintText, int overLimitText) => Texts.Format(hintText, Limit, Used, Used > Limit ? Texts.Get(overLimitText) : "");

    protected void Refresh()
    {
        m_label.Text = $"{Used}/{Limit}";
        // Use may exceed the limit: 12 of 10 gives 1.2 and is cut to a full bar. A limit of 0 is
        // taken apart because the division would give infinity or NaN; the bar is then empty even
        // if something is used.
        m_slider.Value = Limit == 0 ? 0 : Math.Clamp((float)Used / Limit, 0, 1);
        // Equal isn't over: 10/10 is quiet, 11/10 warns. Acting on the crossing alone keeps
        // further refreshes from restarting the routines, which would blink and warn at once each
        // time.
        if (Hud.Changed(ref m_isOverLimit, Used > Limit))
            UpdateWarning();
    }

    protected override void OnFirstUpdate() => Refresh();

    /// <summary>
    /// The limit may have been crossed while the object was inactive, when UpdateWarning starts no
    /// routines; they are started here once it shows.
    /// </summary>
    protected override void OnEnabled() => UpdateWarning();

    private void UpdateWarning()
    {
        m_tweenerLabel.Play(m_isOverLimit);
        // Ends the earlier pair first, so that repeated calls don't leave several running side by
        // side.
        StopAllRoutines();
        if (!m_isOverLimit || !SceneObject.ActiveInHierarchy)
            return;
        StartRoutine(Repeat(Blink, m_blinkDelay));
        StartRoutine(Repeat(Warn, m_spamDelay));
    }

    private static IEnumerator Repeat(Action action, float seconds)
    {
        var pause = RoutineWait.Seconds(seconds);
        // Has no end of its own and relies on StopAllRoutines. The action comes before the pause:
        // with 3 seconds it runs at 0, 3 and 6.
        while (true)
        {
            action();
            yield return pause;
        }
    }
}

public class GUIBattleEnergyIndicator : GUIBattleLimitIndicator
{
    private const int HintText = 333, ShortText = 334;

    protected override int Used => Hud.OwnSide.EnergyDemand;
    protected override int Limit => Hud.OwnSide.EnergySupply;
    protected override string Hint => Explain(HintText, ShortText);

    public void EnergyChanged() => Refresh();

    protected override void Warn() => BattleUIEventHelper.InsufficientEnergy();
}

public class GUIBattleControlPointsIndicator : GUIBattleLimitIndicator
{
    private const int HintText = 335, ShortText = 336;

    protected override int Used => Hud.OwnSide.ControlPoints;
    protected override int Limit => Hud.OwnSide.ControlPointsMax;
    protected override string Hint => Explain(HintText, ShortText);

    public void ControlPointsChanged() => Refresh();

    /// <summary>A side that has lost its last headquarters has other worries.</summary>
    protected override void Warn()
    {
        // With a limit of 0 only this message is dropped; the blinking goes on as long as
        // something is used.
        if (Limit > 0)
            BattleUIEventHelper.UnitLimitReached();
    }
}

/// <summary>How long the battle has lasted.</summary>
public class GUIBattleTimerIndicator : SceneComponent
{
    private const int HintText = 346;
    /// <summary>
    /// 1320 seconds: in a MATCHING_CHAOS battle the clock is red from that second on.
    /// </summary>
    private const int LateInBrawlSeconds = 22 * 60;

    [FromTemplate] private UILabel m_label = null!;

    /// <summary>
    /// Below anything OnUpdate passes in, so that second 0 is drawn too.
    /// </summary>
    private int m_seconds = -1;

    /// <summary>By the server's clock between players, else by the ticks shown.</summary>
    public static int ElapsedSeconds => BattleStartModeHelper.IsPvP
        ? Utils.CheckedLongToInt(Utils.GetServerMilliTicks() - ClientBattleContext.LogicExecutor.ServerStartTime) / 1000
        : ClientBattleContext.CurrentTick / LogicThread.LogicTicksPerSecond;

    public void OnClick() => Hud.ShowHint(Texts.Get(HintText));

    /// <summary>
    /// Gives the clock a text before the battle is in the Run state, as OnUpdate leaves the label
    /// alone until then.
    /// </summary>
    protected override void OnFirstUpdate() => m_label.Text = GUIUtils.FormatTime(0);

    protected override void OnUpdate()
    {
        // Outside Run the clock keeps its last text. Elapsed time is negative while the server's
        // clock is behind the start time, and -3 is shown as 0. Within the same second nothing is
        // redrawn.
        if (ClientBattleContext.BattleState != BattleState.Run || !Hud.Changed(ref m_seconds, Math.Max(ElapsedSeconds, 0)))
            return;
        m_label.Text = GUIUtils.FormatTime(m_seconds);
        m_label.Color = ClientBattleContext.Description?.BattleType == BattleTypes.MATCHING_CHAOS && m_seconds >= LateInBrawlSeconds ? Color.Red : Color.White;
    }
}
