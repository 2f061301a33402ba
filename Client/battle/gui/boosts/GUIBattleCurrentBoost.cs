/*
 * Shows the own side's running boost with its icon, time left and closing countdown, and flashes a
 * boost when it is applied. Initiate stores the start and finish ticks and calls Show, which
 * switches between the running and the idle look. OnUpdate then calls UpdateProgress until the
 * time is up or the side's active boost is cleared, when Show(null) brings back the idle look. The
 * ticks must be stored before Show, because it passes the finish tick on to
 * GUIBattleBoostReverseTimer. GUIBattleBoostApplied works apart from this and hides itself by a
 * delayed call.
 */
namespace com.stonecrow.vyr.scenes.battle.gui;

/// <summary>Opens the boost list, and shows the running boost with the time that it has left.</summary>
public class GUIBattleCurrentBoost : SceneComponent
{
    private static readonly string[] RomanSteps = ["I", "II", "III", "IV", "V", "VI", "VII", "VIII", "IX"];

    [FromTemplate] private UISprite m_spriteIcon = null!;
    [FromTemplate] private UIProgressBar m_sliderTime = null!;
    [FromTemplate] private string m_defaultBoostSprite = "";
    [FromTemplate] private GUIBattleBoostReverseTimer m_reverseTimer = null!;
    [FromTemplate] private ClipPlayer m_animEndTimer = null!;
    [FromTemplate] private ClipPlayer m_animationBlink = null!;
    [FromTemplate] private UILabel m_labelTimer = null!;
    [FromTemplate] private UILabel m_labelBonus = null!;
    [FromTemplate] private UILabel m_labelBoostName = null!;
    [FromTemplate] private UILabel m_boost_step = null!;

    /// <summary>
    /// The seconds and the bonus are the values last written to their labels, so that the texts are
    /// built again only on a change.
    /// </summary>
    private int m_startTick, m_finishTick, m_seconds, m_bonus;
    private bool m_isActivated, m_clickInvalid;

    public SceneObject GameObjectCache => SceneObject;

    public static string GetBoostStep(int step) => Hud.Battle is not { ChangeStep: true } ? "" : RomanSteps.ElementAtOrDefault(step) ?? "X";

    internal static void Track(string name, int value)
    {
        if (SDKCtrl.Instance != null)
            SDKCtrl.Instance.TrackCustomEventFlow("panel_ready_battle_fight_event_id", name, ConvertUtils.IntToStr(value));
    }

    public bool GetClickInvalid() => m_clickInvalid;

    public void SetClickInvalid(bool isInvalid) => m_clickInvalid = isInvalid;

    public void Initiate(BoostType? type, int startTick, int finishTick)
    {
        (m_startTick, m_finishTick) = (startTick, finishTick);
        // Goes out before Show, so at this point OwnSide.ActiveBoostType has not yet been set to
        // the new type.
        if (type != null)
            EventManager.Dispath(EventID.BattleSkillCold);
        Show(type);
        UpdateProgress();
    }

    public void Blink() => m_animationBlink.Play();

    public void OnClick()
    {
        if (m_clickInvalid)
            return;
        if (Hud.IsWatching)
        {
            Hud.Deny();
            return;
        }
        Hud.Layouts.BoostList.Activate();
        TrackMission("panel_skill_card_use_enter_click");
        if (GUIBattleWeakTutorialController.Instance.IsAlive(out var tutorial))
            tutorial.FinishBoost();
    }

    public void OnLongPress() => TrackMission("panel_skill_card_use_enter_long_click");

    protected override void OnUpdate()
    {
        UpdateProgress();
        m_boost_step.Text = GetBoostStep(Hud.Battle.BoostStep);
        // The bonus counts as 0 while a boost runs, which empties the label; it comes back once
        // Show(null) has cleared m_isActivated.
        if (Hud.Changed(ref m_bonus, m_isActivated ? 0 : Hud.OwnSide.BoostBonus))
            m_labelBonus.Text = m_bonus > 0 ? $"+{m_bonus}%" : "";
        // Tested in every update, so the component goes off again if something switches it on in
        // these battle types. Without a description neither type matches and it stays visible.
        if (ClientBattleContext.Description?.BattleType is BattleTypes.RANDOM or BattleTypes.TOURNAMENT)
            SceneObject.SetActive(false);
    }

    private static void TrackMission(string name)
    {
        if (ClientBattleContext.Description is { } description)
            Track(name, description.Mission.Type);
    }

    /// <summary>
    /// Sets the widgets and the side's ActiveBoostType together, with null for the idle look.
    /// UpdateProgress relies on this: it takes a missing ActiveBoostType as a sign that the boost
    /// was ended elsewhere.
    /// </summary>
    private void Show(BoostType? type)
    {
        m_isActivated = type != null;
        Hud.OwnSide.ActiveBoostType = type;
        m_sliderTime.SceneObject.SetActive(m_isActivated);
        m_labelTimer.SceneObject.SetActive(m_isActivated);
        m_labelBoostName.SceneObject.SetActive(!m_isActivated);
        if (type != null)
        {
            Hud.ShowBoost(m_spriteIcon, type);
            m_reverseTimer.StartTimer(m_finishTick);
        }
        else
        {
            (m_spriteIcon.Atlas, m_spriteIcon.SpriteName) = (Hud.Screen.AtlasBoost0, m_defaultBoostSprite);
            m_reverseTimer.StopTimer();
        }
    }

    private void UpdateProgress()
    {
        if (!m_isActivated)
            return;
        float progress = BattleTimeUtils.CalcDeltaTimeUnclamped(m_startTick, m_finishTick);
        if (Hud.OwnSide.ActiveBoostType != null && progress < 1)
        {
            // The bar shows what is left: a progress of 0.75 gives 0.25, and a negative progress,
            // before the start, gives a full bar.
            m_sliderTime.Value = 1 - Math.Clamp(progress, 0, 1);
            if (Hud.Changed(ref m_seconds, GUIUtils.ConvertTicksToSeconds(m_finishTick - BattleTimeUtils.Tick)))
                m_labelTimer.Text = GUIUtils.FormatTime(m_seconds);
            return;
        }
        // Only a boost whose time ran out gets the closing clip; one cleared early goes idle
        // without it. Show(null) below resets m_isActivated, so this point is reached once for
        // each run.
        if (progress >= 1 && Hud.ShowsEvents && !ClientBattleContext.IsResumption)
            m_animEndTimer.Play();
        Show(null);
    }
}

/// <summary>Counts a boost's last ten seconds in large numbers.</summary>
public class GUIBattleBoostReverseTimer : SceneComponent
{
    private const int CountedSeconds = 10;

    [FromTemplate] private ClipPlayer m_animTimer = null!;
    [FromTemplate] private UILabel m_labelTimer = null!;

    /// <summary>
    /// m_prevSeconds is the number last shown. Its start value 0 lies outside the counted range, so
    /// the first counted second always differs from it.
    /// </summary>
    private int m_finishTick, m_prevSeconds;

    public void StartTimer(int finishTick)
    {
        (m_finishTick, m_prevSeconds) = (finishTick, 0);
        m_labelTimer.SceneObject.SetActive(false);
    }

    /// <summary>
    /// With a finish tick of 0 no time is left once the battle clock runs, so OnUpdate returns
    /// early and the label stays hidden.
    /// </summary>
    public void StopTimer() => StartTimer(0);

    /// <summary>
    /// Forgets the last number and hides the label, so that no stale second shows after a pause. If
    /// the time is still in range, the next update prints the current one.
    /// </summary>
    protected override void OnEnabled() => StartTimer(m_finishTick);

    protected override void OnUpdate()
    {
        int seconds = GUIUtils.ConvertTicksToSeconds(m_finishTick - ClientBattleContext.CurrentTick);
        // The range test comes first, so m_prevSeconds stays untouched outside 1 to 10. At 11
        // nothing happens, at 10 the number appears, and further updates within that second are
        // skipped. Below 1 the last number is left standing until StopTimer hides it.
        if (seconds is < 1 or > CountedSeconds || !Hud.Changed(ref m_prevSeconds, seconds))
            return;
        m_labelTimer.Text = ConvertUtils.IntToStr(seconds);
        m_labelTimer.SceneObject.SetActive(true);
        m_animTimer.Stop();
        m_animTimer.Play();
    }
}

/// <summary>Name and icon of the boost just applied, for a moment and in the colour of its category.</summary>
public class GUIBattleBoostApplied : SceneComponent
{
    private const float ShownSeconds = 1.5f;

    [FromTemplate] private UISprite m_sprite = null!;
    [FromTemplate] private UILabel m_name = null!;
    [FromTemplate] private ClipPlayer m_animation = null!;
    [FromTemplate] private SpecialEffectColors[] m_effects = [];

    public void Show(BoostType type)
    {
        SceneObject.SetActive(true);
        m_name.Text = Texts.Expand(type.Name).ToUpperIgnoreTurkish();
        Hud.ShowBoost(m_sprite, type);
        // The category is the index into Colors. An effect with three colours is tinted for
        // categories 0 to 2 and keeps its present colour for 3.
        foreach (SpecialEffectColors effect in m_effects.Where(effect => type.Category < effect.Colors.Length))
            effect.Widget.Color = effect.Colors[type.Category];
        m_animation.Stop();
        m_animation.Play();
        // Drops the Hide still pending from an earlier boost. Without this, a second boost shown
        // one second after the first would vanish after half a second.
        CancelCalls();
        CallLater(nameof(Hide), ShownSeconds);
    }

    public void Hide() => SceneObject.SetActive(false);

    public sealed class SpecialEffectColors
    {
        public UIWidget Widget { get; init; } = null!;

        /// <summary>For the blue, red and gold boosts.</summary>
        public Color[] Colors { get; init; } = [];
    }
}
